import { codes, cta, pageTexts, text } from '@/content/pageTexts';

export const editAddressTexts = pageTexts('editYourProfileAddressPage', {
  title: text('profile-address-title-text', 'Edit your Address'),
  description: text('profile-address-bottom-text', 'Make changes to your address.'),
  country: text('profile-address-country-text', 'Country', 'Select to update your country'),
  countries: codes('country-dropdown-list', [
    { value: 'US', label: 'United States' },
    { value: 'CA', label: 'Canada' },
    { value: 'MX', label: 'Mexico' },
  ]),
  addressLine1: text('profile-address1-text', 'Address Line 1', 'Select to update the first line of your address'),
  addressLine2: text('profile-address2-text', 'Address Line 2', 'Select to update the second line of your address'),
  addressError: text('profile-address-error-text', 'Please enter your street address'),
  cityError: text(
    'profile-city-error-text',
    'Please enter the name of your city without numbers or special characters',
  ),
  submit: cta('profile-address-submit-cta', 'Submit', 'Submit your profile changes'),
  cancel: cta('profile-address-cancel-cta', 'Cancel', 'Cancel and return to Edit your profile page'),
  saved: text('profile-address-saved-text', 'We saved your address changes'),
});
