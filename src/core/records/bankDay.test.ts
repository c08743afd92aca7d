import { inEveryTimeZone } from '../util/dates/inEveryTimeZone';
import { bankDay } from './bankDay';
import { record } from './record';

const Entry = record('Entry', { day: bankDay() });

inEveryTimeZone(() => {
  it.each([
    ['2024-05-01', '2024-05-01'],
    ['2024-05-01T00:00:00', '2024-05-01'],
    ['2024-05-01T00:00:00.000Z', '2024-05-01'],
    ['2024-05-01T00:00:00-05:00', '2024-05-01'],
    ['2024-05-01T23:30:00', '2024-05-01'],
    ['2024-05-01T03:30:00Z', '2024-04-30'],
    ['2024-05-01T03:30:00+0000', '2024-04-30'],
    ['2024-05-01T23:30:00-07:00', '2024-05-02'],
    [20240501, '2024-05-01'],
    [Date.UTC(2024, 4, 1), '2024-05-01'],
    [Date.UTC(2024, 4, 1, 3, 30), '2024-04-30'],
    [1e300, null],
    ['some day', null],
  ])('keeps a day as the bank writes it, and takes New York’s for a moment: %s', (written, day) => {
    expect(Entry.decode({ day: written }).day).toBe(day);
  });
});
