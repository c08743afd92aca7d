import { router } from '../Router';

/** How a one-time code can reach the cardholder, and who asks for it. */
export interface IdCodeRouteArgs {
  phonenumber?: string;
  email?: string;
  from?: 'login' | 'forgot';
  username?: string;
}

export const IdCodeRoutes = {
  goRequestIdCode: (args: IdCodeRouteArgs) => router.go('/request-id-code', args),
  pushRequestIdCode: (args: IdCodeRouteArgs) => router.push('/request-id-code', args),
  pushHaveIdCode: (args: IdCodeRouteArgs) => router.push('/request-id-code/have-id-code', args),
};
