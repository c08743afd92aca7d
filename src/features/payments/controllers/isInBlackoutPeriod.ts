import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { controllerOf } from '@/core/scopes/useController';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { cutOffTime, nextAutoPayDay } from './paymentDays';

/** Between the day of an automatic payment and the next bill. Until then nobody knows the day of the next one. */
export function isInBlackoutPeriod(): boolean {
  const { autopay, payment } = controllerOf(AccountSummaryCache).value ?? {};
  if (!autopay?.nextDueDate || !payment?.nextCycleDate) return false;
  const [hour, minutes] = cutOffTime();
  const nextBill = EasternTime.atTimeOnDate(payment.nextCycleDate, hour + 1, minutes);
  return !nextAutoPayDay(autopay.nextDueDate) && EasternTime.now() <= nextBill;
}
