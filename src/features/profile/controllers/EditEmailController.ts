import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { refuseDuringCardUpgrade } from '@/components/dialogs/refuseDuringCardUpgrade';
import { FormState } from '@/components/fields/FormState';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import type { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { ProfileRoutes } from '@/navigation/destinations/ProfileRoutes';
import { changeEmail, isEmailAddress } from '../data/emailAddress';
import { editEmailTexts as texts } from '../texts/editEmailTexts';
import { closeUnchanged, sendContactChange } from './profileChanges';

export class EditEmailController {
  readonly form = new FormState({ email: '', emailAgain: '' });
  /** What was sent last: the bank may have taken it although no answer came. */
  private sent?: string;
  /** The next page is on its way. */
  private isDone = false;

  async submit(fromCardAlerts: boolean) {
    const email = this.form.values.email.trim();
    const emailAgain = this.form.values.emailAgain.trim();
    const isMismatch = email && emailAgain && email !== emailAgain;
    const isFine = this.form.accept({
      email: isEmailAddress(email) ? undefined : texts.emailError,
      emailAgain: emailAgain ? (isMismatch ? texts.mismatchError : undefined) : texts.emailAgainError,
    });
    if (this.isDone || !isFine) return;
    if (email !== this.sent && (await closeUnchanged(this.form, account => account.email === email))) return;
    if (refuseDuringCardUpgrade()) return;

    this.sent = email;
    AdobeAnalyticsServices.adobeTrackAction('Edit Email', 'Edit Email', { loggedIn: true });
    const isShown = (account: SharedData) => account.email.toLowerCase() === email.toLowerCase();
    if (!(await sendContactChange(this.form, 'Edit Email', () => changeEmail(email), isShown))) return;
    this.isDone = true;
    controllerOf(SharedDataRepository).update({ email });
    void ProfileRoutes.replaceWithEmailConfirmation({ isSent: true, fromCardAlerts });
  }
}
