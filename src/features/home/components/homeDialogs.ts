import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { commonTexts } from '@/content/tables/commonTexts';
import { technicalGlitch } from '@/core/network/ApiFailure';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import { signOut } from '@/navigation/signOut';
import { cardUpgradeTexts } from '../texts/homeTexts';

const closing = () => ({
  primaryLabel: commonTexts.circuitBreakerDialogCloseAppCta,
  spokenPrimaryLabel: commonTexts.circuitBreakerDialogCloseAppCtaAccessibility,
  hideCloseIcon: true,
  onPrimary: signOut,
});

/** Tells the bank of what it could not answer when somebody came to the home. */
export const trackOutage = (apiModuleFailures: string) =>
  AdobeAnalyticsServices.adobeTrackAction('Secure Home', 'API Failure Full Outage', {
    loggedIn: true,
    apiModuleFailures,
  });

/** Without its figures the account cannot be used: whoever has read why is signed out. */
export async function showOutage() {
  trackOutage('account/summary');
  const { circuitBreakerDialogTitle: title, circuitBreakerDialogDesc } = commonTexts;
  if (await ConnectivityChecker.isConnected()) showAppErrorDialog(circuitBreakerDialogDesc, { ...closing(), title });
  else showAppErrorDialog(technicalGlitch, { ...closing(), title: '' });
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
      closesOutside: false,
    },
    { name: 'Product Trade Bottom Sheet' },
  );
