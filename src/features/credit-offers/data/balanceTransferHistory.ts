import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import type { HttpResponse } from '@/core/network/http';
import { bankDay } from '@/core/records/bankDay';
import { listOf, memberOf, optionalCents, optionalDecimal, optionalInteger, record, text } from '@/core/records/record';
import { compareDays } from '@/core/util/dates/compareDays';
import { complete } from './complete';

/** With their labels. */
export const BalanceTransferStatus = {
  requested: 'Requested',
  cancelled: 'Cancelled',
  completed: 'Completed',
} as const;
export type BalanceTransferStatus = keyof typeof BalanceTransferStatus;

const TransferFields = record('BalanceTransferHistoryItem', {
  status: memberOf<BalanceTransferStatus>(BalanceTransferStatus, 'requested'),
  bankName: text(),
  accountNoEndingIn: text(),
  amount: optionalCents(),
  transferFee: optionalCents(),
  totalAmount: optionalCents(),
  promoApr: optionalDecimal(),
  promoMonths: optionalInteger(),
  requestedDate: bankDay(),
});

const History = record('BalanceTransferHistory', { history: listOf(TransferFields) });

/** A transfer that was asked for. */
export type BalanceTransferHistoryItem = ReturnType<typeof historyOf>[number];

const historyOf = (response: HttpResponse) =>
  keptAnswerOrNothing(History)(response)
    .history.map(transfer => complete(transfer, 'promoApr'))
    .sort((a, b) => compareDays(b.requestedDate, a.requestedDate));

const getBalanceTransferHistory = () =>
  PerformanceMonitor.timeAction('Balance Transfer History', () => api.get('/balance-transfer/history', historyOf));

/** What has become of the transfers that were asked for, the newest first. */
export class BalanceTransferHistoryRepository extends Fetched<readonly BalanceTransferHistoryItem[]> {
  static readonly lifetime = 'session';

  constructor() {
    super(getBalanceTransferHistory);
  }
}
