import { expo } from '../../app.json';
import { nativeHost } from './nativeHost';

/** Links that open the app: from mails, text messages and notifications. */
export const DeeplinkApi = {
  /** The scheme that belongs to this app alone. */
  scheme: expo.scheme,

  onLink: (handler: (link: string) => void) =>
    nativeHost.listen('DeeplinkApi.dataFromLink', ([link]) => handler(String(link ?? ''))),
};
