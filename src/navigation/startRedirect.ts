import { contentStore } from '@/content/contentStore';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { LocalStorageService } from '@/core/storage/LocalStorageService';

/** A new agreement counts only when the bank has published it: the built-in text has a version, too. */
export function eulaVersionChanged(): boolean {
  const accepted = LocalStorageService.eulaVersion;
  const published = contentStore.eulaVersion;
  return accepted !== '' && published !== undefined && accepted !== published;
}

/** The first steps with the app, in their order. Every page waits until they are done. */
const firstSteps = [
  {
    path: '/onboarding',
    isDue: () => LocalStorageService.isFirstLaunch,
    log: 'First launch detected → redirecting to onboarding',
  },
  {
    path: '/eula',
    isDue: () => !LocalStorageService.hasAcceptedEula || eulaVersionChanged(),
    log: 'EULA acceptance required → redirecting to EULA',
  },
  {
    path: '/brand-selector-intro',
    isDue: (location: string) => BrandRepository.selectedBrands.length === 0 && location !== '/brand-selection',
    log: 'No brands selected → redirecting to brand selection',
  },
];

export function startRedirect(location: string): string | undefined {
  const step = firstSteps.find(({ isDue }) => isDue(location));
  if (!step || step.path === location) return undefined;
  console.info(`[router] ${step.log}`);
  return step.path;
}
