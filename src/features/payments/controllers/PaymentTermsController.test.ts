import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { PaymentTermsController } from './PaymentTermsController';

const sandbox = startSandbox();
const path = '/api/ac/v1/payments/terms-conditions';
const isAgreed = () => controllerOf(SharedDataRepository).value?.accountSettings.isBPATermsAgreed;

beforeEach(async () => {
  await sandbox.signIn('omar_lee');
  await controllerOf(SharedDataRepository).get();
});

it('sends nothing without the tick, and remembers for all pages what the bank has taken note of', async () => {
  const terms = new PaymentTermsController();

  expect(await terms.accept()).toBeUndefined();
  expect(await sandbox.received(path)).toHaveLength(0);

  terms.setAccepted(true);
  await sandbox.answer({ path, status: 500, times: 1 });
  expect([await terms.accept(), isAgreed()]).toEqual(['failed', false]);
  expect([await terms.accept(), isAgreed()]).toEqual(['accepted', true]);
});

it('says whether the agreement is on its way by e-mail', async () => {
  const terms = new PaymentTermsController();
  await sandbox.answer({ path: '/api/ac/v1/send-agreement-email/authenticated-user/bpa', status: 500, times: 1 });

  await terms.email();
  expect(terms.emailFailure).not.toBe('');
  expect(terms.notice).toBeUndefined();

  await terms.email();
  expect(terms.emailFailure).toBe('');
  expect(terms.notice?.content).toContain('<strong>omar.lee@mail.example</strong> containing the bill pay agreement');
});
