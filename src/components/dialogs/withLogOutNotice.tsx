import { insertAnimated } from '../overlays/insertAnimated';
import { CommonAlertCard } from './CommonAlertCard';
import { exitCard, type LogOutReason } from './exitCard';

/** Says why somebody is being logged out while `logOut` runs, and takes that away however it ends. */
export async function withLogOutNotice<T>(reason: LogOutReason, logOut: () => Promise<T>): Promise<T> {
  const notice = insertAnimated(<CommonAlertCard card={exitCard(reason)} />, { lasts: 'always' });
  try {
    return await logOut();
  } finally {
    notice.letGo();
    notice.leave();
  }
}
