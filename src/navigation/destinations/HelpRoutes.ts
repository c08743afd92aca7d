import type { FaqTopic, TopFaq } from '@/content/documents/FaqItem';
import { router } from '../Router';

export interface HelpTopicRouteArgs {
  topic: FaqTopic;
}

export interface FaqDetailArgs {
  faq: TopFaq;
}

const path = '/settings/faq-ask-help';

export const HelpRoutes = {
  pushHelp: () => router.push(path),
  /** What new cardholders see first. */
  pushIntroduction: () => router.push('/onboarding'),
  pushFaqDetail: (args: FaqDetailArgs) => router.push(`${path}/faqs-detail`, args),
  pushHelpTopicDetail: (args: HelpTopicRouteArgs) => router.push(`${path}/faqs-help-topic-detail`, args),
};
