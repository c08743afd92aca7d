import { helpFaqs } from '@/content/helpFaqs';
import { settingsRoutes } from './routes';
import { HelpTopicDetailPage } from './screens/HelpTopicDetailPage';

const { faqsContent, topicsContent } = helpFaqs();
const topicPages = settingsRoutes.filter(({ page }) => page?.() === HelpTopicDetailPage);

/** By path: what the pages are shown with in tests. */
export const settingsExtras = {
  '/settings/faq-ask-help/faqs-detail': { faq: faqsContent?.questionList[0] },
  ...Object.fromEntries(topicPages.map(({ path }) => [path, { topic: topicsContent[0] }])),
  '/settings/policy-detail': { policyTextKey: 'eula' },
  '/settings/privacy-policies-terms/policy-detail': { policyTextKey: 'reward' },
  '/terms-and-conditions/terms-and-conditions-details': { title: 'Privacy Policy', html: '<p>We keep it private.</p>' },
};
