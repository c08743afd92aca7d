import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import type { HttpResponse } from '@/core/network/http';
import { hasItsDays, requiredBankDay } from '@/core/records/bankDay';
import { flag, listOf, type RecordOf, record, text } from '@/core/records/record';
import { compareDays } from '@/core/util/dates/compareDays';
import { formatDate } from '@/core/util/dates/formatDate';

/** What the bank has sent at the end of a month, or of a year. */
export const Statement = record('Statement', {
  tid: text(),
  statementDate: requiredBankDay(),
  /** The bank wants to hear it with the `tid`. */
  statementRunDate: requiredBankDay(),
  yearEndStatement: flag(),
});
export type Statement = RecordOf<typeof Statement>;

const StatementsAnswer = record('StatementsAnswer', { statements: listOf(Statement) });

function statementsOf(response: HttpResponse): readonly Statement[] {
  const { statements } = keptAnswerOrNothing(StatementsAnswer)(response);
  const readable = statements.filter(hasItsDays);
  if (statements.length > 0 && readable.length === 0) throw new TypeError('The statements have no days');
  return readable.sort((a, b) => compareDays(b.statementDate, a.statementDate));
}

const getStatements = () =>
  api.get('/account/statements', statementsOf, { headers: ApiUrlBuilder.buildAuthHeaderMap, timeoutMs: 60_000 });

/** The newest first. */
export class StatementsRepository extends Fetched<readonly Statement[]> {
  static readonly lifetime = 'session';

  constructor() {
    super(getStatements);
  }
}

/** Gives the PDF. */
export const downloadStatement = ({ tid, statementRunDate }: Statement) =>
  api.download('/account/statementcontent', {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    query: { tid, statementRunDate: statementRunDate.replaceAll('-', '') },
    // Where the signal is weak, a long statement comes slowly.
    timeoutMs: 300_000,
  });

/** A year's summary has the date of a statement in December. */
export const fileNameOf = ({ statementDate, yearEndStatement }: Statement) =>
  `statement_${formatDate(statementDate, 'MMMM_yyyy')}${yearEndStatement ? '_year_end' : ''}.pdf`;
