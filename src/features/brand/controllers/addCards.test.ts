import { cardSelector } from '@/content/contentLists';
import { ContentPaths } from '@/content/fetching/ContentPaths';
import { BrandModel, publicSiteOf } from '@/core/brand/BrandModel';
import { applySelectedBrand, BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { session } from '@/core/session/Session';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { keepOneCard } from './addCards';
import { listBrands, withSelection } from './listBrands';
import { updateSavedBrands } from './updateSavedBrands';

const sandbox = startSandbox();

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

it('signs in where the bank has moved a store, but leaves an open account where it is', async () => {
  const signInUrl = 'https://c.dravocapital.example/ac/oldharbor/login';
  const supportedCards = [
    { cardName: 'Harbor Home Credit Card', cardId: 'harborhome', signInUrl },
    { cardName: 'Old Harbor Card', cardId: 'harborhome-2', signInUrl, isSelected: true },
  ];
  const closed = BrandModel.decode({ brandId: 'closedstore', supportedCards, isSelected: true });
  BrandRepository.saveBrands([
    closed,
    BrandModel.decode({ brandId: 'harborhome', accessibilityText: 'Old Harbor', supportedCards, isSelected: true }),
  ]);
  BrandRepository.setBrandKey('harborhome');
  applySelectedBrand();
  await cardSelector.fetch();

  session.open();
  const update = updateSavedBrands();
  await Promise.resolve();
  expect(CurrentBrand.publicSiteName).toBe('oldharbor');

  session.end();
  await update;
  expect(CurrentBrand).toMatchObject({ brandKey: 'harborhome', publicSiteName: 'harborhome' });
  const [first, harbor] = BrandRepository.selectedBrands;
  expect(first).toEqual(closed);
  expect(harbor.accessibilityText).toBe('Harbor Home');
  expect(harbor.supportedCards.map(({ cardName, isSelected }) => [cardName, isSelected])).toEqual([
    ['Harbor Home Credit Card', false],
    ['Harbor Home Plus Credit Card', true],
  ]);
});

it('leaves whoever has a card that the bank lists no more at the site of that card', async () => {
  const signInUrl = 'https://c.dravocapital.example/ac/harborgold/login';
  const supportedCards = [
    { cardName: 'Harbor Home Credit Card', cardId: 'harborhome' },
    { cardName: 'Harbor Gold Card', cardId: 'harborgold', signInUrl, isSelected: true },
  ];
  BrandRepository.saveBrands([BrandModel.decode({ brandId: 'harborhome', supportedCards, isSelected: true })]);
  await cardSelector.fetch();

  await updateSavedBrands();

  expect(CurrentBrand.publicSiteName).toBe('harborgold');
});

it.each(['c.dravocapital.example/ac/rewards/login', 'https://c.dravocapital.example/ac/login', ''])(
  'sends nobody’s password to another store while the bank’s list leads to "%s"',
  async signInUrl => {
    const card = { cardId: 'tesselrewards', cardName: 'Tessel Rewards Credit Card', isSelected: true };
    const saved = { ...card, signInUrl: 'https://c.dravocapital.example/ac/rewards/login' };
    const brands = [
      { brandId: 'tesselcashback', supportedCards: [{ cardId: 'tesselcashback', cardName: 'Tessel Cashback' }] },
      { brandId: 'tesselrewards', supportedCards: [{ ...card, signInUrl }] },
    ];
    const path = new URL(ContentPaths.cardListUrl).pathname;
    await sandbox.answer({ path, body: { data: { brandGridByPath: { item: { brands } } } } });
    await cardSelector.fetch();
    const sitesFor = (own: readonly BrandModel[]) => listBrands(cardSelector.value.brands, own).map(publicSiteOf);
    BrandRepository.saveBrands([
      BrandModel.decode({ brandId: 'tesselrewards', supportedCards: [saved], isSelected: true }),
    ]);

    await updateSavedBrands();

    expect(CurrentBrand.publicSiteName).toBe('rewards');
    expect(sitesFor(BrandRepository.selectedBrands)).toEqual(['tesselcashback', 'rewards']);
    expect(sitesFor([])).toEqual(['tesselcashback']);
  },
);

it('knows a card by its id, also when the bank has given its name to another one', () => {
  const gold = { cardId: 'gold', cardName: 'Gold', isSelected: true };
  const saved = BrandModel.decode({ supportedCards: [gold] });
  const listed = BrandModel.decode({
    supportedCards: [
      { cardId: 'plus', cardName: 'Gold' },
      { cardId: 'gold', cardName: 'Plus' },
    ],
  });

  expect(withSelection(listed, saved).supportedCards.map(({ isSelected }) => isSelected)).toEqual([false, true]);
});
