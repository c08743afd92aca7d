import { AlertBannerManager, SecureAlert } from '@/components/alerts/AlertBannerManager';
import { CommonAlertCard } from '@/components/dialogs/CommonAlertCard';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { storeAndCardName } from '@/components/frames/HeaderRow';
import { withLoader } from '@/components/loader/withLoader';
import { clientVariables } from '@/content/clientVariables';
import { fillHtml } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDate } from '@/core/util/dates/formatDate';
import type { BankAccountModel } from '@/features/payments/data/bankAccounts';
import {
  agreementCloseTexts,
  agreementSentTexts,
  agreementTexts,
  autoPayEmailTexts,
} from '../texts/autoPaySourceTexts';

/** Shows what is agreed to for a bank account. The sheet goes when a copy is on its way by e-mail. */
export async function showAutoPayAgreement(account: BankAccountModel) {
  const answer = await showDialog<'emailed' | 'closed'>(
    close => (
      <CommonAlertCard
        card={{
          type: 'bottomSheet',
          title: agreementTexts.title,
          message: fillHtml(agreementTexts.agreement, {
            currentDate: formatDate(EasternTime.today(), 'MMM dd, yyyy'),
            bankName: clientVariables().bankName ?? '',
            accountNumber: account.endingIn,
            cardName: storeAndCardName(),
          }),
          hasMargins: true,
          buttons: [{ answer: 'email', label: autoPayEmailTexts.email, spoken: autoPayEmailTexts.spokenEmail }],
          closeAnswer: 'closed',
          closeLabel: agreementCloseTexts.close,
        }}
        onAnswer={async choice => {
          if (choice === 'closed') close('closed');
          else if (await email()) close('emailed');
        }}
      />
    ),
    { name: 'Auto Pay Agreement Dialog', backAnswer: 'closed' },
  );
  if (answer === 'emailed') controllerOf(AlertBannerManager).addAlert(emailNotice());
}

/** A failure is told above the sheet. */
async function email(): Promise<boolean> {
  const answer = await withLoader(() => emailAgreement('autoPay'));
  if (!answer.isRight()) showErrorDialogWithHaptics(answer.value.message, alertTexts.loginPageAlertDialogTitle);
  return answer.isRight();
}

const emailNotice = (): SecureAlert => ({
  ...SecureAlert.empty,
  alertType: 'infoAlert',
  alertId: 'auto-pay-agreement',
  alertTitle: autoPayEmailTexts.sentTitle,
  content: fillHtml(agreementSentTexts.message, { email: controllerOf(SharedDataRepository).value?.email ?? '' }),
});
