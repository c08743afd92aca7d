import { LocalStorageService } from '@/core/storage/LocalStorageService';

/** Whether the app may offer a brand. Its key tells that, and also an address that holds the key. */
export const isBrandSupported = (keyOrAddress: string, available = LocalStorageService.brandConfigs): boolean =>
  available.some(({ id }) => id !== '' && keyOrAddress.includes(id));
