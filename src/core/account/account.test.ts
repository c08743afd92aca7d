import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../../sandbox/startSandbox';
import { controllerOf } from '../scopes/useController';
import { session } from '../session/Session';
import { SecureStorageService } from '../storage/SecureStorageService';
import { AccountSummaryCache } from './AccountSummaryCache';
import { emailAgreement } from './emailAgreement';
import { SharedDataRepository } from './SharedDataRepository';

const sandbox = startSandbox();
const path = '/api/ac/v1/account/shared-data';

beforeEach(() => sandbox.signIn('jane_roe'));

it('reads the figures of the signed-in account', async () => {
  const summary = await controllerOf(AccountSummaryCache).get();

  expect(summary.value).toMatchObject({
    payment: { outstandingBalance: 124837, minimumDueAmount: 3500, hasNoDueDate: false },
    credit: { availableCredit: 375163 },
    autopay: { status: 'ENROLLED' },
  });
});

it('takes an answer without any figures for a failure, not for an account without a balance', async () => {
  await sandbox.answer({ path: '/api/ac/v1/account/summary', body: { message: 'Please try again later.' } });
  expect((await controllerOf(AccountSummaryCache).get()).isRight()).toBe(false);
});

it.each([
  ['paperless', 'ldpprless', { message: '' }, true],
  ['paperless', 'ldpprless', { code: '' }, false],
  ['accountVantel', 'ldaa', { message: '' }, false],
] as const)(
  'tells by the message whether the agreement %s (%s) is on its way: %j',
  async (agreement, name, meta, isSent) => {
    await sandbox.answer({ path: `/api/ac/v1/send-agreement-email/authenticated-user/${name}`, body: { meta } });
    expect((await emailAgreement(agreement)).isRight()).toBe(isSent);
  },
);

it('asks for the shared data once, and again only when told to', async () => {
  const repository = controllerOf(SharedDataRepository);

  await Promise.all([repository.get(), repository.get()]);
  const kept = await repository.get();
  expect(kept.value).toMatchObject({ firstName: 'Jane', accountSettings: { isRewardsEnabled: true } });
  expect(await sandbox.received(path)).toHaveLength(1);

  await sandbox.answer({ path, status: 500, times: 1 });
  const refused = await repository.load();
  expect(refused.isRight()).toBe(false);
  expect(repository.value?.firstName).toBe('Jane');
});

it('keeps the answer of the later of two requests, whichever comes first', async () => {
  const repository = controllerOf(SharedDataRepository);
  await sandbox.answer({ path, delayMs: 200, times: 1, body: { firstName: 'Before' } });

  const slow = repository.get();
  await waitFor(async () => expect(await sandbox.received(path)).toHaveLength(1));
  await repository.load();
  await slow;

  expect(repository.value?.firstName).toBe('Jane');
});

it('does not lose a change to an answer that was asked for before it', async () => {
  const repository = controllerOf(SharedDataRepository);
  await repository.get();
  await sandbox.answer({ path, delayMs: 30 });

  const slow = repository.load();
  repository.update({ accountNoEndingIn: '9999' });
  await slow;
  expect(repository.value?.accountNoEndingIn).toBe('9999');

  await repository.load();
  expect(repository.value?.accountNoEndingIn).toBe('4821');
});

it('shows the next cardholder nothing of the last one', async () => {
  await controllerOf(SharedDataRepository).get();

  session.end();
  await sandbox.signIn('omar_lee');

  expect(controllerOf(SharedDataRepository).value).toBeUndefined();
  expect((await controllerOf(SharedDataRepository).get()).value).toMatchObject({ firstName: 'Omar' });
});

it('is refused without a token', async () => {
  await SecureStorageService.clearTokens();
  expect((await controllerOf(AccountSummaryCache).get()).value).toMatchObject({ status: 401 });
});
