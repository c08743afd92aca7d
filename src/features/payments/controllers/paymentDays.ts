import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { addDays, type CalendarDate } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatTimeOfDay } from '@/core/util/dates/formatDate';

/** The first day for which the bank still takes a payment: today until the brand's cut-off, then tomorrow. */
export function firstPaymentDay(): CalendarDate {
  const { paymentCutOffHour, paymentCutOffMinutes } = LocalStorageService.readClientCapabilities();
  const today = EasternTime.today();
  const isTooLate = EasternTime.now() > EasternTime.atTimeOnDate(today, paymentCutOffHour, paymentCutOffMinutes);
  return isTooLate ? addDays(today, 1) : today;
}

/** "5:00 p.m. ET" */
export function cutOffTimeText(): string {
  const { paymentCutOffHour, paymentCutOffMinutes } = LocalStorageService.readClientCapabilities();
  return formatTimeOfDay(paymentCutOffHour, paymentCutOffMinutes);
}
