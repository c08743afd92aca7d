import { makeAutoObservable, runInAction } from 'mobx';
import { AlertBannerManager, SecureAlert } from '@/components/alerts/AlertBannerManager';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { clientVariables } from '@/content/clientVariables';
import { brandLegalDocumentHtml } from '@/content/legalTexts';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { fillHtml, fillText } from '@/content/placeholders/fillValues';
import { emailAgreement } from '@/core/account/emailAgreement';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { printPdf } from '@/platform/printPdf';
import { acceptPaymentTerms } from '../data/paymentTerms';
import { agreementAlertTexts, paymentTermsEmailTexts, paymentTermsTexts } from '../texts/paymentTermsTexts';

/** The terms of paying bills online, and what becomes of them: accepted, sent by e-mail, printed. */
export class PaymentTermsController {
  readonly form = new FormState({ isAccepted: false });
  emailFailure = '';
  /** Says that the e-mail is on its way. The dialog shows it, and the page when the dialog has gone. */
  notice?: SecureAlert = undefined;

  constructor() {
    makeAutoObservable(this, { form: false }, { autoBind: true });
  }

  get agreementHtml(): string {
    const { bankName, clientSeoKeywords } = clientVariables();
    const names = { BankName: bankName ?? '', CreditCardName: clientSeoKeywords ?? '' };
    return ContentPlaceholders.fill(fillHtml(brandLegalDocumentHtml('bill-pay'), names));
  }

  setAccepted(isAccepted: boolean) {
    this.form.change({ isAccepted });
    this.emailFailure = '';
  }

  /** Undefined while the box is not ticked. */
  async accept(): Promise<'accepted' | 'failed' | undefined> {
    const { isAccepted } = this.form.values;
    const isFine = this.form.accept({
      isAccepted: isAccepted ? undefined : paymentTermsTexts.billPayTermsDialogCheckBoxErrorText,
    });
    if (!isFine) return undefined;
    const answer = await withLoader(acceptPaymentTerms);
    if (!answer.isRight()) return 'failed';
    controllerOf(SharedDataRepository).updateSettings({ isBPATermsAgreed: true });
    return 'accepted';
  }

  async email() {
    this.emailFailure = '';
    const answer = await withLoader(() => emailAgreement('billPay'));
    runInAction(() => {
      if (answer.isRight()) this.notice = emailNotice();
      else this.emailFailure = ContentPlaceholders.fill(answer.value.message);
    });
  }

  print() {
    return printPdf(fillText(paymentTermsTexts.billpayAgreementTitleDesc, { content: this.agreementHtml }));
  }

  closeNotice() {
    this.notice = undefined;
  }

  /** To be called when the dialog has gone. */
  moveNoticeToPage() {
    if (this.notice) controllerOf(AlertBannerManager).addAlert(this.notice);
  }
}

const emailNotice = (): SecureAlert => ({
  ...SecureAlert.empty,
  alertType: 'infoAlert',
  alertId: 'bill-pay-terms-condition',
  alertTitle: agreementAlertTexts.billPayAgreementAlertTitle,
  content: fillHtml(paymentTermsEmailTexts.emailSentSuccessMessageText, {
    email: controllerOf(SharedDataRepository).value?.email ?? '',
    text: 'bill pay agreement',
  }),
});
