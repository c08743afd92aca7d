import { Platform } from 'react-native';
import { environmentConfiguration } from '@/core/environment/environmentConfiguration';
import { appVersion } from '@/platform/appVersion';

/** Where the store has a newer app, when the bank no longer wants the installed version; undefined otherwise. */
export function dueUpdateUrl(): string | undefined {
  const { iosMinimumVersion, iosStoreUrl, androidMinimumVersion, androidStoreUrl } = environmentConfiguration();
  const [minimumVersion, storeUrl] =
    Platform.OS === 'ios' ? [iosMinimumVersion, iosStoreUrl] : [androidMinimumVersion, androidStoreUrl];
  return storeUrl && minimumVersion && isOlder(appVersion, minimumVersion) ? storeUrl : undefined;
}

/** "1.9" is older than "1.10.2". */
function isOlder(version: string, other: string): boolean {
  const [parts, otherParts] = [version, other].map(text => text.split('.').map(Number));
  const index = otherParts.findIndex((part, position) => part !== (parts[position] ?? 0));
  return index >= 0 && (parts[index] ?? 0) < otherParts[index];
}
