import { computed } from 'mobx';
import { BrandConfig, defaultBrandConfigs } from '../brand/BrandModel';
import { BrandRepository } from '../brand/BrandRepository';
import { CurrentBrand } from '../brand/CurrentBrand';
import { ClientCapabilities } from '../models/ClientCapabilities';
import { toInteger } from '../records/conversions';
import { isJsonObject, type JsonObject, jsonAt, sameValue } from '../records/json';
import { Box } from './Box';
import { BiometricKeys, BoxNames } from './BoxNames';

const dayInMs = 86_400_000;

/**
 * What the phone remembers besides credentials and page content. Reads follow the current brand and never fail:
 * a missing or damaged value takes its default.
 */
export const LocalStorageService = {
  // The app, whatever brand is on: its first steps, which are taken once, and what the bank sets for all apps.

  /** Nothing may be written to the app's own box before the onboarding page does. */
  get isFirstLaunch(): boolean {
    return appInfoBox().keys().length === 0;
  },
  saveOnboardingNavigation(data: JsonObject) {
    appInfoBox().set('appOnBoardingNavigationKey', data);
  },
  setOnboardingSeen() {
    appInfoBox().set('appOnBoardingKey', true);
  },

  get hasAcceptedEula(): boolean {
    return appInfoBox().get('eulaAcceptedData') !== undefined;
  },
  saveEulaAcceptedData(data: JsonObject) {
    appInfoBox().set('eulaAcceptedData', data);
  },
  /** The version of the licence agreement that was accepted. */
  get eulaVersion(): string {
    const version = appInfoBox().get('eulaVersion');
    return typeof version === 'string' ? version : '';
  },
  saveEulaVersion(version: string) {
    appInfoBox().set('eulaVersion', version);
  },

  get storedEnvironmentConfig(): JsonObject | undefined {
    const stored = Box.open('environmentConfigBox').get('environmentConfigHiveBoxKey');
    return isJsonObject(stored) ? stored : undefined;
  },
  saveEnvironmentConfig(config: JsonObject) {
    Box.open('environmentConfigBox').set('environmentConfigHiveBoxKey', config);
  },

  /** The brands that this app may offer. */
  get brandConfigs(): readonly BrandConfig[] {
    const stored = Box.open('mobileEnableBrandBox').get('brandConfigValue');
    const brands = Array.isArray(stored) ? stored.filter(isJsonObject).map(BrandConfig.decode) : [];
    return brands.length > 0 ? brands : defaultBrandConfigs;
  },
  /** Takes the bank's list as it came; one that cannot be read leaves the stored list as it is. */
  saveBrandConfig(body: string) {
    try {
      const enabled = (JSON.parse(body) as unknown[]).filter(isEnabledInApp);
      if (enabled.length === 0) throw new TypeError('No brand is enabled');
      Box.open('mobileEnableBrandBox').set('brandConfigValue', enabled);
    } catch (error) {
      console.info(`${error instanceof TypeError ? 'TypeError' : 'Exception'}: ${error}`);
    }
  },

  // The current brand, and what it can do.

  /** The current brand's flags and counters. */
  get infoBox(): Box {
    return infoBox();
  },
  /** What the bank has switched on for the current brand; all defaults before its properties were first fetched. */
  readClientCapabilities(): ClientCapabilities {
    return clientCapabilities.get();
  },
  get hasNoClientCapabilities(): boolean {
    return sameValue(LocalStorageService.readClientCapabilities(), ClientCapabilities.empty);
  },
  saveClientProperties(properties: JsonObject, brandKey = CurrentBrand.brandKey) {
    Box.open(BoxNames.propertyBoxName(brandKey)).set('propertyDataKey', properties);
  },
  /** For a brand that the cardholder has removed. The first steps with the app, which all brands share, stay done. */
  clearBrandData(brandKey: string) {
    for (const name of BoxNames.allOf(brandKey).filter(Box.exists)) {
      const box = Box.open(name);
      const kept = box === appInfoBox() ? firstStepKeys : [];
      for (const key of box.keys()) if (!kept.includes(key)) box.delete(key);
    }
  },

  // Signing in to it, by password and by face or finger.

  get wrongPasswordCount(): number {
    return toInteger(infoBox().get('wrongPasswordCount')) ?? 0;
  },
  setWrongPasswordCount(count: number) {
    infoBox().set('wrongPasswordCount', count);
  },
  resetPfCookieExpired() {
    infoBox().set('pfCookieExpired', false);
  },

  get isBiometricEnabled(): boolean {
    return isBiometricEnabledFor(CurrentBrand.brandKey);
  },
  setBiometricEnabled(isEnabled: boolean) {
    infoBox().set(BiometricKeys.enabledKey(), isEnabled);
  },
  /** Among the brands that the cardholder has added. */
  get countBrandsWithBiometrics(): number {
    return BrandRepository.selectedBrands.filter(brand => isBiometricEnabledFor(brand.brandId)).length;
  },
  get isBiometricWidgetShown(): boolean {
    return infoBox().get('biometricEnableWidgetShowedStatus') === true;
  },
  setBiometricWidgetShown(isShown: boolean) {
    infoBox().set('biometricEnableWidgetShowedStatus', isShown);
  },

  /** When the cardholder put the offer of biometric sign-in off, in milliseconds since 1970. */
  get biometricSkippedTimestamp(): number | undefined {
    const timestamp = toInteger(infoBox().get('biometricSkippedTimestamp'));
    logBiometricOffer(`Skipped timestamp for brand: ${CurrentBrand.brandKey}, timestamp: ${timestamp ?? null}`);
    return timestamp;
  },
  saveBiometricSkippedTimestamp(timestampMs: number) {
    logBiometricOffer(`Saving skipped timestamp for brand: ${CurrentBrand.brandKey}, timestamp: ${timestampMs}`);
    infoBox().set('biometricSkippedTimestamp', timestampMs);
  },
  clearBiometricSkippedTimestamp() {
    logBiometricOffer(`Clearing skipped timestamp for brand: ${CurrentBrand.brandKey}`);
    infoBox().delete('biometricSkippedTimestamp');
  },
  /** The offer of biometric sign-in is due: never put off, or a week ago. */
  get shouldShowBiometricPrompt(): boolean {
    const isEnabled = LocalStorageService.isBiometricEnabled;
    logBiometricOffer(`Checking if popup should show for brand: ${CurrentBrand.brandKey}`);
    logBiometricOffer(`- Is biometric enabled: ${isEnabled}`);
    if (isEnabled) {
      logBiometricOffer("- Result: Don't show popup (already enabled)");
      return false;
    }
    const skippedAt = LocalStorageService.biometricSkippedTimestamp;
    logBiometricOffer(`- Skipped timestamp: ${skippedAt ?? null}`);
    if (skippedAt === undefined) {
      logBiometricOffer('- Result: Show popup (never shown before)');
      return true;
    }
    const days = Math.trunc((Date.now() - skippedAt) / dayInMs);
    logBiometricOffer(`- Skipped date: ${new Date(skippedAt)}`);
    logBiometricOffer(`- Current date: ${new Date()}`);
    logBiometricOffer(`- Days since skipped: ${days}`);
    logBiometricOffer(`- Result: ${days >= 7 ? 'Show popup (7+ days passed)' : "Don't show (within 7 days)"}`);
    return days >= 7;
  },

  // What its cardholder has been offered already.

  /** When the offer of payment protection was shown, in milliseconds since 1970; -1 for never. */
  get accountVantelProtectedDate(): number {
    return toInteger(infoBox().get('accountVantelProtectedDate')) ?? -1;
  },
  setAccountVantelProtectedDate(timestampMs: number) {
    infoBox().set('accountVantelProtectedDate', timestampMs);
  },
  get isEnrollAccountVantelShown(): boolean {
    return infoBox().get('isEnrollAccountVantelShown') === true;
  },
  setEnrollAccountVantelShown() {
    infoBox().set('isEnrollAccountVantelShown', true);
  },
  get isEecaDialogShown(): boolean {
    return infoBox().get('eecaDialogShowed') === true;
  },
  setEecaDialogShown(isShown: boolean) {
    infoBox().set('eecaDialogShowed', isShown);
  },
};

// Pages ask for these all the time, so they are decoded once for each brand and document.
const clientCapabilities = computed(
  () => ClientCapabilities.decode(Box.open(BoxNames.propertyBoxName()).get('propertyDataKey')),
  { keepAlive: true, equals: sameValue },
);

const logBiometricOffer = (message: string) => console.info(`[Biometric TTL] ${message}`);

const infoBox = () => Box.open(BoxNames.infoBoxName());

// The first steps with the app are taken once, whatever brand is on.
const appInfoBox = () => Box.open('infoBox');
const firstStepKeys = ['appOnBoardingKey', 'appOnBoardingNavigationKey', 'eulaAcceptedData', 'eulaVersion'];

const isBiometricEnabledFor = (brandKey: string) =>
  Box.open(BoxNames.infoBoxName(brandKey)).get(BiometricKeys.enabledKey(brandKey)) === true;

// Here, unlike elsewhere, the bank writes truth values as texts, too.
const isEnabledInApp = (brand: unknown) => String(jsonAt(brand, 'isMobileAppEnabled')).toLowerCase() === 'true';
