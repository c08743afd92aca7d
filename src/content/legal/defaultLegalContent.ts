import { automaticPaymentAgreement } from './documents/automaticPaymentAgreement';
import { billPayAgreement } from './documents/billPayAgreement';
import { endUserAgreement } from './documents/endUserAgreement';
import { privacyPolicy } from './documents/privacyPolicy';
import { rewardsTerms } from './documents/rewardsTerms';

const legalDocument = (id: string, title: string, version: string, html: string | null) => ({
  id,
  title,
  version,
  body: { html },
});

// The ids are those of the content service, "califorina" included.
const sharedDocuments = [
  legalDocument('eula', 'End User Agreement', '1.0.3', endUserAgreement),
  legalDocument('bill-pay', 'Bill Pay Agreement', '1.0.1', billPayAgreement),
  legalDocument('financial-privacy', 'Financial Privacy Policy', '1.0.2', null),
  legalDocument('online-califorina', 'Privacy Policy', '1.0.3', privacyPolicy),
  legalDocument(
    'auto-pay-agreement-description1',
    'Automatic Payment Agreement',
    '1.0.1',
    automaticPaymentAgreement({ day: '{{date}}', endingIn: '{{endingIn}}' }),
  ),
];

const contentDocument = (subCapabilityId: string, content: typeof sharedDocuments) => ({
  data: { legalScreenByPath: { item: { subCapabilityId, content } } },
});

// Both have the form in which the content service sends legal texts. They are long: import them only where
// legal texts are shown, so that they are no part of what the app loads at its start.

export const defaultGlobalLegalContent = contentDocument('policy_and_terms_content', sharedDocuments);

export const defaultBrandLegalContent = contentDocument('brand_specific_policies_and_terms_details', [
  ...sharedDocuments,
  legalDocument('reward', 'Rewards Terms and Conditions', '1.0.1', rewardsTerms),
]);
