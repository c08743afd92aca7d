/** The feature areas of the content service: the first segment of a page's address there. */
export const CapabilityId = {
  authentication: 'authentication',
  accountSetting: 'accountSetting',
  secureHome: 'secureHome',
  transactionAndStatement: 'transaction_and_statement',
  mobileWallet: 'mobileWallet',
  rewards: 'rewards',
  payments: 'payments',
  policiesAndTerms: 'policies_and_terms',
  commonAssets: 'commonAssets',
  appOnboarding: 'onboarding',
  alertsDialogs: 'alerts_dialogs',
  creditLimitIncrease: 'credit_limit_increase',
  secureMessageCenter: 'secure_message_center',
  authBuyers: 'auth_buyers',
  cardLockUnlock: 'card_lock_unlock',
  autoPay: 'auto_pay',
  paperless: 'paperless',
  cardSelector: 'card_selector',
  balanceTransfer: 'balance_transfer',
  sentiqIAM: 'sentiq_identityaccessmanagement',
} as const;
export type CapabilityId = keyof typeof CapabilityId;
