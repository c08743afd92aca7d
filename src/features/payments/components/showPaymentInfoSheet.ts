import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { pageTexts, spokenImage } from '@/content/pageTexts';

const texts = pageTexts('billpayLandingPage', {
  saveOnInterestInfoCloseIcon: spokenImage('save-on-interest-info-close-icon', 'Close the dialog'),
});

/** Explains the words of a payment page. */
export const showPaymentInfoSheet = (title: string, html: string) =>
  showAlertCard({
    type: 'bottomSheet',
    title,
    message: html,
    closeAnswer: 'close',
    closeLabel: texts.saveOnInterestInfoCloseIcon,
    closeTestID: 'dialogCloseBtnKey',
  });
