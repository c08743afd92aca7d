import { formatDate } from '@/core/util/dates/formatDate';
import { inEveryTimeZone } from '@/core/util/dates/inEveryTimeZone';
import { startSandbox } from '../../../../sandbox/startSandbox';
import { labelOf } from '../texts/statementsTexts';
import { downloadStatement, fileNameOf, Statement, StatementsRepository } from './statements';

const sandbox = startSandbox();

inEveryTimeZone(() => {
  it('names a statement by the day that the bank has written, and gets exactly that one', async () => {
    await sandbox.signIn();
    const statements = (await new StatementsRepository().get()).getOrElse(() => []);
    const statement = statements.find(({ yearEndStatement }) => !yearEndStatement) ?? Statement.empty;

    const file = (await downloadStatement(statement)).getOrElse(() => new Uint8Array());

    expect(new TextDecoder().decode(file)).toContain(`(${formatDate(statement.statementDate, 'MMMM yyyy')})`);
    expect(labelOf(Statement.decode({ statementDate: '2024-05-01T00:00:00.000Z' }))).toBe('May 01, 2024');
  });
});

it('keeps December’s statement and the summary of its year in two files', () => {
  const december = Statement.decode({ statementDate: '2024-12-31' });

  expect(fileNameOf(december)).toBe('statement_December_2024.pdf');
  expect(fileNameOf({ ...december, yearEndStatement: true })).toBe('statement_December_2024_year_end.pdf');
});

it('lists no statement that lacks its day, and none where the bank has none', async () => {
  await sandbox.signIn();
  const path = '/api/ac/v1/account/statements';
  const complete = { tid: '1', statementDate: '2027-01-20', statementRunDate: '2027-01-21' };
  await sandbox.answer({ path, body: { statements: [complete, { ...complete, statementRunDate: null }] }, times: 1 });
  const statements = new StatementsRepository();
  expect((await statements.load()).getOrElse(() => [])).toHaveLength(1);

  await sandbox.answer({ path, body: { statements: [{ tid: '1' }] }, times: 1 });
  expect((await statements.load()).isRight()).toBe(false);

  await sandbox.answer({ path, body: {} });
  expect((await statements.load()).value).toEqual([]);
});
