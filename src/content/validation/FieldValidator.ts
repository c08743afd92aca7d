import {
  alphaNumericRule,
  digitsOnlyRule,
  emailIdOnlyRule,
  maxCharactersRule,
  minCharactersRule,
  minMaxCharactersRule,
  mobileNumberOnlyRule,
  noSpacesOrSpecialCharactersRule,
  singleDigitRule,
  specialCharactersRule,
  unlistedPasswordRules,
  upperAndLowerCaseRule,
  type ValidationRule,
  zipCodeRule,
} from './ValidationRule';

const passwordRules = [minCharactersRule(12), singleDigitRule, upperAndLowerCaseRule, specialCharactersRule];
const lastFourDigits = [minCharactersRule(4), maxCharactersRule(4), digitsOnlyRule];

/** What each field wants, in the order in which it is listed under the field. */
const fieldRules = {
  registrationUsername: [minMaxCharactersRule(7, 15), noSpacesOrSpecialCharactersRule],
  registrationPassword: passwordRules,
  registrationCreditCard: [minCharactersRule(9), maxCharactersRule(16), digitsOnlyRule],
  registrationZipCode: [minCharactersRule(5), maxCharactersRule(6), zipCodeRule],
  registrationEmail: [minCharactersRule(3), maxCharactersRule(60), emailIdOnlyRule],
  registrationPhoneNumber: [mobileNumberOnlyRule],
  registrationSIN: lastFourDigits,
  registrationSSN: lastFourDigits,
  registrationAN: [minCharactersRule(4), maxCharactersRule(19), alphaNumericRule],
  accountSettingPassword: passwordRules,
};

export type ValidationTextFieldEnum = keyof typeof fieldRules;

export interface ValidationResult {
  /** In the order of the field's rules. */
  failedRuleNames: string[];
  isValid: boolean;
}

export const FieldValidator = {
  rulesFor: (field: ValidationTextFieldEnum): readonly ValidationRule[] => fieldRules[field],

  validate(value: string, field: ValidationTextFieldEnum): ValidationResult {
    const failed = fieldRules[field].filter(rule => !rule.validate(value));
    return { failedRuleNames: failed.map(rule => rule.name), isValid: failed.length === 0 };
  },
};

export type PasswordStrength = 'weak' | 'medium' | 'medium_50' | 'strong';

/**
 * How near a new password is to what the bank wants: one unmet rule is "medium", two are "medium_50". Only a "strong" one
 * may go to the bank.
 */
export function passwordStrength(password: string): PasswordStrength {
  if (password.trim() === '') return 'weak';
  const { failedRuleNames } = FieldValidator.validate(password, 'registrationPassword');
  const canSignIn = unlistedPasswordRules.every(rule => rule.validate(password));
  const missed = failedRuleNames.length + (canSignIn ? 0 : 1);
  return (['strong', 'medium', 'medium_50'] as const)[missed] ?? 'weak';
}
