import { EmailAddressValidator } from '@/core/util/validation/EmailAddressValidator';
import { fillText } from '../placeholders/fillValues';
import { validationTexts } from './validationTexts';

/** One line of the list that says what a field wants. */
export interface ValidationRule {
  readonly name: string;
  validate(value: string): boolean;
  /** What a screen reader says about the value; null for rules that are not spoken. */
  statusText(value: string): string | null;
}

type TextName = keyof typeof validationTexts;

/** The name is asked for at each use, so that it follows the content. */
function rule(
  name: string | (() => string),
  validate: (value: string) => boolean,
  spoken?: { met: TextName; notMet: TextName },
): ValidationRule {
  return {
    get name() {
      return typeof name === 'string' ? name : name();
    },
    validate,
    statusText: value => (spoken ? validationTexts[validate(value) ? spoken.met : spoken.notMet] : null),
  };
}

export const minCharactersRule = (min: number) =>
  rule(`Must be at least ${min} characters`, value => value.length >= min, {
    met: 'passwordMinLengthPass',
    notMet: 'passwordMinLengthFail',
  });

export const maxCharactersRule = (max: number) =>
  rule(`Must have Max of ${max} characters`, value => value.length <= max);

export const minMaxCharactersRule = (min: number, max: number) =>
  rule(
    () => fillText(validationTexts.passwordValidationMustContainRange, { range: `${min}-${max}` }),
    value => value.length >= min && value.length <= max,
    { met: 'usernameMinMaxPass', notMet: 'usernameMinMaxFail' },
  );

// The bank does not count "/" and "\".
const specialCharacters = '-!$%^@#&*()+|~=`{}[]:"><?;\',._';

export const specialCharactersRule = rule(
  () => validationTexts.passwordValidationMustContainSpecialCharacters,
  value => [...value].some(character => specialCharacters.includes(character)),
  { met: 'passwordSpecialPass', notMet: 'passwordSpecialFail' },
);

export const upperAndLowerCaseRule = rule(
  () => validationTexts.passwordValidationMustContainLowerase,
  value => /[A-Z]/.test(value) && /[a-z]/.test(value),
  { met: 'passwordUpperLowerPass', notMet: 'passwordUpperLowerFail' },
);

export const singleDigitRule = rule(
  () => validationTexts.passwordValidationMustContainNumber,
  value => /[0-9]/.test(value),
  { met: 'passwordMinDigitPass', notMet: 'passwordMinDigitFail' },
);

export const noSpacesOrSpecialCharactersRule = rule(
  'No spaces or special characters',
  value => /^(?=.*[a-zA-Z])[a-zA-Z0-9_]*$/.test(value),
  { met: 'usernameSpecialPass', notMet: 'usernameSpecialFail' },
);

export const digitsOnlyRule = rule('only digits are allowed', value => /^[0-9]*$/.test(value));
export const alphaNumericRule = rule('Only alphanumeric only', value => /^[a-zA-Z0-9]*$/.test(value));
export const emailIdOnlyRule = rule('Must provide valid email id', EmailAddressValidator.validate);

export const mobileNumberOnlyRule = rule('Must be valid phone number', value =>
  /^(\+\d{1,2}\s)?\(?\d{3}\)?[\s-]?\d{3}[\s-]?\d{4}$/.test(value),
);

/** Of the United States or Canada. */
export const zipCodeRule = rule('Zip Code must be in valid format', value =>
  /^(\d{5}|[A-Za-z]\d[A-Za-z]\d[A-Za-z]\d)$/.test(value),
);

/** Sign-in takes no other passwords. Hardly anybody breaks these rules, so only they read of them. */
export const unlistedPasswordRules = [
  rule(
    () => validationTexts.passwordValidationCannotContainSpaces,
    value => !value.includes(' '),
  ),
  rule(
    () => validationTexts.passwordValidationTooLong,
    value => value.length <= 64,
  ),
  rule(
    () => validationTexts.passwordValidationUnusualCharacters,
    value => /^[ -~]*$/.test(value),
  ),
];

/** In any letter case; without a user name there is nothing to find. */
export const noUserNameOnPasswordRule = (userName: string) =>
  rule(
    () => validationTexts.passwordValidationCannotContainPassword,
    password => userName === '' || !password.toLowerCase().includes(userName.toLowerCase()),
  );

/** A line that is only shown: whether the password is new, the bank alone knows. */
export const uniquePasswordRule = rule(
  () => validationTexts.chooseNewUniquePassword,
  () => true,
);
