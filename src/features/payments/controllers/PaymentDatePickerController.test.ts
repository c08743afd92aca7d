import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { PaymentDatePickerController } from './PaymentDatePickerController';

const open = (selected: CalendarDate, more = {}) =>
  new PaymentDatePickerController({ selected, dueDay: '2027-03-30', scheduledDays: [], ...more });

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-03-30T20:00:00Z') }));
afterEach(() => jest.useRealTimers());

it('offers thirty days from today, by month', () => {
  const { months } = open('2027-03-30');
  expect(months.map(days => [days[0], days.at(-1)])).toEqual([
    ['2027-03-30', '2027-03-31'],
    ['2027-04-01', '2027-04-29'],
  ]);
});

it('keeps what was chosen before, and takes the first day in the place of one that is over', () => {
  expect(open('2027-04-05').accept()).toBe('2027-04-05');
  expect(open('2027-03-29').accept()).toBe('2027-03-30');
});

it('gives no day that has become too late while the calendar was open', () => {
  const picker = open('2027-03-30');
  jest.setSystemTime(new Date('2027-03-30T21:30:00Z'));

  expect([picker.accept(), picker.isTooLate]).toEqual([undefined, true]);

  picker.chooseAnother();
  expect([picker.isTooLate, picker.months[0][0], picker.accept()]).toEqual([false, '2027-03-31', '2027-03-31']);
});

it('ends on the due day for what saves interest, until it is too late for that day', () => {
  const picker = open('2027-03-30', { endsOnDueDay: true });
  const canChoose = (day: CalendarDate) => picker.canChoose(day);
  expect([canChoose('2027-03-30'), canChoose('2027-03-31')]).toEqual([true, false]);

  jest.setSystemTime(new Date('2027-03-30T21:30:00Z'));
  picker.choose('2027-03-30');
  picker.chooseAnother();

  expect([canChoose('2027-03-31'), picker.isLate('2027-03-31')]).toEqual([true, true]);
});
