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

/** The topics that help links of other pages open, by their titles. */
export const TopicName = {
  TransactionsAndStatements: 'Transactions & Statements',
  AutomaticPayments: 'Automatic Payments',
  Rewards: 'Rewards',
  Payments: 'Payments',
  PromoPlans: 'Promotional Plans',
} as const;
export type TopicName = keyof typeof TopicName;

export const topicForFeature = (faq: FaqItem, feature: TopicName): FaqTopic | undefined =>
  faq.topicsContent.find(topic => topic.questionTitle === TopicName[feature]);
