import { CapabilityId, isGlobalPage, SubCapabilityId } from '../SubCapabilityId';

/** Where the content server keeps each page. It has no content for the pages that are missing here. */
const pagesByCapability: Record<CapabilityId, SubCapabilityId[]> = {
  policiesAndTerms: [
    'policiesAndTermsContent',
    'loginPoliciesAndTerms',
    'brandSpecificPoliciesAndTermsContent',
    'brandSpecificPoliciesAndTermsDetails',
  ],
  cardSelector: [
    'multiCardDialog',
    'multiCardSearchDialog',
    'multibrandExistingUserInstructionScreen',
    'multibrandNewUserInstructionScreen',
    'unSuppportedCards',
    'multibrandEnhancedCardSearchScreen',
  ],
  appOnboarding: ['appOnbordingPage'],
  authentication: [
    'loginPage',
    'forgotPage',
    'findMyAccountPage',
    'createNewPasswordPage',
    'verifyIDPage',
    'requestIDPage',
    'registrationPage',
    'foundYouPage',
    'paperlessRegistration',
    'cardActivationPage',
    'cardScanTitle',
    'cardScanInfo',
  ],
  alertsDialogs: ['commonDialogsAndErrors', 'brandSpecficBiometricDialog', 'brandSpecificCommonDialogsAndErrors'],
  commonAssets: ['commonIcons', 'accountVantelTypes', 'brandSpecficCommonIcons'],
  sentiqIAM: ['identityaccessmanagementActivation', 'identityaccessmanagementWaiting', 'sentiqResendSMSManagement'],
  accountSetting: [
    'accountSettingMainPage',
    'biometricDetailsPage',
    'confirmYourPhoneNumberPage',
    'confirmYourEmailPage',
    'editYourProfileMainPage',
    'editYourProfileNamePage',
    'editYourProfileAddressPage',
    'editYourNameConfirmationPage',
    'editYourPhoneNumberPage',
    'editYourIncome',
    'editYourProfileEmailPage',
    'editUsernamePasswordMainPage',
    'editUsernamePage',
    'editPasswordPage',
    'helpFaqs',
    'cardActivationAccountSettingsPage',
    'cardAlertsLanding',
    'cardAlertsHistory',
    'cardAlertsManage',
    'cardAlertsUpdate',
    'cardDesign',
    'accountVantel',
    'replaceCard',
  ],
  secureHome: ['secureHomePage', 'promoPlans'],
  transactionAndStatement: [
    'transactionAndStatementMainPage',
    'transactionFilterPage',
    'transactionDetailPage',
    'statementViewerScreen',
  ],
  mobileWallet: ['mobileWalletPage'],
  rewards: [
    'rewardsLandingPage',
    'rewardsAddPaymentSourcePage',
    'rewardProgramDetailPage',
    'redeemYourRewardDollersPage',
    'rewardDirectDepositPage',
    'recentRewardActivityPage',
    'rewardDetailPage',
    'rewardsSuccessDialog',
    'secondaryRewardsBenefits',
    'primaryRewardsBenefits',
    'rewardCertificates',
  ],
  payments: [
    'billpayLandingPage',
    'billpaySourceAndDateScreen',
    'billpayTermsConditionsDialog',
    'billpayPaymentInfoPage',
    'billpayAddPaymentSourceDialog',
    'billpayPaymentActivityPage',
    'billpayPaymentActivityDetailsPage',
    'datePickerScreen',
    'schedulePaymentUpdateDialog',
    'billpayConfirmationPage',
    'billpayConfirmationLearnMoreDialog1',
    'billpayConfirmationLearnMoreDialog2',
    'paymentDueDatePage',
  ],
  creditLimitIncrease: [
    'creditLimitIncreasePending',
    'creditLimitIncreaseContextualDashboard',
    'creditLimitIncreaseInfo',
    'creditLimitIncreaseAccountSetting',
  ],
  autoPay: [
    'automaticPaymentSetPaymentPreferences',
    'setupAutomaticPaymentsMainPage',
    'manageAutomaticPayments',
    'autoPayConfirmationPage',
  ],
  secureMessageCenter: [
    'secureMessageCenterLandingPage',
    'secureMessageCenterCompose',
    'secureMessageCenterMessageDetailPage',
  ],
  authBuyers: ['authBuyersMainPage', 'authBuyersFAQPage', 'authBuyerConfirmation'],
  cardLockUnlock: ['cardLockUnlockPage', 'lockedStateSuccessAlert'],
  paperless: [
    'paperlessEnrolledPage',
    'paperlessnotEnrolledPage',
    'paperlessnotEnrolledHomeTile',
    'paperlessUnEnrollNag',
  ],
  balanceTransfer: ['balanceTransferHome', 'btOfferPage', 'noBtOfferPage', 'balanceTransferEnterInformation'],
};

const capabilityOf = new Map(
  Object.entries(pagesByCapability).flatMap(([capability, pages]) =>
    pages.map(page => [page, capability as CapabilityId] as const),
  ),
);

/** The pages whose content is fetched at every start. */
export const globalPages = [...capabilityOf.keys()].filter(isGlobalPage);

/** The pages whose content is fetched after every sign-in. */
export const brandPages = [...capabilityOf.keys()].filter(page => !isGlobalPage(page));

export const isRewardsPage = (page: SubCapabilityId) => capabilityOf.get(page) === 'rewards';

/** The server's folder for a page. The licence agreement belongs to no feature area and has one of its own. */
export function folderOf(page: SubCapabilityId): string {
  const capability = capabilityOf.get(page);
  return capability ? CapabilityId[capability] : SubCapabilityId[page];
}
