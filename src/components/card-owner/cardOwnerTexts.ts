import { pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

/** What all forms for the owner of a card say alike. */
export const cardOwnerTexts = pageTexts('findMyAccountPage', {
  fmaPageCreditcardText: spokenText('fma-page-creditcard-text', 'Enter your credit card account number'),
  zipCodeText: spokenText('zip-code-text', 'Enter your ZIP Code or Postal Code'),
  fupSsnDescription: spokenText(
    'fup-ssn-description',
    'Select the identification type you used to sign up your account.',
  ),
  fmaHelpIcon: spokenImage('fma-help-icon', 'Open additional information about identification types'),
  fmaSsnText: text('fma-ssn-text', 'Last 4 Digits of SSN'),
  fmaSinText: text('fma-sin-text', 'Last 4 Digits of SIN'),
  fmaAltIdText: text('fma-alt-id-text', 'Alternate Identification Number'),
});

export const cardScanTitleTexts = pageTexts('cardScanTitle', { cardScanTitle: text('card-scan-title', 'Add Card') });

export const cardScanInfoTexts = pageTexts('cardScanInfo', {
  cardScanInfo: text(
    'card-scan-info',
    'Position your credit card upright to scan it. The 15 digits on the back of your card should be facing the camera.',
  ),
});
