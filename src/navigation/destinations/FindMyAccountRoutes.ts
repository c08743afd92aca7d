import { router } from '../Router';

/** What the bank says about an account that was found, in its own words. */
export interface RegistrationArgs {
  'ALU-Token': string;
  user_phone: string;
}

export const FindMyAccountRoutes = {
  goFindMyAccount: () => router.go('/find-my-account'),
  /** On top of the sign-in page. */
  pushFindMyAccount: () => router.push('/find-my-account'),
  /** In place of the page that has found the account: what was typed there is not needed any more. */
  replaceWithRegistration: (args: RegistrationArgs) => router.replace('/find-my-account/registration', args),
};
