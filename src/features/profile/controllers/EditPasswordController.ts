import { refuseWithoutNetwork } from '@/components/dialogs/refuseWithoutNetwork';
import { showErrorDialogWithHaptics } from '@/components/dialogs/showAppErrorDialog';
import { withLogOutNotice } from '@/components/dialogs/withLogOutNotice';
import { FormState } from '@/components/fields/FormState';
import { withLoader } from '@/components/loader/withLoader';
import { alertTexts } from '@/content/tables/alertTexts';
import { commonTexts } from '@/content/tables/commonTexts';
import { passwordStrength } from '@/content/validation/FieldValidator';
import { postUserActivityLog } from '@/core/account/postUserActivityLog';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { SharedData } from '@/core/models/SharedData';
import { ApiFailure } from '@/core/network/ApiFailure';
import { outcomeOf } from '@/core/network/outcomeOf';
import { sameValue } from '@/core/records/json';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { waitBriefly } from '@/core/session/unlessLoggedOut';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { signOut } from '@/navigation/signOut';
import { changePassword, RefusedPasswordFailure, WrongPasswordFailure } from '../data/changePassword';
import { ProfileInfo } from '../data/profileInfo';
import { nameSavedTexts } from '../texts/editNameTexts';
import { editPasswordTexts as texts } from '../texts/editPasswordTexts';
import { finishCredentialChange } from './finishCredentialChange';
import { ProfileController } from './ProfileController';
import { trackProfileChange } from './profileChanges';

/** Whoever does not know the password so often may have found the phone open. */
const allowedTries = 3;

export class EditPasswordController {
  readonly form = new FormState({ currentPassword: '', newPassword: '', newPasswordAgain: '' });
  /** Since when the present password holds. */
  private formerDate?: CalendarDate;
  /** What was sent last, if no answer came: it may have been done. */
  private unanswered?: { currentPassword: string; newPassword: string };

  private get account(): SharedData {
    return controllerOf(SharedDataRepository).value ?? SharedData.empty;
  }

  async submit() {
    const { currentPassword, newPassword } = this.form.values;
    const isFine = this.form.accept({
      currentPassword: currentPassword ? undefined : texts.currentPasswordError,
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
    controllerOf(ProfileController).update({ passwordUpdatedDate: EasternTime.today() });
    void this.logChange();
    await finishCredentialChange('password', nameSavedTexts.success, texts.saved);
  }

  /** Nobody waits for it, so it can ask for the user name that the page does without. */
  private async logChange() {
    const { email, phones } = this.account;
    const profile = await controllerOf(ProfileController).profileInfo.get();
    const { username } = profile.getOrElse(() => ProfileInfo.empty);
    await postUserActivityLog('PASSWORDCHANGE', username, { email, phoneNumber: phones[0]?.number ?? '' });
  }

  private findNewPasswordError(): string | undefined {
    const { newPassword } = this.form.values;
    if (!newPassword) return texts.newPasswordError;
    if (passwordStrength(newPassword) !== 'strong') return commonTexts.registrationPasswordError;
    return this.hasName(newPassword) ? texts.nameError : undefined;
  }

  private findRepetitionError(): string | undefined {
    const { newPassword, newPasswordAgain } = this.form.values;
    if (newPassword && passwordStrength(newPassword) !== 'strong') return texts.invalidError;
    if (!newPasswordAgain) return texts.newPasswordAgainError;
    if (this.hasName(newPasswordAgain)) return texts.nameError;
    return newPassword && newPassword !== newPasswordAgain ? texts.mismatchError : undefined;
  }

  private hasName(password: string): boolean {
    const { firstName, lastName } = this.account;
    return [firstName, lastName].some(name => name && password.toLowerCase().includes(name.toLowerCase()));
  }

  /** Undefined for what has been told, and when there were too many tries. */
  private async change() {
    if (await refuseWithoutNetwork()) return undefined;
    const { currentPassword, newPassword } = this.form.values;
    const answer = await withLoader(() => this.send(currentPassword, newPassword));
    if (answer.isRight()) return answer;
    if (answer.value instanceof WrongPasswordFailure) {
      // It was right, perhaps, until a try whose answer got lost.
      const isGuess = currentPassword !== this.unanswered?.currentPassword;
      const tries = LocalStorageService.wrongPasswordCount + (isGuess ? 1 : 0);
      LocalStorageService.setWrongPasswordCount(tries);
      if (tries >= allowedTries) await withLogOutNotice('wrongPassword', signOut);
      else this.form.accept({ currentPassword: answer.value.message });
      return undefined;
    }
    if (!(answer.value instanceof RefusedPasswordFailure)) return answer;
    this.form.accept({ newPassword: answer.value.message });
    return undefined;
  }

  private async send(currentPassword: string, newPassword: string): Promise<Either<ApiFailure, true>> {
    const { profileInfo } = controllerOf(ProfileController);
    // By the day it has now the app can tell a change whose answer gets lost. No change waits for long for that.
    await waitBriefly(profileInfo.get());
    this.formerDate ??= profileInfo.value?.passwordUpdatedDate ?? undefined;
    const isRetry = sameValue(this.unanswered, { currentPassword, newPassword });
    // After an unclear try with another password a new day may be that one's doing.
    const canTell = isRetry || !profileInfo.unclear.hadAny;
    const isChanged = ({ passwordUpdatedDate }: ProfileInfo) => {
      // A second change on one day does not show.
      if (!canTell || !this.formerDate || this.formerDate === EasternTime.today()) return undefined;
      return passwordUpdatedDate !== null && passwordUpdatedDate > this.formerDate;
    };
    // The bank may have done by now what it has not answered.
    if (isRetry && (await profileInfo.load()).fold(() => false, isChanged)) return right(true);

    const answer = await changePassword(currentPassword, newPassword);
    const outcome = await outcomeOf(answer, profileInfo, isChanged);
    if (!outcome.isRight()) return left(outcome.value);
    if (outcome.value === 'done') return right(true);
    this.unanswered = { currentPassword, newPassword };
    return left(new ApiFailure(texts.outcomeUnknown));
  }
}
