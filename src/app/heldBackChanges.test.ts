import * as alertCards from '@/components/dialogs/showAlertCard';
import * as errors from '@/components/dialogs/showAppErrorDialog';
import * as dialogs from '@/components/dialogs/showDialog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { parseTypedDate } from '@/core/util/dates/parseDate';
import { cancelAutoPay } from '@/features/automatic-payments/controllers/cancelAutoPay';
import { editAutoPay } from '@/features/automatic-payments/controllers/editAutoPay';
import { CardAlertUpdateController } from '@/features/card-services/controllers/CardAlertUpdateController';
import { LockUnlockCardsController } from '@/features/card-services/controllers/LockUnlockCardsController';
import { submitReplacement } from '@/features/card-services/controllers/submitReplacement';
import { AlertPreferences } from '@/features/card-services/data/alertPreferences';
import { CardInfo } from '@/features/card-services/data/cardControls';
import { ReplaceCardRepository } from '@/features/card-services/data/replaceCards';
import { BalanceTransferController } from '@/features/credit-offers/controllers/BalanceTransferController';
import { CreditLimitIncreaseController } from '@/features/credit-offers/controllers/CreditLimitIncreaseController';
import { NewBalanceTransfer } from '@/features/credit-offers/controllers/NewBalanceTransfer';
import { AccountVantelController } from '@/features/enrolments/controllers/AccountVantelController';
import { AddAuthorizedBuyerController } from '@/features/enrolments/controllers/AddAuthorizedBuyerController';
import { PaperlessController } from '@/features/enrolments/controllers/PaperlessController';
import { openPaymentDueDate } from '@/features/payments/controllers/openPaymentDueDate';
import { startAutoPayFlow } from '@/features/payments/controllers/startAutoPayFlow';
import { AutoPayDetails } from '@/features/payments/data/autoPay';
import { EditIncomeController } from '@/features/profile/controllers/EditIncomeController';
import { RedeemController } from '@/features/rewards/controllers/RedeemController';
import { router } from '@/navigation/Router';
import { startSandbox } from '../../sandbox/startSandbox';

const sandbox = startSandbox();
const tell = jest.spyOn(errors, 'showAppErrorDialog').mockReturnValue();
// Whatever else is asked gets no answer.
const showDialog = jest.spyOn(dialogs, 'showDialog').mockResolvedValue(undefined);
const openPage = jest.spyOn(router, 'push').mockResolvedValue(undefined);
jest.spyOn(router, 'go').mockResolvedValue();

const changes = async () =>
  (await sandbox.received()).filter(({ method, path }) => method !== 'GET' && path.startsWith('/api/'));

function filled<Values, Page extends { form: { change(values: Values): void } }>(page: Page, values: Values) {
  page.form.change(values);
  return page;
}

const buyer = { firstName: 'Ann', lastName: 'Lee', dateOfBirth: parseTypedDate('03/31/1990'), relationship: 'SP' };
const addBuyer = () => filled(new AddAuthorizedBuyerController(), buyer).submit();
const askForCredit = () => filled(new CreditLimitIncreaseController(), { income: '$85,000' }).submit();

it.each<[string, () => unknown]>([
  ['a new autopay', () => startAutoPayFlow('Secure Home')],
  ['another autopay', () => editAutoPay(AutoPayDetails.empty)],
  ['the end of autopay', () => cancelAutoPay(AutoPayDetails.empty)],
  ['the due day', openPaymentDueDate],
  ['the lock of a card', () => new LockUnlockCardsController().lockOrUnlock(CardInfo.empty)],
  ['a card alert', () => new CardAlertUpdateController('purchaseExceeds', AlertPreferences.empty).save()],
  ['an authorized buyer', addBuyer],
  ['payment protection', () => filled(new AccountVantelController(), { isAgreed: true }).change()],
  ['paperless statements', () => filled(new PaperlessController(), { isAgreed: true }).enroll()],
  ['the credit limit', askForCredit],
  ['the income', () => filled(new EditIncomeController(), { income: '$85,000' }).submit()],
])('changes nothing while the account moves to another card: %s', async (_what, change) => {
  await sandbox.signIn('ana_diaz');
  await controllerOf(SharedDataRepository).get();
  controllerOf(SharedDataRepository).updateSettings({ isProductTradeInProgress: true });
  jest.clearAllMocks();

  await change();

  expect(tell.mock.calls).toEqual([[expect.any(String), { title: 'Your card upgrade is still in progress' }]]);
  expect([await changes(), showDialog.mock.calls, openPage.mock.calls]).toEqual([[], [], []]);
});

async function redeem() {
  const redemption = new RedeemController();
  await redemption.redeemable.get();
  redemption.choose('statementCredit');
  redemption.form.change({ isAgreed: true });
  await redemption.goOn();
}

async function transferBalance() {
  const [offer] = (await controllerOf(BalanceTransferController).offers.load()).getOrElse(() => []);
  const transfer = filled(new NewBalanceTransfer(offer), {
    amount: '$250.00',
    cardNumber: '5500000000000004',
    isAgreed: true,
  });
  const checked = await transfer.check();
  if (checked) transfer.review(checked, checked.payees[0]);
  await transfer.submit();
}

async function replaceCard() {
  const cards = await controllerOf(ReplaceCardRepository).get();
  const [card] = cards.map(({ cardReplacementDetails }) => cardReplacementDetails).getOrElse(() => []);
  await submitReplacement({ card, reason: 'damage' });
}

it.each<[string, string, () => Promise<void>]>([
  ['redemption', '/rewards/redeem', redeem],
  ['balance transfer', '/balance-transfer/submit', transferBalance],
  ['request for more credit', '/account/credit-limit/increase-request', askForCredit],
  ['order for a card', '/card-services/replace-card', replaceCard],
  ['request for an authorized buyer', '/account/authbuyer', addBuyer],
])('sends no second %s while the first one is unclear and the cardholder waits', async (what, address, send) => {
  await sandbox.signIn('jane_roe');
  const ask = jest.spyOn(alertCards, 'showAlertCard').mockResolvedValue(false);
  const path = `/api/ac/v1${address}`;
  await sandbox.answer({ path, method: 'POST', status: 0, times: 1 });

  await send();
  ask.mockClear();
  await send();

  expect(ask.mock.calls).toMatchObject([[{ message: expect.stringContaining(what) }]]);
  expect((await sandbox.received(path)).filter(({ method }) => method === 'POST')).toHaveLength(1);
});
