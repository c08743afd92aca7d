import { image, pageTexts, spokenText, text } from '@/content/pageTexts';

export const policyTexts = pageTexts('brandSpecificPoliciesAndTermsContent', {
  heading: text('policy-and-terms-heading', 'Privacy Policies & Terms'),
  financialPrivacy: text(
    'policy-and-terms-financial-heading',
    'Financial Privacy Policy',
    'Review the Financial Privacy Policy',
  ),
  financialPrivacyUrl: text('terms-and-condition-account-setting-financial-privacy-url', ''),
  onlinePrivacy: text('policy-and-terms-online-heading-1', 'Privacy Policy', 'Review the Online Privacy Policy'),
  endUserAgreement: text(
    'policy-and-terms-eula-heading-1',
    'End User Agreement',
    'Review the End User License Agreement',
  ),
  cardAgreement: text('credit-card-agreement', 'Credit Card Agreement'),
  spokenCardAgreement: spokenText('policy-and-terms-credit-card-agreement', 'Review the Credit Card Agreement Policy'),
  cardAgreementUrl: text('terms-and-condition-account-setting-credit-card-agreement-url', ''),
  rewardsTerms: text(
    'policy-and-terms-rewards-heading-1',
    'Rewards Terms and Conditions',
    'Review Rewards Terms and Conditions',
  ),
  doNotSell: text('as-do-not-sell-or-share-info-text', 'Do Not Sell or Share My Information', 'Continue to learn more'),
  doNotSellUrl: text('as-do-not-sell-or-share-info-url', ''),
});

/** The policies for those who have not signed in. */
export const publicPolicyTexts = pageTexts('loginPoliciesAndTerms', {
  heading: text('policies-and-terms-title-text', 'Privacy Policies & Terms'),
  financialPrivacy: text(
    'financial-privacy-policy-text',
    'Financial Privacy Policy',
    'Review the Financial Privacy Policy',
  ),
  financialPrivacyUrl: text('terms-and-condition-financial-privacy-url', ''),
  onlinePrivacy: text('privacy-policy-text', 'Privacy Policy', 'Review the Online Privacy Policy'),
  endUserAgreement: text('end-user-agreement-text', 'End User Agreement', 'Review the End User License Agreement'),
  doNotSell: text('do-not-sell-or-share-info-text', 'Do Not Sell or Share My Information', 'Continue to learn more'),
  doNotSellUrl: text('do-not-sell-or-share-info-url', ''),
});

export const termsImages = pageTexts('billpayTermsConditionsDialog', {
  list: image('billpay-terms-and-conditions-page-background', 'assets/images/ui_images/eula_background.png'),
  details: image('billpay-terms-and-conditions-details-page-background', 'assets/images/ui_images/eula_background.png'),
});
