import { cta, image, pageTexts, spokenImage, spokenText, text } from '@/content/pageTexts';

export const selectionTexts = pageTexts('multibrandEnhancedCardSearchScreen', {
  multiBrandCardSelectBackgroundScreen: image(
    'multi-brand-card-select-background-screen',
    'assets/images/ui_images/bg_selection_screen.png',
  ),
  enhancedSearchCoinIcon: image('enhanced-search-coin-icon', 'assets/images/icons/icon_coin_login.png'),
  welcomeScreenHelloText: text('welcome-screen-hello-text', 'Hello'),
  selectOneOrMoreCardsText: text('select-one-or-more-cards-text', 'Select one or more \\napp-supported cards.'),
  selectedCardText: text('selected-card-text', 'Your selected cards'),
  multiBrandSelectedItemsLength: spokenText('multi-brand-selected-items-length', 'List of {{value}} selected card'),
  multiBrandSelectedCardClearIcon: spokenImage('multi-brand-selected-card-clear-icon', 'Remove {{value}}'),
  letsFindYourCard: text('lets-find-your-card', "Let's find your cards"),
  searchHintText: text('search-hint-text', 'Search'),
  searchBrandsAccessibility: spokenText('search-brands-accessibility', 'Search Brands {{value}}'),
  multiBrandSearchItemsLength: spokenText('multi-brand-search-items-length', '{{value}} search result found'),
  multiBrandCardSelectCheckImg: image(
    'multi-brand-card-select-check-img',
    'assets/images/ui_images/img_card_selection_check.png',
  ),
  brandSelectedAccessibility: spokenText(
    'brand-selected-accessibility',
    '{{value}} is Selected double tap to deselect',
  ),
  brandDeselectedAccessibility: spokenText('brand-deselected-accessibility', '{{value}} double tap to select'),
  saveCardCta: cta('save-card-cta', 'Save', 'Select Save to continue'),
  pleaseMakeSelectionText: text('please-make-selection-text', 'Please make a selection'),
  mustSelectCardText: text('must-select-card-text', 'You must choose one or more credit card accounts to continue.'),
});

export const searchTexts = pageTexts('multiCardSearchDialog', {
  searchCardDialogHeader: text('search-card-dialog-header', 'Select your card'),
  searchCardDialogCloseIcon: spokenImage('search-card-dialog-close-icon', 'Close card selector dialog'),
  searchCardDialogAddedCta: cta('search-card-dialog-added-cta', 'Added', 'Remove {{value}}'),
  searchCardDialogAddCardCta: cta('search-card-dialog-add-card-cta', 'Add card', 'Add card {{value}}'),
  noResultFoundText: text('no-result-found-text', '0 results found'),
  loadMoreCta: cta('load-more-cta', 'Load More'),
});

export const cardPickerTexts = pageTexts('multiCardDialog', {
  selectedCardDialogHeader: text('selected-card-dialog-header', 'Select your card'),
  selectedCardDialogAddedCta: cta('selected-card-dialog-added-cta', 'Added'),
  selectedCardDialogAddCardCta: cta('selected-card-dialog-add-card-cta', 'Add card'),
});

/** The editors keep it with another page. */
export const websiteCloseTexts = pageTexts('editYourIncome', {
  close: spokenImage('reward-dialog-close-icon', 'Close'),
});

export const websiteTexts = pageTexts('unSuppportedCards', {
  cardNotAvailableHeaderText: text(
    'card-not-avaialble-header-text',
    "We're taking you to the website.",
    "We're taking you to the website",
  ),
  creditCardNotAvailableDesc: text(
    'credit-card-not-available-desc',
    'This credit card account is not available on our app yet, but we are working on it.',
  ),
  continueToWebsiteCta: cta('continue-to-website-cta', 'Continue on website'),
  navigateToWebsiteIcon: image('navigate-to-website-icon', 'assets/images/ui_images/img_navigate.png'),
});
