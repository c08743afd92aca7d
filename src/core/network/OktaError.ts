/** The error codes of the identity provider and of registration. */
export const OktaError = {
  expired: 'idx.session.expired',
  sessionExpired: 'error.expired.session',
  invalidCode: 'api.authn.error.PASSCODE_INVALID',
  resetPasswordNotAllowedCode: 'oie.selfservice.reset.password.not.allowed',
  authenticationFailed: 'errors.E0000004',
  regEmailPhoneNotMatch: '00001120',
  eecaRegisterFail: '00001170',
  fupNotInService: '00001350',
  fupTechDiff: '00001010',
  passwordInHistory: 'password.inHistory',
  recentPasswordChange: 'password.recentPasswordChange',
  fupInvalidZip: '400',
  accountLocked: 'errors.E0000119',
  tooManyInvalidCodeAttempts: 'oie.tooManyRequests',

  /** The identity provider has waited too long: only a new start can work. */
  isExpired: (code: string): boolean => code === OktaError.expired || code === OktaError.sessionExpired,

  /** The code of the message to show: empty for a known error without one, undefined for an unknown error. */
  messageCodeForResponse(code: string): string | undefined {
    return messageCodes.get(code) ?? (knownCodes.includes(code) ? '' : undefined);
  },
} as const;

const knownCodes: unknown[] = Object.values(OktaError);

const messageCodes = new Map<string, string>([
  [OktaError.authenticationFailed, '04061'],
  [OktaError.regEmailPhoneNotMatch, '04061'],
  [OktaError.eecaRegisterFail, '01170'],
  [OktaError.accountLocked, '01054-T'],
]);
