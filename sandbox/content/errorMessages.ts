/** What the app says instead of an error code. */
export const errorMessages: Record<string, string> = {
  '04061': 'The information you entered does not match our records. Please check it and try again.',
  '01054-T': 'Your account is locked because of too many attempts. Please reset your password to continue.',
  '01170': 'We could not verify your account. Please start over.',
  '04059': 'We could not find your account. Please check the information and try again.',
  '07181': 'Your payment source has changed. Please review it and try again.',
  '00051': '<strong>Payment source</strong><p>We could not add this bank account. Please check the numbers.</p>',
  '01001': 'Please check your username and password and try again.',
  'oie.tooManyRequests': 'You entered a wrong code too many times. Please log in again to get a new one.',
  '26001': 'We need to verify your identity before you continue.',
  '26002': 'We were unable to complete this action. For help, please call us.',
};

/** In which steps of signing up the app may say them. */
export const errorFeatures: Record<string, string[]> = {
  '04059': ['Register Look-Up'],
  '04061': ['Create Account'],
  '01054-T': ['Create Account'],
  '01170': ['Create Account'],
};
