import { html, pageTexts, text } from '@/content/pageTexts';

export const registrationTexts = pageTexts('registrationPage', {
  registrationEecaAuthenticationSystemErrorTitle: text(
    'registration-eeca-authentication-system-error-title',
    'Oops, there’s a technical issue',
  ),
  registrationEecaAuthenticationSystemErrorMessage: html(
    'registration-eeca-authentication-system-error-message',
    '<p>We can\'t complete your registration. Please try again later. To make a payment, please go to&nbsp;<a href="https://%baseUrl%/ac/%clientName%/public/payment">our website</a>.</p>',
  ),
});
