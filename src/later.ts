/**
 * What the first page can do without, all of it in one piece: `const { signInWithPassword } = await import('@/later')`.
 *
 * Make no second piece of the app's own files: the bundler would load whatever two pieces share at every start.
 * `browserCipher.ts` may be one because it imports nothing.
 */
export { AlertLinkHandler } from '@/app/links/AlertLinkHandler';
export { InAppLinkHandler } from '@/app/links/InAppLinkHandler';
export { routes, shell } from '@/app/pages';
export { AlertBanner } from '@/components/alerts/AlertBanner';
export { getSharedData } from '@/core/account/getSharedData';
export { updateSavedBrands } from '@/features/brand/controllers/updateSavedBrands';
export { AppMaintenanceScreen } from '@/features/sign-in/components/AppMaintenanceScreen';
export { showAppUpdateDialog } from '@/features/sign-in/components/showAppUpdateDialog';
export {
  signInWithBiometrics,
  startWithBiometrics,
  warnOfOtherUsername,
} from '@/features/sign-in/controllers/signInWithBiometrics';
export { signInWithPassword } from '@/features/sign-in/controllers/signInWithPassword';
export { DeepLinkRouter } from '@/navigation/links/DeepLinkRouter';
