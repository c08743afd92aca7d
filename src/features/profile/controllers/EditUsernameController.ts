import { when } from 'mobx';
import { PerformanceMonitor } from '@/analytics/PerformanceMonitor';
import { FormState } from '@/components/fields/FormState';
import { newUsernameItems } from '@/content/validation/considerations';
import { ApiFailure } from '@/core/network/ApiFailure';
import { isRefused, outcomeOf } from '@/core/network/outcomeOf';
import { type Either, left, right } from '@/core/result/Either';
import { controllerOf } from '@/core/scopes/useController';
import { session } from '@/core/session/Session';
import { SecureStorageService } from '@/core/storage/SecureStorageService';
import { LoginController } from '@/features/sign-in/controllers/LoginController';
import { changeUsername, checkUsername } from '../data/changeUsername';
import type { ProfileInfo } from '../data/profileInfo';
import { editUsernameTexts as texts } from '../texts/editUsernameTexts';
import { finishCredentialChange } from './finishCredentialChange';
import { ProfileController } from './ProfileController';
import { sendProfileChange, trackProfileChange } from './profileChanges';

export class EditUsernameController {
  /** Nothing until somebody types: an emptied field is wrong at once, an untouched one is not. */
  readonly form = new FormState<{ username?: string }>({});
  private readonly formerUsername = controllerOf(ProfileController).profileInfo.value?.username;

  get considerations() {
    const [length, characters] = newUsernameItems(this.form.values.username ?? '');
    return [
      { ...length, text: texts.lengthConsideration },
      { ...characters, text: texts.charactersConsideration },
    ];
  }

  get error() {
    const { username } = this.form.values;
    const hasWrongCharacters = username !== undefined && !/^[a-z\d_]+$/i.test(username);
    return this.form.errors.username ?? (hasWrongCharacters ? texts.typingError : undefined);
  }

  async submit() {
    const { username = '' } = this.form.values;
    const isFine = this.considerations.every(({ state }) => state === 'valid');
    if (!this.form.accept({ username: isFine ? undefined : texts.invalidError })) return;
    const send = async () => {
      const answer = await PerformanceMonitor.timeAction('Edit Username', () => this.change(username));
      if (answer.isRight()) await rememberInstead(username);
      return answer;
    };
    if (!(await sendProfileChange(this.form, 'Edit Username', send))) return;

    trackProfileChange('Edit Username');
    controllerOf(ProfileController).update({ username: username.toLowerCase() });
    await finishCredentialChange('username', texts.savedTitle, texts.saved);
  }

  private async change(username: string): Promise<Either<ApiFailure, unknown>> {
    const { profileInfo } = controllerOf(ProfileController);
    const wanted = username.toLowerCase();
    const isTheirs = (profile: ProfileInfo) => profile.username === wanted;

    const free = await checkUsername(username);
    if (!free.isRight()) {
      // They may have it themselves, by a try whose answer got lost. The one that they had before is not news.
      const canBeNews = this.formerUsername ? this.formerUsername !== wanted : profileInfo.unclear.hadAny;
      const canBeTheirs = isRefused(free.value) && canBeNews;
      return canBeTheirs && (await profileInfo.load()).fold(() => false, isTheirs) ? right(true) : free;
    }
    const answer = await changeUsername(username);
    const outcome = await outcomeOf(answer, profileInfo, isTheirs);
    if (!outcome.isRight() || outcome.value === 'done') return outcome;
    const remember = () => void rememberInstead(username);
    when(() => profileInfo.value?.username === wanted, remember, { signal: session.scope.signal });
    return left(new ApiFailure(texts.outcomeUnknown));
  }
}

/** Where the phone remembers a user name, sign-in must not offer one that the bank no longer knows. */
async function rememberInstead(username: string) {
  if (!(await SecureStorageService.hasUserId())) return;
  await SecureStorageService.saveUserId(username);
  await controllerOf(LoginController).refreshForBrand();
}
