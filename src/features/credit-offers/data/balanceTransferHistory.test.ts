import { startSandbox } from '../../../../sandbox/startSandbox';
import { BalanceTransferHistoryRepository } from './balanceTransferHistory';

const sandbox = startSandbox();
const path = '/api/ac/v1/balance-transfer/history';

beforeEach(() => sandbox.signIn());

const transfer = {
  bankName: 'Northfield Bank',
  accountNoEndingIn: '0004',
  amount: 250,
  transferFee: 10,
  totalAmount: 260,
  promoMonths: 15,
};

it('begins with the newest transfer, and takes a status that it does not know for a request', async () => {
  const history = [
    { ...transfer, requestedDate: '2026-03-01', status: 'COMPLETED' },
    // Already the next day in London.
    { ...transfer, requestedDate: '2026-05-11T01:30:00Z', status: 'Pending' },
    { ...transfer, requestedDate: '2026-04-02T00:00:00Z', status: 'Cancelled' },
  ];
  await sandbox.answer({ path, body: { history } });

  const transfers = (await new BalanceTransferHistoryRepository().load()).getOrElse(() => []);
  expect(transfers.map(({ requestedDate, status }) => [requestedDate, status])).toEqual([
    ['2026-05-10', 'requested'],
    ['2026-04-02', 'cancelled'],
    ['2026-03-01', 'completed'],
  ]);
});

it('takes an empty answer for a history without transfers', async () => {
  await sandbox.answer({ path, body: {} });
  expect((await new BalanceTransferHistoryRepository().load()).value).toEqual([]);
});
