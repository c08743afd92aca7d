import { termsTexts } from '@/content/tables/termsTexts';
import { controllerOf } from '@/core/scopes/useController';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { AlertBannerManager, type SecureAlert } from '../alerts/AlertBannerManager';
import { BaseDialog, type BaseDialogProps } from '../dialogs/BaseDialog';
import { showDialog } from '../dialogs/showDialog';

interface TermsSheet extends Pick<BaseDialogProps, 'closeLabel' | 'closesOutside'> {
  title: string;
  html: string;
  /** For crash reports. */
  name: string;
  /** Gives the banner that tells of the e-mail: the sheet goes, and the page shows it. */
  email(): Promise<SecureAlert | undefined>;
  print(): unknown;
}

/** Shows what has been agreed to, to read, print or get by e-mail. */
export async function showTermsSheet({ title, html, name, email, print, ...closing }: TermsSheet) {
  const answer = await showDialog<SecureAlert | 'closed'>(
    close => (
      <BaseDialog
        type="wideSheet"
        title={title}
        {...closing}
        onClose={() => close('closed')}
        buttons={
          <>
            <PrimaryButton
              testID="cardAlertsEmailTermsKey"
              onPress={async () => {
                const banner = await email();
                if (banner) close(banner);
              }}
            >
              {termsTexts.email}
            </PrimaryButton>
            <SecondaryButton testID="cardAlertsPrintTermsKey" onPress={print}>
              {termsTexts.print}
            </SecondaryButton>
          </>
        }
      >
        <DesignHtmlText html={html} token="bodyText2" hasMargins />
      </BaseDialog>
    ),
    { name, backAnswer: 'closed' },
  );
  if (answer && answer !== 'closed') controllerOf(AlertBannerManager).addAlert(answer);
}
