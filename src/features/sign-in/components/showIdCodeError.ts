import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { commonTexts } from '@/content/tables/commonTexts';
import { type ApiFailure, NetworkFailure } from '@/core/network/ApiFailure';
import { requestIdTexts } from '../idCodeTexts';

/** Says why a one-time code could not be sent or was not accepted. */
export function showIdCodeError(message: string, onClosed?: () => void) {
  showAppErrorDialog(message, {
    title: requestIdTexts.haveIdAlertClose,
    primaryLabel: requestIdTexts.haveIdPrimaryCloseText,
    onClose: onClosed,
    onPrimary: onClosed,
  });
}

export function showIdCodeFailure(failure: ApiFailure) {
  if (!(failure instanceof NetworkFailure)) return showIdCodeError(failure.message);
  showAppErrorDialog(commonTexts.connectivityFailureDesc, {
    title: commonTexts.connectivityFailureError,
    primaryLabel: requestIdTexts.haveIdPrimaryCloseText,
  });
}
