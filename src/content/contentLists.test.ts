import { startSandbox } from '../../sandbox/startSandbox';
import { onboardingSlides, publicAlerts, secureAlerts } from './contentLists';
import { ContentPaths } from './fetching/ContentPaths';

const sandbox = startSandbox();
const answer = (url: string, data: object) => sandbox.answer({ path: new URL(url).pathname, body: { data } });

it.each([
  ['has no slides', {}],
  ['has none for new cardholders', { onboardingAnimations: [{ title: 'New', showInLogin: 'false' }] }],
])('introduces the app with the built-in slides when the bank’s list %s', async (_case, item) => {
  await answer(ContentPaths.onboardingAnimationUrl, { onboardingAnimationsByPath: { item } });

  await onboardingSlides.fetch();

  expect(onboardingSlides.value.map(({ title }) => title)).toContain('Simple and\nsecure login');
});

it('takes an alert away when the bank does, but not when the bank cannot be reached', async () => {
  const maintenance = { alerts: [{ alertType: 'disableMobile' }] };
  await answer(ContentPaths.publicAlertsUrl, { alertListByPath: { item: maintenance } });
  await publicAlerts.fetch();

  await sandbox.answer({ path: new URL(ContentPaths.publicAlertsUrl).pathname, status: 500 });
  await publicAlerts.fetch();
  expect(publicAlerts.value).toEqual(maintenance);

  await answer(ContentPaths.publicAlertsUrl, { alertListByPath: { item: null } });
  await publicAlerts.fetch();
  expect(publicAlerts.value).toBeNull();
});

it('does not wait for an earlier request that hangs, nor takes its old list when that comes at last', async () => {
  const path = new URL(ContentPaths.secureAlertsUrl).pathname;
  const list = (alertId: string) => ({ data: { alertListByPath: { item: { alerts: [{ alertId }] } } } });
  await sandbox.answer({ path, body: list('old'), delayMs: 300, times: 1 }, { path, body: list('new') });
  const hanging = secureAlerts.fetch();

  await secureAlerts.fetchAnew();
  expect(secureAlerts.value).toEqual({ alerts: [{ alertId: 'new' }] });
  await hanging;
  expect(secureAlerts.value).toEqual({ alerts: [{ alertId: 'new' }] });
});
