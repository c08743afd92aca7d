/*
 * Supplies the wording and logo for the part about digital wallets. The logo and what is said for
 * it have separate ids, so one can change without the other, but a new logo still needs a spoken
 * text that fits it.
 */
import { image, pageTexts, spokenImage, text } from '@/content/pageTexts';

export const digitalWalletTexts = pageTexts('mobileWalletPage', {
  compatibleWallets: text(
    'mobile-wallet-compatible-wallet-title',
    'Compatible digital wallets',
    'Select for more information about digital wallets',
  ),
  logo: image('mobile-wallet-apple-logo', 'assets/images/icons/apple_logo.png'),
  spokenLogo: spokenImage('mobile-wallet-apple-primary-logo', 'Learn more about adding your card to this wallet'),
  question: text('mobile-wallet-question', 'Why use a digital wallet?'),
  answer: text(
    'mobile-wallet-tooltip-desc',
    'Using a digital wallet is secure and easy to use. Your credit card information is never shared when you make purchases.\n \n \n',
  ),
});
