import { makeAutoObservable } from 'mobx';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { addDays, type CalendarDate } from '@/core/util/dates/CalendarDate';
import { firstPaymentDay } from './paymentDays';

export interface PaymentDays {
  /** What was chosen before. */
  selected: CalendarDate;
  /** Null when nothing is due. */
  dueDay: CalendarDate | null;
  /** On these days something is paid already. */
  scheduledDays: readonly CalendarDate[];
  /** What saves interest is of no use after the due day, while that can still be chosen. */
  endsOnDueDay?: boolean;
}

/** On which day to pay, of those for which the bank still takes payments. */
export class PaymentDatePickerController {
  chosen?: CalendarDate;
  /** The cut-off came while the calendar was open. */
  isTooLate = false;
  private firstDay = firstPaymentDay();

  constructor(private readonly days: PaymentDays) {
    this.chosen = days.selected;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The days on offer, month by month. */
  get months(): readonly (readonly CalendarDate[])[] {
    const { maxPayDaysOut } = LocalStorageService.readClientCapabilities();
    const months = new Map<string, CalendarDate[]>();
    for (let count = 0; count <= maxPayDaysOut; count += 1) {
      const day = addDays(this.firstDay, count);
      const month = day.slice(0, 7);
      months.set(month, [...(months.get(month) ?? []), day]);
    }
    return [...months.values()];
  }

  isDue = (day: CalendarDate) => day === this.days.dueDay;

  isLate = (day: CalendarDate) => this.days.dueDay !== null && day > this.days.dueDay;

  /** No day is offered after the one on which the payment is due. */
  get endsOnDueDay(): boolean {
    return Boolean(this.days.endsOnDueDay) && !this.isLate(this.firstDay);
  }

  canChoose = (day: CalendarDate) => !(this.endsOnDueDay && this.isLate(day));

  isScheduled = (day: CalendarDate) => this.days.scheduledDays.includes(day);

  choose(day: CalendarDate) {
    this.isTooLate = day < firstPaymentDay();
    this.chosen = this.isTooLate ? undefined : day;
  }

  /** The chosen day, or the first on offer; undefined when it has just become too late for it. */
  accept(): CalendarDate | undefined {
    this.choose(this.chosen && this.chosen >= this.firstDay ? this.chosen : this.firstDay);
    return this.chosen;
  }

  chooseAnother() {
    this.firstDay = firstPaymentDay();
    this.isTooLate = false;
  }
}
