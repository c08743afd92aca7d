import { pageTexts, text } from '@/content/pageTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { brandCommonTexts } from '@/content/tables/brandCommonTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { stripHtml } from '@/core/util/formatting/html';
import { colors } from '@/design-system/theme/colors';
import { HapticFeedbackHelper } from '@/platform/HapticFeedbackHelper';
import type { DialogButton } from './DialogButtons';
import { showAlertCard } from './showAlertCard';

/** Above a failure that needs no title of its own. */
export const errorTexts = pageTexts('billpayPaymentInfoPage', { title: text('bp-Error-Title', 'Error') });

interface AppErrorDialogOptions {
  title?: string;
  /** Each button is there when its label is given, also an emptied one. */
  primaryLabel?: string;
  /** What a screen reader says instead. */
  spokenPrimaryLabel?: string;
  secondaryLabel?: string;
  /** Something worth knowing rather than an error. */
  neutralTitle?: boolean;
  /** Leaves the buttons as the only way out. */
  hideCloseIcon?: boolean;
  durationMs?: number;
  /** What a screen reader says instead of the message. */
  spokenMessage?: string;
  /** A link of the message was tapped, other than those to the forgotten user name or password. `onClose` follows. */
  onLink?(): void;
  onClose?(): void;
  /** Runs, too, before a link of the message leads to the forgotten user name or password. */
  onPrimary?(): void;
  onSecondary?(): void;
}

/**
 * Shows a failure, a refusal or a short notice over everything. The message may hold HTML, and placeholders for the
 * brand's values, as the bank's reasons do.
 */
export function showAppErrorDialog(message: string, options: AppErrorDialogOptions = {}) {
  const { title = errorTexts.title, neutralTitle, hideCloseIcon, durationMs, spokenMessage } = options;
  const { onLink, onClose, onPrimary, onSecondary } = options;
  const followLink = () => {
    onLink?.();
    onClose?.();
  };
  const callbacks = { close: onClose, link: followLink, primary: onPrimary, secondary: onSecondary };
  const buttons = buttonsOf(options);
  const filledMessage = ContentPlaceholders.fill(message);
  void showAlertCard<keyof typeof callbacks>(
    {
      testID: 'appErrorDialog',
      backdrop: neutralTitle ? 'notice' : 'error',
      title,
      titleColor: neutralTitle ? undefined : colors.errorTextRed,
      // Many are called "Alert" or "Error", which alone tells nothing.
      'aria-label': stripHtml(`${title} ${spokenMessage ?? filledMessage}`),
      message: filledMessage,
      spokenMessage,
      buttons,
      // There always is a way out.
      closeAnswer: hideCloseIcon && buttons.length > 0 ? undefined : 'close',
      closeLabel: commonTexts.customErrorDialogCloseCta,
      titleTestID: 'customErrorDialogTitle',
      messageTestID: 'customErrorDialogDescription',
      closeTestID: 'customErrorDialogHeader',
      linkAnswer: href => (isRecoveryLink(href) ? 'primary' : 'link'),
    },
    { name: 'Error Dialog', durationMs, answersAtOnce: true },
  ).then(choice => choice && callbacks[choice]?.());
}

/** Tells of a failure that the cardholder has to feel, too. Outside of payments give it a title. */
export function showErrorDialogWithHaptics(
  message: string,
  title = brandCommonTexts.paymentPageErrorTitle3,
  onClose?: () => void,
) {
  void HapticFeedbackHelper.play('heavy');
  showAppErrorDialog(message, { title, durationMs: 200, onClose });
}

function buttonsOf({ primaryLabel, spokenPrimaryLabel: spoken, secondaryLabel }: AppErrorDialogOptions) {
  const buttons: DialogButton<'primary' | 'secondary'>[] = [];
  if (primaryLabel !== undefined) {
    buttons.push({ answer: 'primary', label: primaryLabel, spoken, testID: 'customErrorDialogPrimaryButton' });
  }
  if (secondaryLabel !== undefined) {
    const testID = 'customErrorDialogSecondaryButton';
    buttons.push({ answer: 'secondary', label: secondaryLabel, look: 'secondary', testID });
  }
  return buttons;
}

const isRecoveryLink = (href: string) => /^\/Forgot(Username|Password)Page(\.html)?$/.test(href);
