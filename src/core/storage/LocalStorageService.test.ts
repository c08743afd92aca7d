import { BrandModel } from '../brand/BrandModel';
import { BrandRepository } from '../brand/BrandRepository';
import { CurrentBrand } from '../brand/CurrentBrand';
import { Box } from './Box';
import { LocalStorageService } from './LocalStorageService';

const dayInMs = 86_400_000;

beforeEach(() => {
  for (const name of ['brand', 'infoBox', 'infoBox_harborhome', 'propertyBox', 'mobileEnableBrandBox']) {
    Box.open(name).clear();
  }
});

it('keeps what one brand remembers apart from the others', () => {
  LocalStorageService.setWrongPasswordCount(2);
  LocalStorageService.saveClientProperties({ clientName: 'Harbor Home' }, 'harborhome');
  expect(LocalStorageService.hasNoClientCapabilities).toBe(true);

  BrandRepository.setBrandKey('harborhome');

  expect(LocalStorageService.wrongPasswordCount).toBe(0);
  expect(LocalStorageService.readClientCapabilities().clientName).toBe('Harbor Home');
  expect(Box.open('infobox').keys()).toEqual(['wrongPasswordCount']);
});

it('forgets a removed brand, but not the first steps with the app, and no other brand', () => {
  LocalStorageService.setOnboardingSeen();
  LocalStorageService.saveEulaAcceptedData({});
  for (const brandKey of ['tesselcashback', 'harborhome', 'summit']) {
    BrandRepository.setBrandKey(brandKey);
    LocalStorageService.setBiometricEnabled(true);
    LocalStorageService.saveClientProperties({ clientName: brandKey });
  }

  LocalStorageService.clearBrandData('tesselcashback');
  LocalStorageService.clearBrandData('harborhome');

  expect(Box.open('infoBox').keys()).toEqual(['appOnBoardingKey', 'eulaAcceptedData']);
  for (const name of ['propertyBox', 'infoBox_harborhome', 'propertyBox_harborhome']) {
    expect(Box.open(name).keys()).toEqual([]);
  }
  expect(LocalStorageService.isBiometricEnabled).toBe(true);
  expect(LocalStorageService.readClientCapabilities().clientName).toBe('summit');
});

it.each([
  ['never made so far', undefined, false, true],
  ['put off 6 days and 23 hours ago', 7 * dayInMs - 3_600_000, false, false],
  ['put off 7 days ago', 7 * dayInMs, false, true],
  ['already taken', 8 * dayInMs, true, false],
])('offers biometric sign-in when the offer was %s', (_case, skippedBeforeMs, isEnabled, expected) => {
  if (skippedBeforeMs !== undefined) LocalStorageService.saveBiometricSkippedTimestamp(Date.now() - skippedBeforeMs);
  LocalStorageService.setBiometricEnabled(isEnabled);

  expect(LocalStorageService.shouldShowBiometricPrompt).toBe(expected);
});

it('counts the added brands with biometric sign-in', () => {
  const brands = [CurrentBrand.brandKey, 'harborhome', 'summit'];
  BrandRepository.saveBrands(brands.map(brandId => BrandModel.decode({ brandId, isSelected: brandId !== 'summit' })));
  for (const brand of brands) {
    BrandRepository.setBrandKey(brand);
    LocalStorageService.setBiometricEnabled(true);
  }

  expect(LocalStorageService.countBrandsWithBiometrics).toBe(2);
});

it('offers the brands that the bank has enabled, and keeps them when the next list cannot be read', () => {
  expect(LocalStorageService.brandConfigs).toHaveLength(5);

  LocalStorageService.saveBrandConfig(
    JSON.stringify([
      { id: 'harborhome', isMobileAppEnabled: true },
      { id: 'lakeside', isMobileAppEnabled: 'TRUE' },
      { id: 'summit', isMobileAppEnabled: 'false' },
    ]),
  );
  LocalStorageService.saveBrandConfig('{"error": "busy"}');
  LocalStorageService.saveBrandConfig('<html>');

  expect(LocalStorageService.brandConfigs).toEqual([{ id: 'harborhome' }, { id: 'lakeside' }]);
});
