/** By path: what the pages are shown with in tests. */
export const recoveryExtras = {
  '/find-my-account/registration': { 'ALU-Token': 'token', user_phone: 'true' },
  '/forgot-username-or-password/found-username': { username: 'jane_roe' },
  '/forgot-password/create-new-password': { username: 'jane_roe' },
};
