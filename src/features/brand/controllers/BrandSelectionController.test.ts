import { OverlayRegistry } from '@/components/overlays/OverlayRegistry';
import { cardSelector } from '@/content/contentLists';
import { BrandModel } from '@/core/brand/BrandModel';
import { BrandRepository } from '@/core/brand/BrandRepository';
import { CurrentBrand } from '@/core/brand/CurrentBrand';
import { fetchBrandConfig } from '@/core/brand/clientProperties';
import { Box } from '@/core/storage/Box';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { router } from '@/navigation/Router';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { addFoundCard } from './addFoundCard';
import { BrandSelectionController } from './BrandSelectionController';
import { CardSearchController } from './CardSearchController';

const sandbox = startSandbox();

beforeAll(() => startWithEmptyPages('/brand-selection'));
beforeEach(() => {
  for (const name of ['brand', 'mobileEnableBrandBox', 'aemGlobalBox']) Box.open(name).clear();
  OverlayRegistry.removeAtPageChange();
  jest.spyOn(router, 'go').mockReset().mockResolvedValue();
});

const saved = (brandId: string, cardName: string) =>
  BrandModel.decode({ brandId, supportedCards: [{ cardName, isSelected: true }], isSelected: true });

/** The page is open while the bank's lists arrive. */
async function openPage() {
  const selection = new BrandSelectionController();
  await Promise.all([cardSelector.fetch(), fetchBrandConfig()]);
  const brand = (brandId: string) => selection.brands.find(candidate => candidate.brandId === brandId) as BrandModel;
  return { selection, brand, ids: selection.brands.map(({ brandId }) => brandId) };
}

const selectedNames = (selection: BrandSelectionController) => selection.selectedCards.map(card => card.cardName);

it('offers what the bank allows in this app, and always what the cardholder has', async () => {
  BrandRepository.saveBrands([saved('yondertravel', 'Yonder Travel Credit Card'), saved('closedstore', 'Closed Card')]);

  const { ids, selection } = await openPage();

  expect(ids.length).toBeGreaterThanOrEqual(300);
  expect(ids).toEqual(expect.arrayContaining(['harborhome', 'yondertravel', 'closedstore']));
  expect(ids).not.toContain('arborkitchen');
  expect(selectedNames(selection)).toEqual(['Yonder Travel Credit Card', 'Closed Card']);
});

describe('while the bank’s list of the brands for this app is missing', () => {
  const harbor = { title: 'Harbor Home Credit Card', thumbnailUrl: '', learnMoreUrl: '/ac/harborhome' };
  const path = '/api/ngac/cm/v1/properties';

  it.each([
    { times: 1, ids: 300, selected: ['Harbor Home Credit Card'], dialogs: [] },
    { times: 2, ids: 2, selected: [], dialogs: ['Error Dialog'] },
  ])('nobody is sent to a web site; failed $times times', async ({ times, ids, selected, dialogs }) => {
    await sandbox.answer({ path, status: 500, times });
    const { selection } = await openPage();
    expect(selection.isListMissing).toBe(true);

    await addFoundCard(harbor, selection, new CardSearchController());

    expect(selection.brands.length).toBeGreaterThanOrEqual(ids);
    expect(selectedNames(selection)).toEqual(selected);
    expect(OverlayRegistry.entries.map(({ name }) => name)).toEqual(dialogs);
  });
});

it('keeps a brand selected whose card has a new name', async () => {
  BrandRepository.saveBrands([saved('harborhome', 'Harbor Card')]);

  const { selection } = await openPage();

  expect(selectedNames(selection)).toEqual(['Harbor Home Credit Card']);
});

it('selects a brand as long as one of its cards is selected', async () => {
  const { selection, brand } = await openPage();
  const harbor = brand('harborhome');
  const [first, second] = harbor.supportedCards;

  selection.toggleCard(harbor, first);
  selection.toggleCard(harbor, second);
  selection.selectByName(first.cardName, false);
  expect(selectedNames(selection)).toEqual([second.cardName]);
  expect(selection.isBrandSelected(harbor)).toBe(true);

  selection.toggleCard(harbor, second);
  expect(selection.isBrandSelected(harbor)).toBe(false);
  expect(selection.selectedBrands).toEqual([]);
});

it('forgets a removed brand when the rest is saved, and serves one that is left', async () => {
  BrandRepository.saveBrands([
    saved('summit', 'Summit Sports Credit Card'),
    saved('lakeside', 'Lakeside Outfitters Credit Card'),
  ]);
  for (const brandKey of ['lakeside', 'summit']) {
    BrandRepository.setBrandKey(brandKey);
    LocalStorageService.setBiometricEnabled(true);
    await SecureStorageService.saveUserId('jane_roe');
  }
  // A link can lead here from the open account.
  await sandbox.signIn();
  const tokens = await sandbox.storedTokens();
  const { selection } = await openPage();

  selection.selectByName('Summit Sports Credit Card', false);
  const saving = selection.save();
  // It comes with the start of the app.
  void SecureStorageService.renewSessionId();
  await saving;

  expect(BrandRepository.savedBrands.map(({ brandId }) => brandId)).toEqual(['lakeside']);
  expect([CurrentBrand.brandKey, CurrentBrand.publicSiteName]).toEqual(['lakeside', 'lakeside']);
  expect(LocalStorageService.isBiometricEnabled).toBe(true);
  expect(await SecureStorageService.readUserId()).toBe('jane_roe');
  expect(LocalStorageService.readClientCapabilities().clientName).toBe('Lakeside Outfitters');
  expect(Box.open('infoBox_summit').keys()).toEqual([]);
  BrandRepository.setBrandKey('summit');
  expect(await SecureStorageService.readUserId()).toBe('');
  expect(await SecureStorageService.getSessionId()).toBe('');
  expect(await sandbox.storedTokens()).toEqual([null, null]);
  const revoked = await sandbox.received('/__sandbox/native/OktaServiceApi.revokeAccess');
  expect(revoked.map(({ body }) => body)).toEqual(tokens.map(token => [token]));
});

it('saves nothing while nothing is chosen', async () => {
  BrandRepository.saveBrands([saved('summit', 'Summit Sports Credit Card')]);
  const { selection } = await openPage();
  selection.selectByName('Summit Sports Credit Card', false);

  await selection.save();

  expect(BrandRepository.selectedBrands).toHaveLength(1);
  expect(router.go).not.toHaveBeenCalled();
  expect(OverlayRegistry.entries).toHaveLength(1);
});

it('takes the loader away when the bank cannot be reached', async () => {
  const { selection } = await openPage();
  selection.selectByName('Summit Sports Credit Card', true);
  await sandbox.answer({ path: '/api/ngac/cm/v1/clients/summit/properties', status: 0 });

  await selection.save();

  expect(OverlayRegistry.entries).toHaveLength(0);
  expect(CurrentBrand.brandKey).toBe('summit');
  expect(router.go).toHaveBeenCalledWith('/');
});
