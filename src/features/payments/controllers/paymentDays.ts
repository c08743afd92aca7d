import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { addDays, type CalendarDate } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatTimeOfDay } from '@/core/util/dates/formatDate';

/** Hour and minute in New York until which the brand's payments count for the same day. */
export function cutOffTime(): [hour: number, minute: number] {
  const { paymentCutOffHour, paymentCutOffMinutes } = LocalStorageService.readClientCapabilities();
  return [paymentCutOffHour, paymentCutOffMinutes];
}

/** "5:00 p.m. ET" */
export const cutOffTimeText = () => formatTimeOfDay(...cutOffTime());

/** Null once its day is over: the bank goes on naming that until its next bill is there, or even longer. */
export const nextAutoPayDay = (named: CalendarDate | null | undefined): CalendarDate | null =>
  named && EasternTime.now() < EasternTime.atTimeOnDate(named, ...cutOffTime()) ? named : null;

/** The first day for which the bank still takes a payment: today until the cut-off, then tomorrow. */
export function firstPaymentDay(): CalendarDate {
  const today = EasternTime.today();
  return isAfterCutOff() ? addDays(today, 1) : today;
}

export const isAfterCutOff = () => EasternTime.now() > EasternTime.atTimeOnDate(EasternTime.today(), ...cutOffTime());
