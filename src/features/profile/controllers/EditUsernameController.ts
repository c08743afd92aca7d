import { FormState } from '@/components/fields/FormState';
import { newUsernameItems } from '@/content/validation/considerations';
import { controllerOf } from '@/core/scopes/useController';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { changeUsername } from '../data/changeUsername';
import { editUsernameTexts as texts } from '../texts/editUsernameTexts';
import { finishCredentialChange } from './finishCredentialChange';
import { ProfileController } from './ProfileController';
import { sendProfileChange, trackProfileChange } from './profileChanges';

export class EditUsernameController {
  /** Nothing until somebody types: an emptied field is wrong at once, an untouched one is not. */
  readonly form = new FormState<{ username?: string }>({});

  get considerations() {
    return newUsernameItems(this.form.values.username ?? '');
  }

  get error() {
    const { username } = this.form.values;
    const hasWrongCharacters = username !== undefined && !/^[a-z\d_]+$/i.test(username);
    return this.form.errors.username ?? (hasWrongCharacters ? texts.typingError : '');
  }

  async submit() {
    const { username = '' } = this.form.values;
    const isFine = this.considerations.every(({ state }) => state === 'valid');
    if (!this.form.accept({ username: isFine ? '' : texts.invalidError })) return;
    const send = async () => {
      const answer = await changeUsername(username);
      if (answer.isRight()) await rememberInstead(username);
      return answer;
    };
    if (!(await sendProfileChange(this.form, 'Edit Username', send))) return;

    trackProfileChange('Edit Username');
    controllerOf(ProfileController).update({ username: username.toLowerCase() });
    await finishCredentialChange('username', texts.savedTitle, texts.saved);
  }
}

/** Where the phone remembers a user name, sign-in must not offer one that the bank no longer knows. */
async function rememberInstead(username: string) {
  if (!(await SecureStorageService.hasUserId())) return;
  await SecureStorageService.saveUserId(username);
  await controllerOf(LoginController).refreshForBrand();
}
