import { startSandbox } from '../../../sandbox/startSandbox';
import { Box } from '../storage/Box';
import { LocalStorageService } from '../storage/LocalStorageService';
import { fetchBrandConfig, getClientProperties, loadUserProperties } from './clientProperties';

const sandbox = startSandbox();
const path = '/api/ngac/cm/v1/clients/harborhome/properties';
const stored = () => Box.open('propertyBox_harborhome').get('propertyDataKey');

beforeEach(() => Box.open('propertyBox_harborhome').clear());

it('stores what a brand has switched on, and keeps it through every kind of failure', async () => {
  const first = await loadUserProperties('harborhome');
  expect(first.isRight() && first.value.clientName).toBe('Harbor Home');
  const good = stored();
  expect(good).toMatchObject({ clientName: 'Harbor Home' });

  const bodies = ['<html>Busy</html>', [], {}, { data: null }, { message: 'Please try again later.' }];
  for (const failure of [{ status: 0 }, { status: 503 }, ...bodies.map(body => ({ body }))]) {
    await sandbox.answer({ path, ...failure, times: 1 });
    expect((await loadUserProperties('harborhome')).isRight()).toBe(false);
    expect(stored()).toEqual(good);
  }
});

it('asks for single properties without storing them', async () => {
  const answer = await getClientProperties('harborhome', ['clientName', 'cardType']);

  expect(answer.getOrElse(() => ({}))).toEqual({ clientName: 'Harbor Home', cardType: 'PLCC' });
  expect(stored()).toBeUndefined();
  const [request] = await sandbox.received(path);
  expect(request).toMatchObject({ query: { filter: 'clientName,cardType' } });
  expect(request.headers).toMatchObject({ 'x-user-request-channel': 'MOBILE', 'x-d-token': expect.any(String) });
});

it('knows the brands that the app may offer from the last list that came', async () => {
  await fetchBrandConfig();
  const { brandConfigs } = LocalStorageService;
  expect(brandConfigs.length).toBeGreaterThanOrEqual(300);
  expect(brandConfigs).not.toContainEqual({ id: 'yondertravel' });

  for (const failure of [{ status: 503 }, { body: {} }, { body: [] }]) {
    await sandbox.answer({ path: '/api/ngac/cm/v1/properties', ...failure });
    await fetchBrandConfig();
    expect(LocalStorageService.brandConfigs).toEqual(brandConfigs);
  }
});
