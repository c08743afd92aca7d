import { html, image, pageTexts, spokenImage, text } from '@/content/pageTexts';
import { formatDate } from '@/core/util/dates/formatDate';
import type { Statement } from '../data/statements';

export const statementsTexts = pageTexts('transactionAndStatementMainPage', {
  statementPeriod: text('statements-page-statement-period-title', 'Statement period'),
  reviewOptions: text('statements-page-statement-review-option-title', 'Statement review options'),
  reviewOptionsDescription: html(
    'statements-page-statement-review-option-desc',
    '<p>You can ask for a free statement in large print or braille, or have yours read to you by phone. Call Customer Care at&nbsp;{{clientCsPhone}}<br>(TDD/TTY:&nbsp;{{bankPhoneTddTty}}).</p>',
  ),
  noStatements: text('empty-statement-text', "You don't have any statements to display."),
  reviewStatement: spokenImage('transaction-and-statement--main-statement-icon', 'Review {{year}} Statements'),
});

export const statementViewerTexts = pageTexts('statementViewerScreen', {
  background: image('statement-viewer-background-image', 'assets/images/ui_images/bg_transactions_statements.png'),
  download: spokenImage('statement-viewer-download-icon', 'Select to download your statement'),
});

/** "May 01, 2024", or "2024 Year-End summary". */
export const labelOf = ({ statementDate, yearEndStatement }: Statement) =>
  yearEndStatement
    ? `${formatDate(statementDate, 'yyyy')} Year-End summary`
    : formatDate(statementDate, 'MMMM dd, yyyy');
