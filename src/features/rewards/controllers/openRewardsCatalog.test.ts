import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import * as errors from '@/components/dialogs/showAppErrorDialog';
import * as exits from '@/components/dialogs/showPageExitDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { WebViewRoutes } from '@/navigation/destinations/WebViewRoutes';
import { ExternalLinkLauncher } from '@/navigation/links/ExternalLinkLauncher';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { visitPartner } from './leaveApp';
import { openRewardsCatalog } from './openRewardsCatalog';

const sandbox = startSandbox();
const catalog = `${EnvironmentEndpoints.apiBaseUrl}/web/rewards-catalog`;
const location = 'https://rewardscatalog.example/welcome';
const askToLeave = jest.spyOn(exits, 'showPageExitDialog');
const showPage = jest.spyOn(WebViewRoutes, 'pushWebView').mockResolvedValue(undefined);
const openBrowser = jest.spyOn(ExternalLinkLauncher, 'openLink').mockResolvedValue(true);
const showError = jest.spyOn(errors, 'showAppErrorDialog').mockReturnValue();

beforeEach(async () => {
  jest.clearAllMocks();
  askToLeave.mockResolvedValue('leave');
  await sandbox.signIn();
  LocalStorageService.saveClientProperties({ derivedRewardsCatalogURL: catalog });
});

const answerWith = (body: object) => sandbox.answer({ path: '/api/ac/v1/rewards/catalog-auth', body });

it('signs people in by the address, only when they want to leave', async () => {
  askToLeave.mockResolvedValueOnce('stay');
  await openRewardsCatalog();
  expect(showPage).not.toHaveBeenCalled();

  await openRewardsCatalog();
  const url = `${catalog}?payload=jane_roe%2B%2F%3D&iv=a%2Bb%3D`;
  expect(showPage).toHaveBeenCalledWith({ url, token: undefined, postTokenByForm: true });
});

it('opens a partner’s site, too, only when people want to leave', async () => {
  askToLeave.mockResolvedValueOnce('stay');
  expect([await visitPartner(location), openBrowser.mock.calls]).toEqual([false, []]);
  expect([await visitPartner(location), openBrowser.mock.calls]).toEqual([true, [[location]]]);
});

it.each([
  {
    how: 'in the address',
    flags: { enablePrizeLogicRewardsCatalog: true },
    path: '/',
    sent: { query: { token: 'a+b' } },
    isInside: true,
  },
  {
    how: 'as a token in a form',
    flags: { enablePrizeLogicRewardsCatalog: true, enablePrizeLogicToLumoRewardsCatalog: true },
    path: '',
    sent: { body: 'token=a%2Bb' },
    isInside: true,
  },
  { how: 'as a SAML response', flags: {}, path: '', sent: { body: 'SAMLResponse=a%2Bb' }, isInside: false },
])('hands the sign-on over $how', async ({ flags, path, sent, isInside }) => {
  LocalStorageService.saveClientProperties({ derivedRewardsCatalogURL: catalog, ...flags });
  await answerWith({ type: 'SAML', data: { saml: 'a+b' } });
  const handOff = `/web/rewards-catalog${path}`;
  await sandbox.answer({ method: 'POST', path: handOff, status: 302, headers: { location } });
  await openRewardsCatalog();

  expect(await sandbox.received(handOff)).toMatchObject([sent]);
  const page = { url: location, token: 'a+b', postTokenByForm: true };
  expect([showPage.mock.calls, openBrowser.mock.calls]).toEqual(isInside ? [[[page]], []] : [[], [[location]]]);
});

it.each([
  { type: 'SSO', data: { iv: 'x' } },
  { type: 'SAML', data: { sso: 'x' } },
])('says that the catalogue cannot be opened with %j, and asks nothing', async reply => {
  await answerWith(reply);
  await openRewardsCatalog();
  expect([askToLeave, showPage, showError].map(mock => mock.mock.calls.length)).toEqual([0, 0, 1]);
});

it('hands no sign-on to a catalogue whose lines others can read', async () => {
  LocalStorageService.saveClientProperties({ derivedRewardsCatalogURL: 'http://rewardscatalog.example' });
  await openRewardsCatalog();
  expect([showPage, showError].map(mock => mock.mock.calls.length)).toEqual([0, 1]);
});

it('says in a banner that it has to wait while the account moves to another card', async () => {
  const { accountSettings } = (await controllerOf(SharedDataRepository).get()).getOrElse(() => SharedData.empty);
  controllerOf(SharedDataRepository).update({
    accountSettings: { ...accountSettings, isProductTradeInProgress: true },
  });
  await openRewardsCatalog();
  expect(controllerOf(AlertBannerManager).alerts[0].alertTitle).toBe('Your card upgrade is still in progress');
  expect([askToLeave, showError].map(mock => mock.mock.calls.length)).toEqual([0, 0]);
});
