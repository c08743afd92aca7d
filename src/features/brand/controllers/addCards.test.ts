import { cardSelector } from '@/content/contentLists';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { keepOneCard } from './addCards';

startSandbox();

it.each(['without the bank’s list', 'with the bank’s list'])('leads to the sign-in %s', async listed => {
  jest.spyOn(router, 'go').mockResolvedValue();
  if (listed.startsWith('with ')) await cardSelector.fetch();
  BrandRepository.saveBrands([]);

  await keepOneCard();

  expect(BrandRepository.selectedBrands).toMatchObject([
    { brandId: 'tesselcashback', supportedCards: [{ cardName: 'Tessel Cashback Credit Card', isSelected: true }] },
  ]);
  expect(CurrentBrand.publicSiteName).toBe('tesselcashback');
  expect(router.go).toHaveBeenCalledWith('/');
});
