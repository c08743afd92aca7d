import { pageTexts, spokenText, text } from '@/content/pageTexts';

export const identificationTexts = pageTexts('loginPage', {
  identificationDropDownItem: spokenText('identification-drop-down-item', '{{semanticsValue}}'),
});

export const cardSelectorTexts = pageTexts('cardLockUnlockPage', {
  lockUnlockSelectCardTitle: text('lock-unlock-select-card-title', 'Select card'),
  lockUnlockCardDropdownCaretDownText: spokenText(
    'lock-unlock-card-dropdown-caret-down-text',
    'Select to choose a card',
  ),
  lockUnlockCardDropdownCaretUpText: spokenText(
    'lock-unlock-card-dropdown-caret-up-text',
    'Select to close the dropdown of cardholders and cards',
  ),
});
