/** What the app says instead of an error code: HTML, with links into the app and out of it. */
export const errorMessages: Record<string, string> = {
  '04061': '<p>The information you entered does not match our records. Please check it and try again.</p>',
  '01054-T':
    '<p>Your account is locked because of too many attempts. Please <a href="/ForgotPasswordPage.html">reset your password</a> to continue.</p>',
  '01170': '<p>We could not verify your account. Please start over.</p>',
  '04059': '<p>We could not find your account. Please check the information and try again.</p>',
  '07181': '<p>Your payment source has changed. Please <a href="/PaymentInfo.html">review it</a> and try again.</p>',
  '00051': '<strong>Payment source</strong><p>We could not add this bank account. Please check the numbers.</p>',
  '01001': '<p>Please check your username and password and try again.</p>',
  'oie.tooManyRequests': '<p>You entered a wrong code too many times. Please log in again to get a new one.</p>',
  '26001': '<p>We need to verify your identity before you continue.</p>',
  '26002':
    '<p>We were unable to complete this action. For help, please call us at <a href="tel:18005555555">1-800-555-5555</a>.</p>',
};

/** In which steps of signing up the app may say them. */
export const errorFeatures: Record<string, string[]> = {
  '04059': ['Register Look-Up'],
  '04061': ['Create Account'],
  '01054-T': ['Create Account'],
  '01170': ['Create Account'],
};
