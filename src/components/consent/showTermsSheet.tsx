import { termsTexts } from '@/content/tables/termsTexts';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { BaseDialog } from '../dialogs/BaseDialog';
import { showDialog } from '../dialogs/showDialog';

interface TermsSheet {
  title: string;
  html: string;
  /** For crash reports. */
  name: string;
  closeLabel?: string;
  /** The sheet goes when it gives true. */
  email(): Promise<boolean>;
  print(): unknown;
}

/** Shows what has been agreed to, to read, print or get by e-mail. */
export const showTermsSheet = ({ title, html, name, closeLabel, email, print }: TermsSheet) =>
  showDialog<'emailed' | 'closed'>(
    close => (
      <BaseDialog
        type="wideSheet"
        title={title}
        closeLabel={closeLabel}
        onClose={() => close('closed')}
        buttons={
          <>
            <PrimaryButton
              testID="cardAlertsEmailTermsKey"
              onPress={async () => {
                if (await email()) close('emailed');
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
