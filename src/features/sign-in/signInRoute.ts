import type { Route } from '@/navigation/Route';
import { SignInPage } from './screens/SignInPage';

/** The page with which the app starts. `routes.ts` is loaded with all others. */
export const signInRoute: Route = { path: '/', page: () => SignInPage };
