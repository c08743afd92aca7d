import { electronicCommunicationsAgreement } from '@/content/legal/documents/electronicCommunicationsAgreement';
import { html, pageTexts, spokenText, text } from '@/content/pageTexts';

export const alertTermsTexts = pageTexts('cardAlertsLanding', {
  title: text('card-alerts-terms-and-conditions-title', 'Terms of Service'),
  email: text('card-alerts-email-terms-text', 'Email terms'),
  print: text('card-alerts-print-terms-text', 'Print terms'),
});

export const communicationsAgreementTexts = pageTexts('secureHomePage', {
  agreement: html('eeca-paperless-terms-desc-text2', electronicCommunicationsAgreement),
  sentTitle: text('eeca-email-success-alert-title', 'E-Sign and Electronic Communications Agreement sent'),
  sent: html(
    'eeca-email-success-alert-desc',
    '<p>An email has been sent to <b>{{email}}</b> containing the agreement.</p>',
  ),
  closeSent: spokenText('eeca-email-success-alert-close-icon', 'Close the success message'),
});
