import { cta, html, image, pageTexts, text } from '@/content/pageTexts';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';

export const eulaTexts = pageTexts('eulaPage', {
  eulaBackground: image('eula-background', 'assets/images/ui_images/eula_background.png'),
  eulaCoinIcon: image('eula-coin-icon', 'assets/images/icons/icon_coin.png'),
  eulaHeader: text('eula-header', 'Hello there'),
  eulaHeaderSubText: text(
    'eula-header-sub-text',
    'By using this app, you agree to the terms detailed below. These terms can be revised at any time. Please review and agree to these terms, and you’ll be managing your account in no time.',
  ),
  eulaAgreeCta: cta(
    'eula-agree-cta',
    'I agree',
    "Select 'I Agree' to confirm you have read and agree to the End User License Agreement",
  ),
  eulaCarousel1Image: image('eula-carousel-1-image', 'assets/images/ui_images/image_security.png'),
  eulaCarousel1Title: text('eula-carousel-1-title', 'Security is our priority'),
  eulaCarousel1Content: text('eula-carousel-1-content', 'The app is a safe and convenient way to manage your account.'),
  eulaCarousel2Image: image('eula-carousel-2-image', 'assets/images/ui_images/image_privacy.png'),
  eulaCarousel2Title: text('eula-carousel-2-title', 'Privacy is everything'),
  eulaCarousel2Content: text('eula-carousel-2-content', 'Your privacy is important to us.'),
  eulaCarousel3Image: image('eula-carousel-3-image', 'assets/images/ui_images/image_safety.png'),
  eulaCarousel3Title: text('eula-carousel-3-title', 'Agree on safety'),
  eulaCarousel3Content: text('eula-carousel-3-content', 'Keeping your account safe is a top priority.'),
  eulaDoNotAgreeText: html(
    'eula-do-not-agree-text',
    `<p>If you do not agree to these terms, <a href="${EnvironmentEndpoints.accountCenterUrl}"><b>tap here</b></a> to manage your account on our website instead.</p>`,
  ),
});
