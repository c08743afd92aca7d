import { startSandbox } from '../../sandbox/startSandbox';
import { errorMessages, onboardingSlides, publicAlerts, secureAlerts } from './contentLists';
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

it.each([
  ['takes words in which an editor has left a "\uFFFD"', 'Can\uFFFDt be done', ['utf8', 'utf8'], 'Can\uFFFDt be done'],
  ['takes none that are damaged', 'Schl\u00FCssel', ['latin1', 'latin1'], undefined],
  ['takes them when they come sound the second time', 'Schl\u00FCssel', ['latin1', 'utf8'], 'Schl\u00FCssel'],
] as const)('%s', async (errorCode, errorMessage, encodings, expected) => {
  const item = { errorMessageList: [{ errorCode, errorMessage }] };
  const body = JSON.stringify({ data: { errorMessageListByPath: { item } } });
  const answers = encodings.map(encoding => new Response(Buffer.from(body, encoding)));
  globalThis.fetch = async () => answers.shift() as Response;

  await errorMessages.fetch();

  expect(errorMessages.value.find(message => message.errorCode === errorCode)?.errorMessage).toBe(expected);
});

it('shows the alerts that the server could find, also when it has missed a part of them', async () => {
  const found = { alerts: [{ alertId: 'maintenance', icon: null }] };
  const path = new URL(ContentPaths.publicAlertsUrl).pathname;
  const errors = [{ message: 'There is no such picture' }];
  await sandbox.answer({ path, body: { errors, data: { alertListByPath: { item: found } } }, times: 1 });
  await publicAlerts.fetch();
  expect(publicAlerts.value).toEqual(found);

  for (const alerts of [null, [], [null, { alertId: 'other' }]]) {
    await sandbox.answer({ path, body: { errors, data: { alertListByPath: { item: { alerts } } } }, times: 1 });
    await publicAlerts.fetch();
    expect(publicAlerts.value).toEqual(found);
  }
});
