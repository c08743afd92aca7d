import type { Cardholder } from '../cardholders';
import { amount, box, drawPdf, text } from '../drawPdf';
import { addDays, easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';
import { statementDays } from '../statementDays';

/** The statements of the last three years, and each one as a PDF. */
export function addStatements(bank: SandboxCopy) {
  bank.api.get('/account/statements', (c, cardholder) => c.json({ statements: statementsOf(cardholder) }));
  bank.api.get('/account/statementcontent', (c, cardholder) => {
    const { tid, statementRunDate } = c.req.query();
    const statement = statementsOf(cardholder).find(candidate => candidate.tid === tid);
    if (!statement) return refuse(c, 400, `${cardholder.userName} has no statement ${tid}`);
    const runDate = statement.statementRunDate.replaceAll('-', '');
    if (runDate !== statementRunDate)
      return refuse(c, 400, `This statement ran on ${runDate}, not ${statementRunDate}`);
    return c.body(drawStatement(cardholder, statement), 200, { 'content-type': 'application/pdf' });
  });
}

type Statement = ReturnType<typeof statement>;

function statementsOf({ userName, settings }: Cardholder): Statement[] {
  if (settings.accountTooNew) return [];
  const months = statementDays(36);
  const firstYear = Number(months[0].slice(0, 4)) - 2;
  const yearEnds = [0, 1, 2].map(years => `${firstYear + years}-12-31`).filter(day => day < easternDay(0));
  return [
    ...months.filter(day => day >= `${firstYear}`).map(day => statement(userName, day, false)),
    ...yearEnds.map(day => statement(userName, day, true)),
  ];
}

const statement = (userName: string, day: string, yearEndStatement: boolean) => ({
  hasContent: true,
  id: `${day}${yearEndStatement ? '-Y' : ''}`,
  // The bank sends days as midnight in UTC.
  statementDate: `${day}T00:00:00.000Z`,
  statementRunDate: addDays(day, 1),
  tid: btoa(`${userName}/${day}/${yearEndStatement}`),
  yearEndStatement,
});

const shops = ['Northside Grocery', 'Harbor Home', 'Blue Heron Coffee', 'Peak Outdoor Supply', 'Luna Pharmacy'];
const navy = '#13294B';

function drawStatement(cardholder: Cardholder, { statementDate, yearEndStatement }: Statement) {
  const { firstName, lastName, address, cardEndingIn } = cardholder;
  const day = new Date(statementDate);
  const written = (options: Intl.DateTimeFormatOptions) =>
    day.toLocaleDateString('en-US', { timeZone: 'UTC', ...options });
  const title = yearEndStatement
    ? `${day.getUTCFullYear()} year-end summary`
    : written({ month: 'long', year: 'numeric' });
  const purchases = shops.map((shop, index) => ({
    shop,
    cents: 1875 + (((day.getUTCMonth() + 3) * (index + 2) * 977) % 24000),
  }));
  const total = purchases.reduce((sum, { cents }) => sum + cents, 0);
  const before = 45_210;
  const rows: [string, number][] = [
    ['Previous balance', before],
    ['Payments', -before],
    ['Purchases', total],
    ['New balance', total],
    ['Minimum payment due', 3500],
  ];
  const head = (page: number) => [
    box(0, 0, 612, 84, navy),
    text(48, 52, title, { size: 26, isBold: true, color: '#FFFFFF' }),
    text(480, 52, `Page ${page} of 2`, { size: 13, color: '#FFFFFF' }),
  ];
  const table = (top: number, lines: [string, number][]) =>
    lines.flatMap(([label, cents], index) => [
      text(48, top + 40 * index, label, { size: 16 }),
      amount(564, top + 40 * index, cents, { size: 16, isBold: true }),
      box(48, top + 14 + 40 * index, 516, 1, '#DCDFE0'),
    ]);
  return drawPdf([
    [
      ...head(1),
      text(48, 130, `${firstName} ${lastName}`, { size: 16, isBold: true }),
      text(48, 152, address.addressLine1, { size: 14 }),
      text(48, 172, `${address.city}, ${address.state} ${address.zip}`, { size: 14 }),
      text(350, 130, `Account ending in ${cardEndingIn}`, { size: 16, isBold: true }),
      text(350, 152, `Closed on ${written({ dateStyle: 'long' })}`, { size: 14 }),
      text(48, 240, 'Summary', { size: 22, isBold: true, color: navy }),
      ...table(284, rows),
    ],
    [
      ...head(2),
      text(48, 140, 'Purchases', { size: 22, isBold: true, color: navy }),
      ...table(
        184,
        purchases.map(({ shop, cents }) => [shop, cents]),
      ),
    ],
  ]);
}
