import { ApiUrlBuilder } from '@/core/network/ApiUrlBuilder';
import { keptAnswerOrNothing } from '@/core/network/answers';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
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

async function getStatements() {
  const answer = await api.get('/account/statements', keptAnswerOrNothing(StatementsAnswer), {
    headers: ApiUrlBuilder.buildAuthHeaderMap,
    timeoutMs: 60_000,
  });
  return answer.map(({ statements }) =>
    statements.filter(hasItsDays).sort((a, b) => compareDays(b.statementDate, a.statementDate)),
  );
}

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
