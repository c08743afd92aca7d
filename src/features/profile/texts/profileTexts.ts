import { html, image, pageTexts, text } from '@/content/pageTexts';

/** The page that leads to all others of the profile. */
export const profileTexts = pageTexts('editYourProfileMainPage', {
  title: text('profile-edit-text', 'Edit your profile'),
  name: text('profile-edit-name-text', 'Name', 'Name'),
  address: text('profile-address-text', 'Address', 'Address'),
  email: text('profile-email-text', 'Email', 'Email'),
  phone: text('profile-phone-text', 'Phone Number', 'Phone number'),
  income: text('profile-income-text', 'Income', 'Income'),
  incomeMask: image('edit-profile-main-income-mask', 'assets/images/ui_images/image_mask.png'),
  incomeInformation: text(
    'profile-income-information-text',
    'Keeping your income information up-to-date could help you become eligible for a future credit limit increase.',
  ),
  background: image('edit-profile-main-background', 'assets/images/ui_images/bg_account_settings_level_3.png'),
});

/** Why somebody cannot change their name here. */
export const blockedNameTexts = pageTexts('editYourProfileMainPage', {
  title: text('edit-profile-name-not-allowed-error-title', "You can't update your last name."),
  titleDerogatory: text('edit-profile-name-not-allowed-derogatery', 'Something went wrong.'),
  description: html(
    'edit-profile-name-not-allowed-error-desc',
    '<p>Protecting your privacy is important to us. {{errorMsg}}, please contact Customer Care at {{clientCsPhone}} (TDD/TTY: {{bankPhoneTddTty}}) to make additional changes to your personal information.</p>',
  ),
  derogatory: text('edit-profile-name-derogatory-error', "Because there's a problem with your account"),
  recentChange: text('edit-profile-name-recent-change-error', 'Because changes were recently made to your account'),
});
