import type { Context } from 'hono';
import { figuresOf, isStillToCome } from '../accountBook';
import type { Cardholder, ScheduledPayment } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { bankAccountsOf } from './bankAccounts';

/** After this hour in New York nothing is paid on the same day. */
const cutOffHour = 17;

/** What is paid, and when. */
export function addPayments(bank: SandboxCopy) {
  bank.api.post('/payments/terms-conditions', (c, cardholder) => {
    cardholder.settings.isBPATermsAgreed = true;
    return c.json({});
  });

  bank.api.get('/payments/scheduled', (c, cardholder) => c.json(scheduledPaymentsOf(cardholder)));
  bank.api.get('/payments/scheduled/validate', answerCheck);
  bank.api.post('/payments/calculategracepayment', calculateGracePayment);

  let lastNumber = 620000;
  const takePayment = async (c: Context, cardholder: Cardholder) => {
    const { accountId, type, amount, date } = await c.req.json();
    if (!(amount > 0)) return refuse(c, 400, `The amount is ${amount}`);
    const editedId = c.req.param('id');
    const edited = cardholder.scheduledPayments.filter(isStillToCome).find(({ id }) => id === editedId);
    if (editedId && !edited) return refuse(c, 400, `There is no payment ${editedId}`);

    lastNumber += 1;
    const payment: ScheduledPayment = {
      id: editedId ?? String(lastNumber),
      bankAccountId: accountId,
      amountInCents: Math.round(amount * 100),
      day: date,
      type,
    };
    cardholder.scheduledPayments = [...cardholder.scheduledPayments.filter(other => other !== edited), payment];
    return c.json({
      availableCredit: figuresOf(cardholder).availableCreditInCents / 100,
      creditLimit: cardholder.account.creditLimitInCents / 100,
      paymentConfirmationCode: `TF${lastNumber}`,
      scheduledPaymentId: payment.id,
    });
  };
  bank.api.post('/payments/scheduled', takePayment);
  bank.api.put('/payments/scheduled/:id', takePayment);
}

/** Nobody pays twice from one account on one day, on a day that is over, or today when it is late. */
function answerCheck(c: Context, { bankAccounts, scheduledPayments }: Cardholder) {
  const accountId = c.req.query('bank-account-id');
  const day = c.req.query('payment-date') ?? '';
  if (!bankAccounts.some(({ id }) => id === accountId)) return refuse(c, 400, `There is no bank account ${accountId}`);
  const others = scheduledPayments.filter(({ id }) => id !== c.req.query('edit-payment-id'));
  const firstDay = easternDay(easternHour() < cutOffHour ? 0 : 1);
  return c.json({
    hasPaymentAlreadyExistsError: others.some(other => other.bankAccountId === accountId && other.day === day),
    hasPaymentSourceDateAcceptedError: day < firstDay,
  });
}

const easternHour = () =>
  Number(new Date().toLocaleTimeString('en-US', { timeZone: 'America/New_York', hourCycle: 'h23' }).slice(0, 2));

/** Promotional plans need not be paid to save interest, and what is owed grows from day to day. */
async function calculateGracePayment(c: Context, cardholder: Cardholder) {
  const { paymentType, date } = await c.req.json();
  const daysLeft = (Date.parse(date) - Date.parse(easternDay(0))) / 86_400_000;
  const { balanceInCents, promoPlans } = figuresOf(cardholder);
  const plansInCents = promoPlans.reduce((sum, plan) => sum + plan.balanceInCents, 0);
  const owedInCents = balanceInCents - (paymentType === 'PAYOFF' ? 0 : plansInCents) + 37 * daysLeft;
  return c.json({ paymentAmount: owedInCents / 100 });
}

const scheduledPaymentsOf = (cardholder: Cardholder) =>
  cardholder.scheduledPayments.filter(isStillToCome).map(({ id, bankAccountId, amountInCents, day, type }) => {
    const account = bankAccountsOf(cardholder).find(candidate => candidate.id === bankAccountId);
    return {
      tranId: id,
      tranStatus: 'Scheduled',
      tranDate: `${day}T00:00:00`,
      amount: amountInCents / 100,
      editable: true,
      accountId: bankAccountId,
      accountName: account?.name,
      accountEndingIn: account?.endingIn,
      accountStatus: 'ACTIVE',
      specialPaymentType: type === 'SINT' ? 'G' : '',
    };
  });
