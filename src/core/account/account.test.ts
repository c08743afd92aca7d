import { waitFor } from '@testing-library/react-native';
import { startSandbox } from '../../../sandbox/startSandbox';
import { controllerOf } from '../scopes/useController';
import { session } from '../session/Session';
import { SecureStorageService } from '../storage/SecureStorageService';
import { getAccountSummary } from './getAccountSummary';
import { SharedDataRepository } from './SharedDataRepository';

const sandbox = startSandbox();
const path = '/api/ac/v1/account/shared-data';

beforeEach(async () => {
  session.end();
  await sandbox.signIn('jane_roe');
});

it('reads the figures of the signed-in account', async () => {
  const summary = await getAccountSummary();

  expect(summary.value).toMatchObject({
    payment: { outstandingBalance: 124837, minimumDueAmount: 3500, hasNoDueDate: false },
    credit: { availableCredit: 375163 },
    autopay: { status: 'ENROLLED' },
  });
});

it('asks for the shared data once, and again only when told to', async () => {
  const repository = controllerOf(SharedDataRepository);

  await Promise.all([repository.getSharedData(), repository.getSharedData()]);
  const kept = await repository.getSharedData();
  expect(kept.value).toMatchObject({ firstName: 'Jane', accountSettings: { isRewardsEnabled: true } });
  expect(await sandbox.received(path)).toHaveLength(1);

  await sandbox.answer({ path, status: 500, times: 1 });
  const refused = await repository.getSharedData({ forceRefresh: true });
  expect(refused.isRight()).toBe(false);
  expect(repository.sharedData?.firstName).toBe('Jane');
});

it('keeps the answer of the later of two requests, whichever comes first', async () => {
  const repository = controllerOf(SharedDataRepository);
  await sandbox.answer({ path, delayMs: 200, times: 1, body: { firstName: 'Before' } });

  const slow = repository.getSharedData();
  await waitFor(async () => expect(await sandbox.received(path)).toHaveLength(1));
  await repository.getSharedData({ forceRefresh: true });
  await slow;

  expect(repository.sharedData?.firstName).toBe('Jane');
});

it('does not lose a change to an answer that was asked for before it', async () => {
  const repository = controllerOf(SharedDataRepository);
  await repository.getSharedData();
  await sandbox.answer({ path, delayMs: 30 });

  const slow = repository.getSharedData({ forceRefresh: true });
  repository.update({ accountNoEndingIn: '9999' });
  await slow;
  expect(repository.sharedData?.accountNoEndingIn).toBe('9999');

  await repository.getSharedData({ forceRefresh: true });
  expect(repository.sharedData?.accountNoEndingIn).toBe('4821');
});

it('shows the next cardholder nothing of the last one', async () => {
  await controllerOf(SharedDataRepository).getSharedData();

  session.end();
  await sandbox.signIn('omar_lee');

  expect(controllerOf(SharedDataRepository).sharedData).toBeNull();
  expect((await controllerOf(SharedDataRepository).getSharedData()).value).toMatchObject({ firstName: 'Omar' });
});

it('is refused without a token', async () => {
  await SecureStorageService.clearTokens();
  expect((await getAccountSummary()).value).toMatchObject({ status: 401 });
});
