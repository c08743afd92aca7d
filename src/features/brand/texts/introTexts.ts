import { cta, image, pageTexts, spokenText, text } from '@/content/pageTexts';

const shared = {
  multiBrandIntroBackground: image(
    'multi-brand-intro-background',
    'assets/images/ui_images/background_multi_brand_info.png',
  ),
  multiBrandIntroTesselLogo: image('multi-brand-intro-tessel-logo', 'assets/images/icons/icon_coin_login.png'),
  multiBrandIntroTitle: text('multi-brand-intro-title', 'Hello'),
  multiBrandIntroDescription: text(
    'multi-brand-intro-description',
    'Manage all your Tessel Financial credit cards in one place',
  ),
  multiBrandNumberedIntro1: text('multi-brand-numbered-intro-1', 'Search for your credit card'),
  multiBrandNumberedIntro2: text('multi-brand-numbered-intro-2', 'Add your card to your Tessel Financial app'),
  multiBrandNumberedIntro3: text('multi-brand-numbered-intro-3', 'Log in to each account to start managing'),
  multiBrandIntroEclipseIcon: image(
    'multi-brand-intro-eclipse-icon',
    'assets/images/icons/multi_brand_info_eclipse.png',
  ),
};

/** For people who have not used the app before. */
export const newUserTexts = pageTexts('multibrandNewUserInstructionScreen', {
  ...shared,
  multiBrandIntroAddNowCta: cta('multi-brand-intro-add-now-cta', 'Add now', 'Add Card Instructions'),
});

/** For those who know it from the time when it served one card only. */
export const existingUserTexts = pageTexts('multibrandExistingUserInstructionScreen', {
  ...shared,
  multiBrandIntroContinueCta: cta('multi-brand-intro-continue-cta', 'Continue', 'Continue'),
  multiBrandIntroSkipCta: cta('multi-brand-intro-Skip-cta', 'Skip', 'Skip'),
  multiBrandIntroListItems: spokenText('multi-brand-intro-list-items', 'List of {{value}} Items'),
});
