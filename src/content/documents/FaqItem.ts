import { listOf, optionalNested, type RecordOf, record, text } from '@/core/records/record';
import { htmlText, words } from './fields';

/** One of the questions at the top of the help page. */
export const TopFaq = record('TopFaq', {
  contentTitle: words(),
  /** What the question is about, in a word. */
  contentHeader: words(),
  contentBody: htmlText('contentBody'),
});
export type TopFaq = RecordOf<typeof TopFaq>;

export const FaqsContent = record('FaqsContent', {
  questionTitle: words(),
  questionList: listOf(TopFaq),
});
export type FaqsContent = RecordOf<typeof FaqsContent>;

export const FaqQuestion = record('FaqQuestion', {
  contentTitle: words(),
  contentBody: htmlText('contentBody'),
});
export type FaqQuestion = RecordOf<typeof FaqQuestion>;

export const FaqTopic = record('FaqTopic', {
  questionTitle: text(),
  topicId: text(),
  contentTitle: text(),
  questionList: listOf(FaqQuestion),
});
export type FaqTopic = RecordOf<typeof FaqTopic>;

/** The whole help content: the top questions and all others by topic. */
export const FaqItem = record('FaqItem', {
  subCapabilityId: text(),
  faqsContent: optionalNested(FaqsContent),
  title: words(),
  topicsContent: listOf(FaqTopic),
});
export type FaqItem = RecordOf<typeof FaqItem>;

/** The topics that links lead to, by their titles. */
export const TopicName = {
  Alerts: 'Alerts',
  AuthorizedBuyers: 'Authorized Buyers',
  AutomaticPayments: 'Automatic Payments',
  Payments: 'Payments',
  PromoPlans: 'Promotional Plans',
  ReplaceCard: 'Replace Card',
  Rewards: 'Rewards',
  TransactionsAndStatements: 'Transactions & Statements',
} as const;
