import { FieldValidator } from './FieldValidator';

export type PasswordStrength = 'weak' | 'medium' | 'medium_50' | 'strong';

/** How near a new password is to what the bank wants: one unmet rule is "medium", two are "medium_50". */
export function passwordStrength(password: string): PasswordStrength {
  if (password.trim() === '') return 'weak';
  const { failedRuleNames } = FieldValidator.validate(password, 'registrationPassword');
  return (['strong', 'medium', 'medium_50'] as const)[failedRuleNames.length] ?? 'weak';
}
