import type { SubCapabilityId } from '../SubCapabilityId';

/** Any of them may hold a legal text. */
const legalPages = ['brandSpecificPoliciesAndTermsContent', 'brandSpecificPoliciesAndTermsDetails'] as const;

/** What people agree to in the open account, and the content pages with the words that they read for it. */
export const agreements = {
  paymentTerms: ['billpayTermsConditionsDialog', ...legalPages],
  payment: ['billpaySourceAndDateScreen'],
  autoPay: ['secureHomePage', 'setupAutomaticPaymentsMainPage'],
  dueDay: ['paymentDueDatePage', 'billpayPaymentInfoPage'],
  balanceTransfer: ['btOfferPage', 'balanceTransferEnterInformation'],
  redemption: ['redeemYourRewardDollersPage', 'rewardDirectDepositPage', ...legalPages],
  electronicDocuments: ['secureHomePage', 'paperlessnotEnrolledPage', 'paperlessEnrolledPage'],
  paymentProtection: ['accountVantel', 'accountVantelTypes'],
  textAlerts: ['secureHomePage', 'cardAlertsLanding', 'cardAlertsUpdate', 'editYourPhoneNumberPage'],
} satisfies Record<string, readonly SubCapabilityId[]>;
export type Agreement = keyof typeof agreements;
