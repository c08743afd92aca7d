import { CrashLog } from '@/core/crash/CrashLog';
import { migrateStorage } from '@/core/storage/migrateStorage';
import { DeepLinkRouter } from '@/navigation/links/DeepLinkRouter';
import { DeeplinkApi } from '@/platform/DeeplinkApi';
import { watchUncaughtErrors } from '@/platform/uncaughtErrors';
import { openFirstPage } from './openFirstPage';
import { startServices } from './startServices';
import { startStep } from './startStep';

/** From the cold process to the first page, and everything else behind it. */
export async function startApp() {
  watchUncaughtErrors(error => CrashLog.recordError('run zoned error', error));
  // Before anybody reads credentials: secure storage serves one after the other.
  void startStep('storage migration', migrateStorage);
  DeeplinkApi.onLink(link => DeepLinkRouter.open(link));
  await openFirstPage();
  await nextFrame();
  startServices();
}

/** Until the page that was just opened can be seen: callbacks run before their frame is drawn. */
const nextFrame = () => new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve)));
