import { startOnce } from '@/core/util/startOnce';
import { buildSettings } from './buildSettings';
import { nativeHost } from './nativeHost';

/** The identity SDK. */
export const OktaServiceApi = {
  /** Begins with the app; every other call has to wait for it. */
  initialize: startOnce(() => nativeHost.call('OktaServiceApi.initialize', [buildSettings.apiEnvironment])),
};
