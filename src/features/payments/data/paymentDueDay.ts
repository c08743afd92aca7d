import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { confirmedBy } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { integer, listOf, type RecordOf, record } from '@/core/records/record';

/** A billing cycle to which the account may move, and the day of the month on which its payments are due. */
const EligibleCycle = record('EligibleCycle', {
  cycleNo: integer(),
  /** 0 when the bank names none. */
  cycleDueDay: integer(),
});
export type EligibleCycle = RecordOf<typeof EligibleCycle>;

const DueDateEligibility = record('DueDateEligibility', { eligibleCycles: listOf(EligibleCycle) });

/** Which days the bank offers. */
export async function getEligibleCycles() {
  const answer = await api.get('/rules/payment-due-date-eligibility-check', DueDateEligibility, {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
  });
  return answer.map(({ eligibleCycles }) => eligibleCycles.filter(({ cycleDueDay }) => cycleDueDay > 0));
}

export const requestDueDateChange = ({ cycleNo }: EligibleCycle) =>
  api.put('/profile/payment-due-date-change-request', { newCycleNo: cycleNo }, confirmedBy());
