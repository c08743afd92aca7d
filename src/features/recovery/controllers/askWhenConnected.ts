import { showNoNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { withLoader } from '@/components/loader/withLoader';
import { ConnectivityChecker } from '@/core/network/ConnectivityChecker';

/** What is left to do when the loader has gone, such as to open a page or to say what went wrong. */
export type StepAfterLoader = () => unknown;

/** Asks the bank below the loader and takes the step that the answer leads to. Without a network nothing is sent. */
export async function askWhenConnected(ask: () => Promise<StepAfterLoader>) {
  const takeStep = await withLoader(async () => ((await ConnectivityChecker.isConnected()) ? ask() : showNoNetwork));
  await takeStep();
}
