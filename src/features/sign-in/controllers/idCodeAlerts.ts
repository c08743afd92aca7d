import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { commonTexts } from '@/content/tables/commonTexts';
import { type ApiFailure, NetworkFailure } from '@/core/network/ApiFailure';

/** Say why a one-time code could not be sent or was not accepted. Each page has words of its own around that. */
export function idCodeAlerts(words: () => { title: string; close: string }) {
  function showError(message: string, onClosed?: () => void) {
    const { title, close } = words();
    showAppErrorDialog(message, { title, primaryLabel: close, onClose: onClosed, onPrimary: onClosed });
  }

  function showFailure(failure: ApiFailure) {
    if (!(failure instanceof NetworkFailure)) return showError(failure.message);
    showAppErrorDialog(commonTexts.connectivityFailureDesc, {
      title: commonTexts.connectivityFailureError,
      primaryLabel: words().close,
    });
  }

  return { showError, showFailure };
}
