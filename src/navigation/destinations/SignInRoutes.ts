import { router } from '../Router';

export interface SignInRouteArgs {
  sessionExpired: boolean;
}

export const SignInRoutes = {
  goSignIn: () => router.go('/'),
  /** Not a push: there is only one sign-in page. */
  replaceWithSignIn: (args: SignInRouteArgs) => router.go('/', args),
};
