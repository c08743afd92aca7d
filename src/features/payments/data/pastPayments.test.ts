import { ofLastYear, PastPayment } from './pastPayments';

afterEach(() => jest.useRealTimers());

it.each([
  // Late in the evening of March 31 in New York.
  ['2027-04-01T03:30:00Z', ['2027-03-31', '2026-03-31', null], ['2026-03-30']],
  ['2028-02-29T17:00:00Z', ['2027-03-01', null], ['2027-02-28']],
] as const)('on %s lists %s and no longer %s', (now, kept, gone) => {
  jest.useFakeTimers({ now: new Date(now) });
  const payments = [null, ...gone, ...kept.slice(0, -1).reverse()].map(paymentDate =>
    PastPayment.decode({ paymentDate }),
  );

  expect(ofLastYear(payments).map(({ paymentDate }) => paymentDate)).toEqual(kept);
});
