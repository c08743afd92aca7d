import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { showAlertCard } from '@/components/dialogs/showAlertCard';
import { FormState } from '@/components/fields/FormState';
import { fillHtml } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { controllerOf } from '@/core/scopes/useController';
import { insertZeroWidthSpaces } from '@/core/util/formatting/contacts';
import { escapeHtml } from '@/core/util/formatting/html';
import { isEmailConfirmed, sendEmailLink } from '../data/confirmations';
import { emailSavedTexts, confirmEmailTexts as texts } from '../texts/editEmailTexts';
import { confirmPhoneTexts } from '../texts/editPhoneTexts';
import { finishConfirmation, trackProfileChange } from './profileChanges';

export class EmailConfirmationController {
  /** Nothing is typed; it sends once for however many taps, and tells failures. */
  readonly form = new FormState({});
  private readonly email: string;

  constructor(email: string) {
    this.email = insertZeroWidthSpaces(email.toLowerCase());
  }

  get instruction() {
    return fillHtml(texts.followLink, { 'email address': this.email });
  }

  async sendLink(): Promise<boolean> {
    const isSent = await this.form.send(sendEmailLink, alertTexts.loginPageAlertDialogTitle);
    if (isSent) trackProfileChange('Edit Email');
    return !!isSent;
  }

  async sendLinkAgain() {
    if (!(await this.sendLink())) return;
    controllerOf(AlertBannerManager).addAlert({
      alertTitle: confirmPhoneTexts.sentTitle,
      content: `Email sent: <b>${escapeHtml(this.email)}</b>`,
    });
  }

  async confirm(fromCardAlerts: boolean) {
    const isConfirmed = await this.form.send(isEmailConfirmed, alertTexts.loginPageAlertDialogTitle);
    if (isConfirmed === undefined) return;
    if (!isConfirmed) return this.showNotConfirmed();
    finishConfirmation('Email', fromCardAlerts);
    controllerOf(AlertBannerManager).addAlert({
      alertTitle: emailSavedTexts.title,
      content: emailSavedTexts.paperless,
    });
  }

  private async showNotConfirmed() {
    const close = 'close';
    await showAlertCard({
      type: 'bottomSheet',
      title: texts.notConfirmedTitle,
      message: this.instruction,
      buttons: [{ answer: close, label: texts.closeNotConfirmed }],
      closeAnswer: close,
    });
  }
}
