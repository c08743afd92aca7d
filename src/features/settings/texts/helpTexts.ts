import { cta, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

export const helpTexts = pageTexts('accountSettingMainPage', {
  heading: cta('account-setting-help-text', 'FAQs'),
  listCount: spokenText('help-faq-topics-list-count', 'List of {{value}} items'),
  expandAll: text('help-faq-as-expand-all-text', 'Expand All'),
  collapseAll: text('help-faq-as-collapse-all-text', 'Collapse All'),
});

export const unfoldingTexts = pageTexts('billpayLandingPage', {
  collapsed: spokenImage('arrow-icon-collapsed', 'Collapsed'),
  expanded: spokenImage('arrow-icon-expanded', 'Expanded'),
});
