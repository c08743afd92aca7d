import { autorun } from 'mobx';
import { Box } from '../storage/Box';
import { BrandModel } from './BrandModel';
import { applySelectedBrand, BrandRepository } from './BrandRepository';
import { adoptOlderBrandChoice, brandBox, CurrentBrand } from './CurrentBrand';

beforeEach(() => brandBox.clear());

const brand = (brandId: string, isSelected: boolean) => BrandModel.decode({ brandId, isSelected });

it('tells everyone who reads the current brand when it changes', () => {
  const seen: string[] = [];
  const stop = autorun(() => seen.push(`${CurrentBrand.brandKey} ${CurrentBrand.publicSiteName}`));

  BrandRepository.setBrandKey('harborhome');
  BrandRepository.setPublicSiteName('harbor');
  stop();

  expect(seen).toEqual(['tesselcashback tesselcashback', 'harborhome tesselcashback', 'harborhome harbor']);
});

it('keeps the saved brands in their order, with their cards', () => {
  const harbor = BrandModel.decode({
    brandId: 'harborhome',
    brandImage: { _path: '/harbor.png' },
    supportedCards: [{ cardName: 'Harbor Card', cardArt: { _path: '/card.png' }, isSelected: true }],
    isSelected: true,
  });

  BrandRepository.saveBrands([brand('summit', false), harbor]);

  expect(BrandRepository.savedBrands).toEqual([brand('summit', false), harbor]);
  expect(BrandRepository.selectedBrands).toEqual([harbor]);
});

it.each([{ clientNames: { brandId: 'x' } }, { clientNames: ['x', null], brand: 5, publicSiteName: '' }])(
  'starts with the default brand and no cards when the box holds %j',
  damaged => {
    for (const [key, value] of Object.entries(damaged)) brandBox.set(key, value);

    expect(BrandRepository.savedBrands).toEqual([]);
    expect(CurrentBrand).toMatchObject({ brandKey: 'tesselcashback', publicSiteName: 'tesselcashback' });
  },
);

it('takes over the brand of an earlier release', () => {
  Box.open('brandNamesBox').set('cardID', 'summit');

  adoptOlderBrandChoice();

  expect(CurrentBrand.brandKey).toBe('summit');
  expect(brandBox.keys()).toEqual(['brand']);
  expect(Box.exists('brandNamesBox')).toBe(false);
});

it('leaves the choice of an earlier release alone once there is a newer one', () => {
  Box.open('brandNamesBox').set('brand', 'summit');
  BrandRepository.setBrandKey('harborhome');

  adoptOlderBrandChoice();

  expect(CurrentBrand.brandKey).toBe('harborhome');
  expect(Box.exists('brandNamesBox')).toBe(true);
});

const site = (name: string, isSelected = false) => ({
  signInUrl: `https://c.dravocapital.example/ac/${name}/login`,
  isSelected,
});
const added = (brandId: string, ...supportedCards: object[]) =>
  BrandModel.decode({ brandId, supportedCards, isSelected: true });

it.each([
  ['stays with the current brand', 'summit', ['summit', 'summitplus']],
  ['leaves a brand that was removed for the first one', 'lakeside', ['harborhome', 'harbor']],
])('%s and signs in at the site of its chosen card', (_case, current, expected) => {
  BrandRepository.saveBrands([
    brand('unselected', false),
    // Nothing is marked since its card was renamed.
    added('harborhome', site('harbor'), site('harborplus')),
    added('summit', site('summit'), site('summitplus', true)),
  ]);
  BrandRepository.setBrandKey(current);
  BrandRepository.setPublicSiteName('lakeside');

  applySelectedBrand();

  expect([CurrentBrand.brandKey, CurrentBrand.publicSiteName]).toEqual(expected);
});
