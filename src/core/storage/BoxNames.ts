import { CurrentBrand, defaultBrandKey } from '../brand/CurrentBrand';

/** The boxes that exist once for each brand. They are opened when they are needed. */
export const BoxNames = {
  infoBoxName: (brandKey = CurrentBrand.brandKey) => nameFor('infoBox', brandKey),
  propertyBoxName: (brandKey = CurrentBrand.brandKey) => nameFor('propertyBox', brandKey),
  clientContentBoxName: (brandKey = CurrentBrand.brandKey) => nameFor('clientContentBox', brandKey),

  /** Unlike the others, the content of the default brand has its key in the box's name, too. */
  contentBoxName: (scope: 'global' | 'brandSpecific', brandKey = CurrentBrand.brandKey) =>
    scope === 'global' ? 'aemGlobalBox' : `aemBrandBox_${brandKey}`,

  allOf: (brandKey: string) => [
    BoxNames.infoBoxName(brandKey),
    BoxNames.propertyBoxName(brandKey),
    BoxNames.clientContentBoxName(brandKey),
    BoxNames.contentBoxName('brandSpecific', brandKey),
  ],
};

const nameFor = (base: string, brandKey: string) => (brandKey === defaultBrandKey ? base : `${base}_${brandKey}`);

/** Each brand has a biometric sign-in of its own. */
export const BiometricKeys = {
  /** Whether it is switched on, in the brand's info box. */
  enabledKey: (brandKey = CurrentBrand.brandKey) => `${brandKey}_biometricEnabledKey`,
  /** By what name the native side keeps the key for its face or finger. The token itself is in secure storage. */
  refreshTokenKey: (brandKey = CurrentBrand.brandKey) => `${brandKey}_refreshToken`,
};
