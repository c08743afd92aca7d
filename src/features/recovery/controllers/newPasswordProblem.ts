import { commonTexts } from '@/content/tables/commonTexts';
import { passwordStrength } from '@/content/validation/FieldValidator';
import { noUserNameOnPasswordRule } from '@/content/validation/ValidationRule';
import { savedPasswordTexts } from '../texts/newPasswordTexts';

/** What to say of a new password; undefined when it can be taken. */
export function newPasswordProblem(password: string, username: string): string | undefined {
  if (password === '') return savedPasswordTexts.enterValidPasswordError;
  const isFine = passwordStrength(password) === 'strong' && noUserNameOnPasswordRule(username).validate(password);
  return isFine ? undefined : commonTexts.registrationPasswordError;
}
