import { billingCyclesOf, type Entry, sumOf } from '../accountBook';
import { type Cardholder, streetOf } from '../cardholders';
import { amount, box, drawPdf, text } from '../drawPdf';
import { addDays, easternDay } from '../easternDay';
import { refuse, type SandboxCopy } from '../SandboxCopy';

/** All statements, and each one as a PDF. */
export function addStatements(bank: SandboxCopy) {
  bank.api.get('/account/statements', (c, cardholder) =>
    c.json({ statements: statementsOf(cardholder).map(it => described(it, cardholder)) }),
  );
  bank.api.get('/account/statementcontent', (c, cardholder) => {
    const { tid, statementRunDate } = c.req.query();
    const statement = statementsOf(cardholder).find(candidate => described(candidate, cardholder).tid === tid);
    if (!statement) return refuse(c, 400, `${cardholder.userName} has no statement ${tid}`);
    const runDate = addDays(statement.day, 1).replaceAll('-', '');
    if (runDate !== statementRunDate)
      return refuse(c, 400, `This statement ran on ${runDate}, not ${statementRunDate}`);
    return c.body(drawStatement(cardholder, statement), 200, { 'content-type': 'application/pdf' });
  });
}

interface Statement {
  day: string;
  yearEndStatement: boolean;
  entries: Entry[];
  balanceInCents: number;
  minimumPaymentInCents?: number;
}

function statementsOf(cardholder: Cardholder): Statement[] {
  const cycles = billingCyclesOf(cardholder);
  const posted = cycles.flatMap(({ entries }) => entries);
  const yearOf = ({ postingDay }: Entry) => postingDay.slice(0, 4);
  const years = new Set(posted.map(yearOf).filter(year => year < easternDay(0).slice(0, 4)));
  return [
    ...cycles.slice(1).map(cycle => ({ ...cycle, day: cycle.statementDate, yearEndStatement: false })),
    ...Array.from(years, year => ({
      day: `${year}-12-31`,
      yearEndStatement: true,
      entries: posted.filter(entry => yearOf(entry) === year),
      balanceInCents: sumOf(posted.filter(entry => yearOf(entry) <= year)),
    })),
  ];
}

const described = ({ day, yearEndStatement }: Statement, { userName }: Cardholder) => ({
  hasContent: true,
  id: `${day}${yearEndStatement ? '-Y' : ''}`,
  // The bank sends days as midnight in UTC.
  statementDate: `${day}T00:00:00.000Z`,
  statementRunDate: addDays(day, 1),
  tid: btoa(`${userName}/${day}/${yearEndStatement}`),
  yearEndStatement,
});

const categories: Record<Entry['category'], string> = {
  PYMT: 'Payments',
  CREDIT: 'Credits',
  PRCH: 'Purchases',
  TRANSFER: 'Balance transfers',
  FEE: 'Fees',
};
const navy = '#13294B';

function drawStatement(cardholder: Cardholder, statement: Statement) {
  const { yearEndStatement, entries, balanceInCents, minimumPaymentInCents } = statement;
  const { firstName, lastName, address, cardEndingIn } = cardholder;
  const day = new Date(statement.day);
  const written = (options: Intl.DateTimeFormatOptions) =>
    day.toLocaleDateString('en-US', { timeZone: 'UTC', ...options });
  const title = yearEndStatement
    ? `${day.getUTCFullYear()} year-end summary`
    : written({ month: 'long', year: 'numeric' });
  const rows: [string, number][] = [
    ['Previous balance', balanceInCents - sumOf(entries)],
    ...sumsBy(entries, ({ category }) => categories[category]),
    ['New balance', balanceInCents],
  ];
  if (minimumPaymentInCents !== undefined) rows.push(['Minimum payment due', minimumPaymentInCents]);
  const purchases = entries.filter(({ category }) => category === 'PRCH');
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
      text(48, 152, streetOf(address), { size: 14 }),
      text(48, 172, `${address.city}, ${address.state} ${address.zip}`, { size: 14 }),
      text(350, 130, `Account ending in ${cardEndingIn}`, { size: 16, isBold: true }),
      text(350, 152, `Closed on ${written({ dateStyle: 'long' })}`, { size: 14 }),
      text(48, 240, 'Summary', { size: 22, isBold: true, color: navy }),
      ...table(284, rows),
      text(48, 720, 'APR on purchases: 29.99%', { size: 14 }),
      text(48, 740, 'Payments by mail: Dravo Capital Bank, PO Box 100114, Columbus, OH 43218', { size: 14 }),
    ],
    [
      ...head(2),
      text(48, 140, 'Purchases', { size: 22, isBold: true, color: navy }),
      ...table(
        184,
        sumsBy(purchases, ({ place }) => place),
      ),
    ],
  ]);
}

function sumsBy(entries: Entry[], nameOf: (entry: Entry) => string): [string, number][] {
  const names = new Set(entries.map(nameOf));
  return Array.from(names, name => [name, sumOf(entries.filter(entry => nameOf(entry) === name))]);
}
