import { observer } from 'mobx-react-lite';
import { pageTexts, text } from '@/content/pageTexts';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { colors } from '@/design-system/theme/colors';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import { BaseDialog } from './BaseDialog';
import { showDialog } from './showDialog';

const texts = pageTexts('billpayPaymentInfoPage', { errorTitle: text('bp-Error-Title', 'Error') });

interface AppErrorDialogOptions {
  title?: string;
  /** Each button is there when its label is given. */
  primaryLabel?: string;
  /** What a screen reader says for the primary button. */
  primarySemantics?: string;
  secondaryLabel?: string;
  closeSemantics?: string;
  hideCloseIcon?: boolean;
  /** Something worth knowing rather than an error. */
  neutralTitle?: boolean;
  durationMs?: number;
  onClose?(): void;
  onPrimary?(): void;
  onSecondary?(): void;
}

type Choice = 'close' | 'primary' | 'secondary';

/** Shows a failure, a refusal or a short notice over everything. The message may hold HTML. */
export function showAppErrorDialog(message: string, options: AppErrorDialogOptions = {}) {
  const { durationMs, onClose, onPrimary, onSecondary } = options;
  const callbacks = { close: onClose, primary: onPrimary, secondary: onSecondary };
  void showDialog<Choice>(answer => <AppErrorDialog {...options} message={message} onChoice={answer} />, {
    name: 'Error Dialog',
    durationMs,
    back: 'close',
    answersAtOnce: true,
  }).then(choice => choice && callbacks[choice]?.());
}

/** The same for a failure that the cardholder has to feel, too. Outside of payments give it a title. */
export function showErrorDialogWithHaptics(message: string, title = brandCommonTexts.paymentPageErrorTitle3) {
  void HapticFeedbackHelper.play('heavy');
  showAppErrorDialog(message, { title, durationMs: 200 });
}

interface AppErrorDialogProps extends AppErrorDialogOptions {
  message: string;
  onChoice(choice: Choice): void;
}

const AppErrorDialog = observer(function AppErrorDialog(props: AppErrorDialogProps) {
  const {
    message,
    onChoice,
    title = texts.errorTitle,
    neutralTitle,
    hideCloseIcon,
    closeSemantics = commonTexts.customErrorDialogCloseCta,
    primaryLabel,
    primarySemantics = commonTexts.commonDialogCloseActionAccessibility,
    secondaryLabel,
  } = props;
  const buttons = (primaryLabel || secondaryLabel) && (
    <>
      {primaryLabel ? (
        <PrimaryButton aria-label={primarySemantics} onPress={() => onChoice('primary')}>
          {primaryLabel}
        </PrimaryButton>
      ) : null}
      {secondaryLabel ? (
        <SecondaryButton onPress={() => onChoice('secondary')}>{secondaryLabel}</SecondaryButton>
      ) : null}
    </>
  );
  return (
    <BaseDialog
      testID="appErrorDialog"
      backdrop={neutralTitle ? 'notice' : 'error'}
      title={title}
      titleColor={neutralTitle ? undefined : colors.errorTextRed}
      closeLabel={closeSemantics}
      onClose={hideCloseIcon ? undefined : () => onChoice('close')}
      buttons={buttons}
    >
      <DesignHtmlText html={message} token="bodyText2" />
    </BaseDialog>
  );
});
