import { cta, image, pageTexts, spokenCta, spokenText, text } from '@/content/pageTexts';

export const settingsMenuTexts = pageTexts('accountSettingMainPage', {
  background: image('account-setting-background-image', 'assets/images/ui_images/bg_account_settings_level_1.png'),
  greeting: text('account-setting-greeting-text', 'Welcome, {{firstName}}'),

  editProfile: spokenText('account-setting-edit-profile', 'Edit your profile'),
  usernameAndPassword: cta(
    'account-setting-edit-username-password-cta',
    'Username & password',
    'Continue to edit your username and password',
  ),
  biometrics: text(
    'account-setting-biometric-2',
    'Biometric Authentication',
    'Continue to Biometric Authentication Page',
  ),

  accountSettings: text('account-settings-headers', 'Account settings'),
  paymentInfo: cta('account-setting-payment-info-text', 'Payment info', 'Continue to payment info page'),
  activateCard: cta('account-setting-activate-card', 'Activate card', 'Continue to activate your card'),
  cardLock: spokenCta('account-setting-lock-unlock-cta', 'Continue to review lock card settings'),
  replaceCard: cta('account-setting-replace-card', 'Replace card'),
  promotionalPlans: cta('account-settings-promotional-plans-cta', 'Promotional plans'),
  creditLimitIncrease: text(
    'account-settings-credit-limit-increase',
    'Credit limit increase',
    'Continue to Credit Limit Increase page',
  ),
  balanceTransfer: text('account-settings-transfer-a-balance', 'Balance Transfer'),
  spokenBalanceTransfer: spokenCta('account-settings-transfer-a-balance_cta', 'Continue to Transfer a Balance page'),
  authorizedBuyers: cta('account-setting-authbuyers-cta', 'Authorized buyers', 'Select to add Authorized buyers'),
  privacyPreferences: text('privacy-preferences-title', 'Privacy preferences', 'Privacy preferences'),

  communications: cta('account-setting-smc-communication', 'Communications'),
  secureMessages: cta('account-setting-smc-cta', 'Secure Message Center', 'Continue to Secure message center page'),

  helpAndFeedback: text('help-feedback-headers', 'Help & feedback'),
  help: cta('account-setting-help', 'FAQs', 'FAQs'),
  feedback: cta('account-setting-feedback', 'Give feedback', 'Give feedback'),

  policiesAndTerms: cta('account-setting-policy-and-terms', 'Privacy Policies & Terms', 'Review policies and terms'),
  signOut: cta('account-setting-logout', 'Sign out', 'Sign out'),
  alert: text('account-setting-alert-dialog', 'Alert'),
});

// These rows are called as the pages behind them.

export const profileTitle = pageTexts('editYourProfileMainPage', {
  title: text('profile-edit-text', 'Edit your profile'),
});

export const alertsTitle = pageTexts('cardAlertsLanding', {
  title: text('card-alerts-title', 'Alerts', 'Continue to review alerts'),
});

export const cardDesignTitle = pageTexts('cardDesign', { title: text('card-design-title', 'Card design') });

export const paperlessTitle = pageTexts('paperlessEnrolledPage', {
  title: text('enrolled-title', 'Paperless', 'Continue to paperless page'),
});
