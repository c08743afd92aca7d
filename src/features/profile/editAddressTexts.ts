import { cta, pageTexts, spokenText } from '@/content/pageTexts';

export const editAddressTexts = pageTexts('editYourProfileAddressPage', {
  profileAddressSubmitCta: cta('profile-address-submit-cta', 'Submit', 'Submit your profile changes'),
  profileAddressCancelCta: cta('profile-address-cancel-cta', 'Cancel', 'Cancel and return to Edit your profile page'),
  profileZipErrorText: spokenText('profile-zip-error-text', 'Enter a valid zip code'),
});
