import { AlertBannerManager, type SecureAlert } from '@/components/alerts/AlertBannerManager';
import { BaseDialog } from '@/components/dialogs/BaseDialog';
import { showDialog } from '@/components/dialogs/showDialog';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { controllerOf } from '@/core/scopes/useController';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { emailEeca } from '@/features/enrolments/controllers/emailEeca';
import { eecaTexts } from '@/features/enrolments/eecaTexts';
import { printPdf } from '@/platform/printPdf';
import { alertTermsTexts as texts } from '../alertTermsTexts';

/** What holds for alerts, to read, print or get by e-mail. The sheet goes when there is something to say of the e-mail. */
export async function showCardAlertsTermsDialog() {
  const agreement = ContentPlaceholders.fill(eecaTexts.agreement);
  const answer = await showDialog<SecureAlert | 'closed'>(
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
                const banner = await emailEeca();
                if (banner) close(banner);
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
  if (answer && answer !== 'closed') controllerOf(AlertBannerManager).addAlert(answer);
}
