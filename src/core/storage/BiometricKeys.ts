import { CurrentBrand } from '../brand/CurrentBrand';

/** Each brand has a biometric sign-in of its own. */
export const BiometricKeys = {
  /** Whether it is switched on, in the brand's info box. */
  enabledKey: (brandKey = CurrentBrand.brandKey) => `${brandKey}_biometricEnabledKey`,
  /** The name of its token in the native side's own store. */
  refreshTokenKey: (brandKey = CurrentBrand.brandKey) => `${brandKey}_refreshToken`,
};
