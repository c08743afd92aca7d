import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { passwordStrength } from '@/content/validation/FieldValidator';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import type { SharedData } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { signOut } from '@/navigation/signOut';
import { changePassword, RefusedPasswordFailure, WrongPasswordFailure } from '../data/changePassword';
import type { ProfileInfo } from '../data/profileInfo';
import { nameSavedTexts } from '../texts/editNameTexts';
import { editPasswordTexts as texts } from '../texts/editPasswordTexts';
import { finishCredentialChange } from './finishCredentialChange';
import { ProfileController } from './ProfileController';
import { trackProfileChange } from './profileChanges';

/** Whoever does not know the password so often may have found the phone open. */
const allowedTries = 3;

export class EditPasswordController {
  readonly form = new FormState({ currentPassword: '', newPassword: '', newPasswordAgain: '' });

  constructor(
    private readonly account: SharedData,
    private readonly profile: ProfileInfo,
  ) {}

  async submit() {
    const { currentPassword, newPassword } = this.form.values;
    const isFine = this.form.accept({
      currentPassword: currentPassword ? '' : texts.currentPasswordError,
      newPassword: this.findNewPasswordError(),
      newPasswordAgain: this.findRepetitionError(),
    });
    if (!isFine) return;
    if (currentPassword === newPassword) {
      showErrorDialogWithHaptics(texts.samePasswordError, alertTexts.loginPageAlertDialogTitle);
      return;
    }
    if (!(await this.form.submit(() => this.change(), alertTexts.loginPageAlertDialogTitle))) return;

    LocalStorageService.setWrongPasswordCount(0);
    trackProfileChange('Edit Password');
    const { email, phones } = this.account;
    void postUserActivityLog('PASSWORDCHANGE', this.profile.username, { email, phoneNumber: phones[0]?.number ?? '' });
    controllerOf(ProfileController).update({ passwordUpdatedDate: EasternTime.today() });
    await finishCredentialChange('password', nameSavedTexts.success, texts.saved);
  }

  private findNewPasswordError(): string {
    const { newPassword } = this.form.values;
    if (!newPassword) return texts.newPasswordError;
    if (passwordStrength(newPassword) !== 'strong') return commonTexts.registrationPasswordError;
    return this.hasName(newPassword) ? texts.nameError : '';
  }

  private findRepetitionError(): string {
    const { newPassword, newPasswordAgain } = this.form.values;
    if (newPassword && passwordStrength(newPassword) !== 'strong') return texts.invalidError;
    if (!newPasswordAgain) return texts.newPasswordAgainError;
    if (this.hasName(newPasswordAgain)) return texts.nameError;
    return newPassword && newPassword !== newPasswordAgain ? texts.mismatchError : '';
  }

  private hasName(password: string): boolean {
    const { firstName, lastName } = this.account;
    return [firstName, lastName].some(name => name && password.toLowerCase().includes(name.toLowerCase()));
  }

  /** Undefined for what a field tells about, and when there were too many tries. */
  private async change() {
    const { currentPassword, newPassword } = this.form.values;
    const answer = await withLoader(() => changePassword(currentPassword, newPassword));
    if (answer.isRight()) return answer;
    if (answer.value instanceof WrongPasswordFailure) {
      const tries = LocalStorageService.wrongPasswordCount + 1;
      LocalStorageService.setWrongPasswordCount(tries);
      if (tries >= allowedTries) await withLogOutNotice('wrongPassword', signOut);
      else this.form.accept({ currentPassword: answer.value.message });
      return undefined;
    }
    if (!(answer.value instanceof RefusedPasswordFailure)) return answer;
    this.form.accept({ newPassword: answer.value.message });
    return undefined;
  }
}
