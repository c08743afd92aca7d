import { showTermsSheet } from '@/components/consent/showTermsSheet';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { emailEeca } from '@/features/enrolments/controllers/emailEeca';
import { eecaTexts } from '@/features/enrolments/texts/eecaTexts';
import { printPdf } from '@/platform/printPdf';
import { alertTermsTexts } from '../texts/alertTermsTexts';

/** What holds for alerts. */
export function showCardAlertsTermsDialog() {
  const agreement = ContentPlaceholders.fill(eecaTexts.agreement);
  return showTermsSheet({
    title: alertTermsTexts.title,
    html: agreement,
    name: 'Card Alerts Terms and Conditions',
    closesOutside: true,
    email: emailEeca,
    print: () => printPdf(agreement),
  });
}
