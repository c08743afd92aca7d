import type { Route } from '@/navigation/Route';
import { SettingsMenuPage } from './screens/SettingsMenuPage';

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
  { path: help, title: 'Help', name: 'FAQ Details' },
  { path: `${help}/faqs-detail`, title: 'FAQ Details', needsExtra: true },
  ...topicPaths.map(path => ({ path, title: 'Topic Details', needsExtra: true })),
  { path: '/settings/policy-detail', title: 'Policy Details', needsExtra: true },
  { path: '/settings/privacy-policies-terms', title: 'Privacy Policies & Terms', name: 'Privacy Policies & Terms' },
  {
    path: '/settings/privacy-policies-terms/policy-detail',
    title: 'Policy Details',
    name: 'Policy Details',
    needsExtra: true,
  },
  { path: `${help}/faqs-help-topic-detail/privacy-policies-terms`, title: 'Privacy Policies & Terms' },
  { path: '/terms-and-conditions', title: 'Privacy Policies & Terms' },
  { path: '/terms-and-conditions/terms-and-conditions-details', title: 'Policy Details', needsExtra: true },
];
