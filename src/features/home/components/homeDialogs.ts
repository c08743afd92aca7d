import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { commonTexts } from '@/content/tables/commonTexts';
import { type ApiFailure, NetworkFailure, technicalGlitch } from '@/core/network/ApiFailure';
import { signOut } from '@/navigation/signOut';
import { cardUpgradeTexts } from '../homeTexts';

const closing = () => ({
  primaryLabel: commonTexts.circuitBreakerDialogCloseAppCta,
  onPrimary: signOut,
  onClose: signOut,
});

/** Without its figures the account cannot be used: whoever has read why is signed out. */
export function showOutage(failure: ApiFailure) {
  if (failure instanceof NetworkFailure) return showAppErrorDialog(technicalGlitch, { ...closing(), title: '' });
  const { circuitBreakerDialogTitle: title, circuitBreakerDialogDesc } = commonTexts;
  showAppErrorDialog(circuitBreakerDialogDesc, { ...closing(), title });
}

export const showNoConnection = () => showAppErrorDialog(commonTexts.networkException, { ...closing(), title: '' });

/** Tells whoever waits for another card what they can do meanwhile. */
export const showCardUpgrade = () =>
  showAlertCard(
    {
      type: 'bottomSheet',
      title: cardUpgradeTexts.title,
      message: cardUpgradeTexts.message,
      buttons: [{ answer: 'close', label: cardUpgradeTexts.gotIt }],
      closeAnswer: 'close',
    },
    { name: 'Product Trade Bottom Sheet' },
  );
