import { FieldValidator } from './FieldValidator';
import {
  noUserNameOnPasswordRule,
  uniquePasswordRule,
  unlistedPasswordRules,
  type ValidationRule,
} from './ValidationRule';

/** "initial" until something was typed. */
export type ConsiderationStates = 'initial' | 'valid' | 'notValid';

/** One line of what a field wants. A line without a state belongs to them, but can be neither met nor missed. */
export interface ConsiderationItem {
  text: string;
  state?: ConsiderationStates;
}

export const considerationItems = (rules: readonly ValidationRule[], value: string): ConsiderationItem[] =>
  rules.map(rule => {
    if (rule === uniquePasswordRule) return { text: rule.name };
    if (value === '') return { text: rule.name, state: 'initial' };
    return { text: rule.name, state: rule.validate(value) ? 'valid' : 'notValid' };
  });

export const newUsernameItems = (userName: string) =>
  considerationItems(FieldValidator.rulesFor('registrationUsername'), userName);

/** Give the user name where the password must not contain it. */
export const newPasswordItems = (password: string, userName?: string) =>
  considerationItems(
    [
      ...FieldValidator.rulesFor('registrationPassword'),
      ...unlistedPasswordRules.filter(rule => !rule.validate(password)),
      ...(userName === undefined ? [] : [noUserNameOnPasswordRule(userName)]),
      uniquePasswordRule,
    ],
    password,
  );
