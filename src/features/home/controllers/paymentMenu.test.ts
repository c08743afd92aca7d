import { waitFor } from '@testing-library/react-native';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { loadUserProperties } from '@/core/brand/clientProperties';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { router } from '@/navigation/Router';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { startWithEmptyPages } from '@/navigation/startWithEmptyPages';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { followPaymentMenu, paymentMenu } from './paymentMenu';

const sandbox = startSandbox();

async function menuOf(userName: string) {
  session.end();
  await sandbox.signIn(userName);
  await Promise.all([loadUserProperties('tesselcashback'), controllerOf(SharedDataRepository).get()]);
  await controllerOf(AccountSummaryCache).get();
  return paymentMenu();
}

it.each([
  [
    'jane_roe',
    ['Payment activity', 'Add a payment source', 'Payment due date', 'Manage autopay', 'Review promotional plans'],
  ],
  ['ana_diaz', ['Payment activity', 'Add a payment source', 'Payment due date', 'Set up autopay']],
  ['omar_lee', ['Payment activity', 'Add a payment source']],
])('offers %s what the account allows', async (userName, labels) => {
  expect((await menuOf(userName)).map(({ label }) => label)).toEqual(labels);
});

it('leads nobody to payments who has not accepted their terms', async () => {
  await startWithEmptyPages('/home', '/payment', '/payment/payment-info');
  const [, paymentSource] = await menuOf('omar_lee');
  const answers = [false, true];
  controllerOf(BottomBarController).askForPaymentTerms = async () => answers.shift() ?? false;

  const push = jest.spyOn(router, 'push');
  await followPaymentMenu(paymentSource);
  expect(push).not.toHaveBeenCalled();
  await followPaymentMenu(paymentSource);
  await waitFor(() => expect(router.location).toBe('/payment/payment-info'));
});
