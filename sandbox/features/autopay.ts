import type { Context } from 'hono';
import { figuresOf } from '../accountBook';
import type { Cardholder } from '../cardholders';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { accountSettingsOf, nextDueDateOf } from './account';

/** What pays the bill each month by itself. */
export function addAutoPay(bank: SandboxCopy) {
  const path = '/payments/recurring';
  bank.api.get(path, (c, cardholder) => c.json(autoPayOf(cardholder)));
  bank.api.post(`${path}/pre-enroll`, (c, cardholder) => c.json(firstDayOf(cardholder)));

  let lastId = 640100;
  bank.api.post(`${path}/enroll`, (c, cardholder) => {
    if (cardholder.autopay) return refuse(c, 400, 'Autopay is set up already');
    lastId += 1;
    return takeAutoPay(c, cardholder, String(lastId));
  });
  bank.api.post(`${path}/edit`, (c, cardholder) =>
    cardholder.autopay ? takeAutoPay(c, cardholder, cardholder.autopay.id) : refuse(c, 400, 'There is no autopay'),
  );
  bank.api.delete(path, async (c, cardholder) => {
    const { accountId } = await c.req.json();
    if (cardholder.autopay?.id !== accountId) return refuse(c, 400, `There is no autopay ${accountId}`);
    cardholder.autopay = null;
    return answerChange(c, cardholder);
  });
}

async function takeAutoPay(c: Context, cardholder: Cardholder, id: string) {
  const { accountId, paymentType, paymentAmount, nextDueDate } = await c.req.json();
  const firstDay = firstDayOf(cardholder).nextDueDate;
  if (!['MIN', 'BAL', 'FIX'].includes(paymentType)) return refuse(c, 400, `Nobody can pay ${paymentType}`);
  if (!cardholder.bankAccounts.some(account => account.id === accountId)) {
    return refuse(c, 400, `There is no bank account ${accountId}`, '07181');
  }
  if (nextDueDate !== firstDay) return refuse(c, 400, `Autopay begins on ${firstDay}, not on ${nextDueDate}`);
  cardholder.autopay = {
    id,
    type: paymentType,
    amountInCents: Math.round(paymentAmount * 100),
    bankAccountId: accountId,
  };
  return answerChange(c, cardholder);
}

const answerChange = (c: Context, cardholder: Cardholder) =>
  c.json({
    autopay: { ...recordedDayOf(cardholder), status: cardholder.autopay ? 'ENROLLED' : '' },
    accountSettings: accountSettingsOf(cardholder),
  });

/** When a new or changed one begins. */
const firstDayOf = ({ account }: Cardholder) => ({
  nextDueDate: nextDueDateOf(account),
  dueDay: Number(account.dueDate?.slice(-2)),
});

const recordedDayOf = (cardholder: Cardholder) => ({
  ...firstDayOf(cardholder),
  nextDueDate: figuresOf(cardholder).billedDueDate,
});

function autoPayOf(cardholder: Cardholder) {
  const { autopay, bankAccounts } = cardholder;
  if (!autopay) return { status: '' };
  const bankAccount = bankAccounts.find(({ id }) => id === autopay.bankAccountId);
  return {
    accountId: autopay.id,
    paymentType: autopay.type,
    paymentAmount: autopay.amountInCents / 100,
    ...recordedDayOf(cardholder),
    status: 'ENROLLED',
    accountEndingIn: bankAccount?.accountNumber.slice(-4),
    accountName: bankAccount?.name,
  };
}
