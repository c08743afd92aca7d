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
  goRegistration: (args: RegistrationArgs) => router.go('/find-my-account/registration', args),
};
