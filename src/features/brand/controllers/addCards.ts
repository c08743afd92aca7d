import { BackHandler } from 'react-native';
import { showAppErrorDialog } from '@/components/dialogs/showAppErrorDialog';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { BrandRoutes } from '@/navigation/destinations/BrandRoutes';
import { defaultSelection } from './defaultSelection';

/** Leads from the introduction to the cards. Whoever had one before keeps it. */
export async function addCards({ isNewUser }: { isNewUser: boolean }) {
  if (!isNewUser) BrandRepository.saveBrands(defaultSelection());
  const isOnline = await withLoader(async () => {
    const isConnected = await ConnectivityChecker.isConnected();
    if (isConnected) await SecureStorageService.wipeSecureStorage();
    return isConnected;
  });
  await BrandRoutes.goBrandSelection({ isOffline: !isOnline });
  if (!isOnline) showNoNetworkAlert();
}

function showNoNetworkAlert() {
  const leave = () => {
    BackHandler.exitApp();
    // iPhones close no app, and Android may keep it for later: then there is a way to try again.
    void BrandRoutes.goIntro();
  };
  showAppErrorDialog(commonTexts.networkException, {
    title: alertTexts.loginPageAlertDialogTitle,
    primaryLabel: commonTexts.dialogCloseCta,
    onPrimary: leave,
    onClose: leave,
  });
}
