import { cta, pageTexts, text } from '@/content/pageTexts';

export const settingsMenuTexts = pageTexts('accountSettingMainPage', {
  editProfile: text('account-setting-edit-profile', 'Edit your profile', 'Edit your profile'),
  alerts: text('account-setting-alerts', 'Alerts', 'Continue to review alerts'),
  secureMessages: cta('account-setting-smc-cta', 'Secure Message Center', 'Continue to Secure message center page'),
  help: cta('account-setting-help', 'FAQs', 'FAQs'),
  logOut: cta('account-setting-logout', 'Sign out', 'Sign out'),
});
