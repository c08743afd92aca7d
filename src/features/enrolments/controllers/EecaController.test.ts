import { contentBoxOf, contentStore } from '@/content/contentStore';
import { SubCapabilityId } from '@/content/SubCapabilityId';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { isPaperless } from './changePaperless';
import { EecaController } from './EecaController';

const sandbox = startSandbox();
const noToken = { method: 'POST', path: '/__sandbox/native/ImpervaServiceApi.getToken', status: 500, body: {} };

it.each([
  ['an answer that confirms nothing is no yes', { status: 200, body: {} }, 'unknown', false],
  ['a bank that says the contrary has not done it', { status: 200, body: { enrolled: false } }, 'failed', false],
  ['an outage without effect is a no', { status: 500 }, 'failed', false],
  ['nobody is told a no that the bank has not said', { status: 0 }, 'unknown', false],
  ['what never left the phone has not been done', noToken, 'failed', false],
])('%s', async (_name, answer, result, isEnrolled) => {
  await sandbox.signIn('eva_moss');
  await controllerOf(AccountSummaryCache).load();
  await sandbox.answer({ method: 'PUT', path: '/api/ac/v1/profile/preferences/paperless', ...answer });

  expect(await new EecaController().updatePaperlessFromPrompt(true)).toBe(result);
  const summary = controllerOf(AccountSummaryCache).value;
  expect(summary && isPaperless(summary)).toBe(isEnrolled);
});

it.each([
  ['has', 'Y', 'Y'],
  ['has not', '', 'failed'],
])('after a lost answer looks whether the bank %s the consent to the agreement', async (_what, known, result) => {
  await sandbox.signIn('eva_moss');
  await sandbox.answer(
    { path: '/api/ac/v1/profile/preferences/eeca', status: 0 },
    { path: '/api/ac/v1/account/shared-data', body: { accountSettings: { eecaEnrollmentStatus: known } } },
  );

  expect(await new EecaController().respondToTerms('Y')).toBe(result);
});

it('lets people put the questions off without a network, but not agree', async () => {
  await sandbox.answer({ path: '/robots.txt', status: 0 });
  const eeca = new EecaController();

  expect(await eeca.respondToTerms('R')).toBe('closed');
  expect(await eeca.updatePaperlessFromPrompt(false)).toBe('closed');
  expect(await eeca.respondToTerms('Y')).toBeUndefined();
  expect(await eeca.updatePaperlessFromPrompt(true)).toBeUndefined();
  expect((await sandbox.received()).filter(({ method }) => method === 'PUT')).toEqual([]);
});

it('leads from an e-mail that could not be sent to the next try, also where the editors’ link has no aim', async () => {
  await sandbox.signIn('eva_moss');
  const text = [{ id: 'eeca-email-failure-alert-desc', htmlText: { html: '<a href="/">Please try again.</a>' } }];
  contentBoxOf('secureHomePage').set(SubCapabilityId.secureHomePage, { data: { screenByPath: { item: { text } } } });
  contentStore.reloadPage('secureHomePage');
  await sandbox.answer({ path: '/api/ac/v1/send-agreement-email/authenticated-user/ldpprless', status: 500 });

  const eeca = new EecaController();
  await eeca.email();
  expect(eeca.notice?.content).toBe('<a href="/eeca-paperless-try-again">Please try again.</a>');
});
