import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { CommonAlertCard } from '@/components/dialogs/CommonAlertCard';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { withLoader } from '@/components/loader/withLoader';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { printPdf } from '@/platform/printPdf';
import { communicationsAgreementTexts as agreementTexts, alertTermsTexts as texts } from '../alertTermsTexts';

/** What holds for alerts, to read, print or get by e-mail. The sheet goes when the e-mail is on its way. */
export async function showCardAlertsTermsDialog() {
  const agreement = ContentPlaceholders.fill(agreementTexts.agreement);
  const answer = await showDialog<'emailed' | 'closed'>(
    close => (
      <CommonAlertCard
        card={{
          type: 'wideSheet',
          title: texts.title,
          message: agreement,
          buttons: [
            { answer: 'email', label: texts.email, testID: 'cardAlertsEmailTermsKey' },
            { answer: 'print', label: texts.print, look: 'secondary', testID: 'cardAlertsPrintTermsKey' },
          ],
          closeAnswer: 'closed',
        }}
        onAnswer={async choice => {
          if (choice === 'closed') close('closed');
          else if (choice === 'print') void printPdf(agreement);
          else if (await emailTerms()) close('emailed');
        }}
      />
    ),
    { name: 'Card Alerts Terms and Conditions', backAnswer: 'closed' },
  );
  if (answer === 'emailed') tellThatTermsAreSent();
}

async function emailTerms(): Promise<boolean> {
  const answer = await withLoader(() => emailAgreement('paperless'));
  if (!answer.isRight()) showErrorDialogWithHaptics(answer.value.message, alertTexts.loginPageAlertDialogTitle);
  return answer.isRight();
}

const tellThatTermsAreSent = () =>
  controllerOf(AlertBannerManager).addAlert({
    alertId: 'eeca-email-success-alert',
    alertTitle: agreementTexts.sentTitle,
    content: fillHtml(agreementTexts.sent, { email: controllerOf(SharedDataRepository).value?.email ?? '' }),
    closeIconAccessibilityText: agreementTexts.closeSent,
  });
