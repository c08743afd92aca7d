import { entry, figuresOf } from '../accountBook';
import type { Cardholder } from '../cardholders';
import { easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';

const promoId = '88012345';

const payees = [
  payee('30017', 'Northfield Bank', 'PO Box 4400', 'Wilmington', 'DE'),
  payee('30021', 'Alder Creek Card Services', '18 Canal Street', 'Sioux Falls', 'SD'),
];

interface Transfer {
  status: string;
  bankName: string;
  accountNoEndingIn: string;
  amount: number;
  transferFee: number;
  totalAmount: number;
  promoApr: number;
  promoMonths: number;
  requestedDate: string;
}

/** Moving here what somebody owes on another card, for a fee and at a lower rate. */
export function addBalanceTransfers(bank: SandboxCopy) {
  const path = '/balance-transfer';
  const history = new Map<string, Transfer[]>([
    [
      'sam_code',
      [transferTo('Northfield Bank', '3005', 40000, { status: 'Completed', requestedDate: easternDay(-75) })],
    ],
  ]);

  bank.api.get(`${path}/offers`, (c, cardholder) => c.json({ offers: offersFor(cardholder) }));

  bank.api.get(`${path}/history`, (c, { userName }) => c.json({ history: history.get(userName) ?? [] }));

  bank.api.post(`${path}/validate`, async (c, cardholder) => {
    const { accountNo, ...wish } = await c.req.json();
    const fault = faultOf({ accountNo, ...wish }, cardholder);
    if (fault) return refuse(c, 400, fault);
    const amountInCents = Math.round(Number(wish.amount) * 100);
    return c.json({
      meta: { code: '', message: '' },
      amount: amountInCents / 100,
      transferFee: feeFor(amountInCents) / 100,
      totalAmount: (amountInCents + feeFor(amountInCents)) / 100,
      accountNoEndingIn: accountNo.slice(-4),
      ...limitsOf(cardholder),
      payeesInfo: payees,
    });
  });

  bank.api.post(`${path}/submit`, async (c, cardholder) => {
    const { payeeInfo, ...wish } = await c.req.json();
    const fault = faultOf(wish, cardholder);
    if (fault) return refuse(c, 400, fault);
    const payee = payees.find(known => JSON.stringify(known) === JSON.stringify(payeeInfo));
    if (!payee) return refuse(c, 400, `Nobody can pay ${JSON.stringify(payeeInfo)}`);
    const amountInCents = Math.round(Number(wish.amount) * 100);
    const { userName, entries } = cardholder;
    entries.push(
      entry(easternDay(0), 'TRANSFER', amountInCents, 'BALANCE TRANSFER', payee.bankName),
      entry(easternDay(0), 'FEE', feeFor(amountInCents), 'BALANCE TRANSFER FEE', payee.bankName),
    );
    const transfer = transferTo(payee.bankName, wish.accountNo.slice(-4), amountInCents);
    history.set(userName, [...(history.get(userName) ?? []), transfer]);
    return c.json({ meta: { code: '', message: '' }, ...limitsOf(cardholder), accountSettings: {} });
  });
}

function payee(billerId: string, bankName: string, bankAddress: string, bankCity: string, bankState: string) {
  return { billerId, bankName, bankAddress, bankCity, bankState };
}

function transferTo(
  bankName: string,
  endingIn: string,
  amountInCents: number,
  differences?: Partial<Transfer>,
): Transfer {
  const feeInCents = feeFor(amountInCents);
  return {
    status: 'Requested',
    bankName,
    accountNoEndingIn: endingIn,
    amount: amountInCents / 100,
    transferFee: feeInCents / 100,
    totalAmount: (amountInCents + feeInCents) / 100,
    promoApr: 0,
    promoMonths: 15,
    requestedDate: easternDay(0),
    ...differences,
  };
}

/** 4%, but no less than $10. */
const feeFor = (amountInCents: number) => Math.max(1000, Math.round(amountInCents * 0.04));

function limitsOf(cardholder: Cardholder) {
  const availableInCents = figuresOf(cardholder).availableCreditInCents;
  const maxInCents = Math.min(availableInCents - 1000, Math.floor(availableInCents / 1.04));
  return { availableCredit: availableInCents / 100, maxTransferAmount: Math.max(0, maxInCents) / 100 };
}

const offersFor = (cardholder: Cardholder) =>
  cardholder.settings.displayBalanceTransferOffers
    ? [
        {
          promoId,
          btOfferEndDate: easternDay(45),
          promoApr: 0,
          promoMinFeeAmount: 10,
          promoFeePercent: 4,
          regularApr: 29.99,
          promoMonths: 15,
          promoEndDate: easternDay(456),
          minTransferAmount: 100,
          ...limitsOf(cardholder),
          rateType: 'V',
        },
      ]
    : [];

function faultOf(wish: { promoId: string; amount: unknown; accountNo: string }, cardholder: Cardholder) {
  const [offer] = offersFor(cardholder);
  if (offer?.promoId !== wish.promoId) return `There is no offer ${wish.promoId}`;
  if (typeof wish.amount !== 'string' || !/^\d+\.\d\d$/.test(wish.amount)) return `The amount is ${wish.amount}`;
  const amount = Number(wish.amount);
  if (amount < offer.minTransferAmount || amount > offer.maxTransferAmount) return `Nobody can transfer ${amount}`;
  return /^\d{15,16}$/.test(wish.accountNo) ? undefined : 'That is no card number';
}
