import { wait } from '@/core/util/wait';
import { insertAnimated } from '../overlays/insertAnimated';
import { CommonAlertCard } from './CommonAlertCard';
import { exitCard, type LogOutReason } from './exitCard';

const risingMs = 150;
const readingMs = 1500;

/** Says why somebody is being logged out while `logOut` runs, and long enough to be read, however that ends. */
export async function withLogOutNotice<T>(reason: LogOutReason, logOut: () => Promise<T>): Promise<T> {
  const notice = insertAnimated(<CommonAlertCard card={exitCard(reason)} />, { entry: 'sheet', lasts: 'always' });
  const shownAt = Date.now();
  try {
    // The sign-in page follows at once, and would show before the notice.
    await wait(risingMs);
    return await logOut();
  } finally {
    const takeAway = () => {
      notice.letGo();
      notice.leave();
    };
    setTimeout(takeAway, shownAt + readingMs - Date.now());
  }
}
