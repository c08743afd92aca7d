import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { AccountSummaryModel } from '@/core/models/AccountSummaryModel';
import { controllerOf } from '@/core/scopes/useController';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { openPaymentActivity } from './openPaymentActivity';
import { openPaymentInfo } from './openPaymentInfo';
import { PaymentAmountOptionsController } from './PaymentAmountOptionsController';
import { PaymentTermsController } from './PaymentTermsController';
import { startAutoPayFlow } from './startAutoPayFlow';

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

it.each<[string, () => unknown]>([
  ['the activity', openPaymentActivity],
  ['the bank accounts', openPaymentInfo],
  ['automatic payment', () => startAutoPayFlow('Secure Home')],
  ['a calculated amount', () => new PaymentAmountOptionsController().calculate()],
  [
    'the account and day of a payment',
    () => {
      const amounts = new PaymentAmountOptionsController();
      amounts.form.change({ type: 'other', otherAmount: '$5' });
      return amounts.continue();
    },
  ],
])('leads nobody to %s who does not accept the terms of payments', async (_page, open) => {
  const navigations = [jest.spyOn(router, 'push').mockClear(), jest.spyOn(router, 'go').mockClear()];
  const ask = jest.fn(async () => false);
  // Whoever has autopay may always see it.
  controllerOf(AccountSummaryCache).show(AccountSummaryModel.decode({ autopay: { status: 'ENROLLED' } }));
  controllerOf(BottomBarController).takePaymentTermsQuestion(ask);

  await open();

  expect(ask).toHaveBeenCalledTimes(1);
  for (const navigation of navigations) expect(navigation).not.toHaveBeenCalled();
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
