import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { fillText } from '@/content/placeholders/fillValues';
import { alertTexts } from '@/content/tables/alertTexts';
import { isRefused } from '@/core/network/outcomeOf';
import { controllerOf } from '@/core/scopes/useController';
import { confirmPhone, sendPhoneCode } from '../data/confirmations';
import { nameSavedTexts } from '../texts/editNameTexts';
import { editPhoneTexts, confirmPhoneTexts as texts } from '../texts/editPhoneTexts';
import { finishConfirmation, trackProfileChange } from './profileChanges';

export class PhoneConfirmationController {
  readonly form = new FormState({ code: '' });

  async sendCode() {
    if (!(await this.form.send(sendPhoneCode, alertTexts.loginPageAlertDialogTitle))) return;
    controllerOf(AlertBannerManager).addAlert({ alertTitle: texts.sentTitle, content: texts.sent });
  }

  async confirm(fromCardAlerts: boolean) {
    const isConfirmed = await this.form.submit(() => this.checkCode(), alertTexts.loginPageAlertDialogTitle);
    if (!isConfirmed) return;
    trackProfileChange('Edit Phone');
    finishConfirmation('Text', fromCardAlerts);
    controllerOf(AlertBannerManager).addAlert({
      alertTitle: nameSavedTexts.success,
      content: fillText(editPhoneTexts.saved, { phoneType: 'mobile' }),
    });
  }

  /** Undefined for a wrong code, about which the field tells. */
  private async checkCode() {
    const answer = await withLoader(() => confirmPhone(this.form.values.code));
    if (answer.isRight() || !isRefused(answer.value)) return answer;
    this.form.accept({ code: editPhoneTexts.wrongCodeError });
    return undefined;
  }
}
