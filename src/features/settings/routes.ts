import type { Route } from '@/navigation/Route';
import { FaqDetailPage } from './screens/FaqDetailPage';
import { HelpPage } from './screens/HelpPage';
import { HelpTopicDetailPage } from './screens/HelpTopicDetailPage';
import { PoliciesAndTermsPage } from './screens/PoliciesAndTermsPage';
import { PolicyDetailPage } from './screens/PolicyDetailPage';
import { SettingsMenuPage } from './screens/SettingsMenuPage';
import { TermsAndConditionsPage } from './screens/TermsAndConditionsPage';
import { TermsDetailsPage } from './screens/TermsDetailsPage';

const help = '/settings/faq-ask-help';

/** A help topic opens above the page that links to it, so that the way back leads there. */
const topicPaths = [
  '/settings/topic-detail',
  `${help}/faqs-help-topic-detail`,
  '/settings/alerts/account/update/learn-more-alerts',
  '/settings/manage-automatic-payment/payment-topic-details',
  '/payment/manage-automatic-payment/payment-topic-details',
  '/payment/payment-info/payment-topic-details',
  '/home/transaction-and-statement/payment-topic-details',
];

export const settingsRoutes: Route[] = [
  { path: '/settings', page: () => SettingsMenuPage },
  { path: help, page: () => HelpPage, name: 'FAQ Details' },
  { path: `${help}/faqs-detail`, page: () => FaqDetailPage, needsExtra: true },
  ...topicPaths.map(path => ({ path, page: () => HelpTopicDetailPage, needsExtra: true })),
  { path: '/settings/policy-detail', page: () => PolicyDetailPage, needsExtra: true },
  { path: '/settings/privacy-policies-terms', page: () => PoliciesAndTermsPage, name: 'Privacy Policies & Terms' },
  {
    path: '/settings/privacy-policies-terms/policy-detail',
    page: () => PolicyDetailPage,
    name: 'Policy Details',
    needsExtra: true,
  },
  { path: `${help}/faqs-help-topic-detail/privacy-policies-terms`, page: () => PoliciesAndTermsPage },
  { path: '/terms-and-conditions', page: () => TermsAndConditionsPage },
  { path: '/terms-and-conditions/terms-and-conditions-details', page: () => TermsDetailsPage, needsExtra: true },
];
