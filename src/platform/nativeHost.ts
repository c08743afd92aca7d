import type { NativeHost } from './nativeHostTypes';

// A plain `require` behind the build setting keeps the sandbox out of every other build.
export const nativeHost: NativeHost =
  process.env.EXPO_PUBLIC_API_ENVIRONMENT === 'sandbox'
    ? require('./sandboxNativeHost').sandboxNativeHost
    : require('./deviceNativeHost').deviceNativeHost;
