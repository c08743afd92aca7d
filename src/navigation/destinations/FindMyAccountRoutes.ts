import { allPages } from '../PageTree';
import { router } from '../Router';

/** What the bank says about an account that was found, in its own words. */
export interface RegistrationArgs {
  'ALU-Token': string;
  user_phone: string;
}

const registrationPath = '/find-my-account/registration';

export const FindMyAccountRoutes = {
  /** Somebody signs up, also while another page lies above that. */
  isRegistering: () => allPages(router.tree).some(({ route }) => route.path === registrationPath),
  goFindMyAccount: () => router.go('/find-my-account'),
  /** On top of the sign-in page. */
  pushFindMyAccount: () => router.push('/find-my-account'),
  /** In place of the page that has found the account: what was typed there is not needed any more. */
  replaceWithRegistration: (args: RegistrationArgs) => router.replace(registrationPath, args),
};
