import { withoutRepetition } from '@/components/frames/HeaderRow';
import { clientVariables } from '@/content/clientVariables';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { mailtoAnchor } from '@/content/placeholders/contactLinks';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDate } from '@/core/util/dates/formatDate';

/** Fills in an HTML text about autopay from the account with this end of its number. Call it while drawing. */
export function fillAutoPayAgreementText(text: string, endingIn: string): string {
  const email = controllerOf(SharedDataRepository).value?.email ?? '';
  const { clientName } = LocalStorageService.readClientCapabilities();
  const html = fillHtml(withoutRepetition(ContentPlaceholders.fill(text), clientName), {
    currentDate: formatDate(EasternTime.today(), 'MMM dd, yyyy'),
    bankName: clientVariables().bankName ?? '',
    endingIn,
  });
  return fillText(html, { userEmailId: mailtoAnchor(email) });
}
