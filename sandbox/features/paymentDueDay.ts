import type { Cardholder } from '../cardholders';
import { refuse, type SandboxCopy } from '../SandboxCopy';

/** Moving the day of the month on which payments are due: once in twelve months. */
export function addPaymentDueDay(bank: SandboxCopy) {
  bank.api.get('/rules/payment-due-date-eligibility-check', (c, cardholder) =>
    c.json({ eligibleCycles: cyclesFor(cardholder) }),
  );
  bank.api.put('/profile/payment-due-date-change-request', async (c, cardholder) => {
    const { account, settings } = cardholder;
    const { newCycleNo } = await c.req.json();
    const cycle = cyclesFor(cardholder).find(({ cycleNo }) => cycleNo === newCycleNo);
    if (!cycle) return refuse(c, 400, `The billing cycle ${newCycleNo} is not on offer`);
    if (settings.hasDueDateChangedWithinLast12Months) return refuse(c, 400, 'The due day was changed not long ago');
    account.pendingDueDay = Number(cycle.cycleDueDay);
    settings.hasDueDateChangedWithinLast12Months = true;
    return c.json({});
  });
}

/** For everybody but sam_code their own day is among them. */
function cyclesFor({ userName, account }: Cardholder) {
  const days = new Set(['02', '07', '13', '18', '22', '27']);
  const ownDay = account.dueDate?.slice(-2) ?? '02';
  if (userName === 'sam_code') days.delete(ownDay);
  else days.add(ownDay);
  return [...days].sort().map(day => ({ cycleNo: Number(day), cycleDueDay: day }));
}
