import { CrashLog } from '@/core/crash/CrashLog';
import { migrateStorage } from '@/core/storage/migrateStorage';
import { DeeplinkApi } from '@/platform/DeeplinkApi';
import { watchUncaughtErrors } from '@/platform/watchUncaughtErrors';
import { openFirstPage } from './openFirstPage';
import { startServices } from './startServices';
import { startStep } from './startStep';

/** From the cold process to the first page, and everything else behind it. */
export async function startApp() {
  watchUncaughtErrors(error => CrashLog.recordError('run zoned error', error));
  // Before anybody reads credentials: secure storage serves one after the other.
  void startStep('storage migration', migrateStorage);
  DeeplinkApi.onLink(async link => (await import('@/later')).DeepLinkRouter.open(link));
  await openFirstPage();
  await pageIsComplete();
  startServices();
  // While people read or type: the next page is there when they want it.
  setTimeout(() => startStep('other pages', () => import('@/later')), 3000);
}

const pageIsComplete = () =>
  new Promise(resolve => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(resolve, { timeout: 1000 });
    else setTimeout(resolve, 100);
  });
