import { commonTexts } from '@/content/tables/commonTexts';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import { unlessLoggedOut } from '@/core/session/unlessLoggedOut';
import { withLoader } from '../loader/withLoader';
import { showAppErrorDialog } from './showAppErrorDialog';

/** Whether there is a network, for whoever is about to send something. */
export const checkNetwork = () => withLoader(() => unlessLoggedOut(ConnectivityChecker.isConnected()));

/** Without a network nothing is sent; true when that has been told. */
export async function refuseWithoutNetwork(): Promise<boolean> {
  const isConnected = await checkNetwork();
  if (!isConnected) showNoNetwork();
  return !isConnected;
}

export const showNoNetwork = () =>
  showAppErrorDialog(commonTexts.connectivityFailureDesc, { title: commonTexts.connectivityFailureError });
