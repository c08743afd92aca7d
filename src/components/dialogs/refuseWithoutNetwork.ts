import { commonTexts } from '@/content/tables/commonTexts';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';
import { withLoader } from '../loader/withLoader';
import { showAppErrorDialog } from './showAppErrorDialog';

/** Without a network nothing is sent; true when that has been told. */
export async function refuseWithoutNetwork(): Promise<boolean> {
  const isConnected = await withLoader(ConnectivityChecker.isConnected);
  if (!isConnected) showNoNetwork();
  return !isConnected;
}

export const showNoNetwork = () =>
  showAppErrorDialog(commonTexts.connectivityFailureDesc, { title: commonTexts.connectivityFailureError });
