import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { withLoader } from '@/components/loader/withLoader';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { printPdf } from '@/platform/printPdf';
import { communicationsAgreementTexts as agreementTexts, alertTermsTexts as texts } from '../alertTermsTexts';

/** What holds for alerts, to read, print or get by e-mail. The sheet goes when the e-mail is on its way. */
export async function showCardAlertsTermsDialog() {
  const agreement = ContentPlaceholders.fill(agreementTexts.agreement);
  const answer = await showDialog<'emailed' | 'closed'>(
    close => (
      <BaseDialog
        type="wideSheet"
        title={texts.title}
        onClose={() => close('closed')}
        buttons={
          <>
            <PrimaryButton
              testID="cardAlertsEmailTermsKey"
              onPress={async () => {
                if (await emailTerms()) close('emailed');
              }}
            >
              {texts.email}
            </PrimaryButton>
            <SecondaryButton testID="cardAlertsPrintTermsKey" onPress={() => printPdf(agreement)}>
              {texts.print}
            </SecondaryButton>
          </>
        }
      >
        <DesignHtmlText html={agreement} token="bodyText2" hasMargins />
      </BaseDialog>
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
