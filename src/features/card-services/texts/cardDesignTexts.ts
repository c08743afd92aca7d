/*
 * Supplies the wording and the picture that lead a cardholder to the card selector website, in two
 * groups because the picture's id belongs to another page name.
 */
import { cta, html, image, pageTexts, text } from '@/content/pageTexts';

/**
 * The first step quotes the label of the button, "Continue", so the two must change together. The
 * last sentence contains {{clientCardName}}, which has to be filled in before the steps are shown.
 */
export const cardDesignTexts = pageTexts('cardDesign', {
  title: text('card-design-title', 'Card design'),
  howTo: text('card-design-personalize-text', 'How to personalize your card'),
  steps: html(
    'card-design-desc',
    '<ol><li>Select “Continue” to go to our card selector website.</li><li>Accept the terms and conditions.</li><li>Choose a card picture from the gallery.</li><li>Enter your cardholder details and choose to replace your current card.</li><li>Register and create an account.</li></ol><p>&nbsp;</p><p>You can still use your current {{clientCardName}} until your new card arrives.</p>',
  ),
  next: cta('card-design-continue-button', 'Continue', 'Continue to personalize'),
});

export const cardDesignPictures = pageTexts('secureHomePage', {
  card: image('secure-home-card-animation-image', 'assets/images/ui_images/card-animation.png'),
});
