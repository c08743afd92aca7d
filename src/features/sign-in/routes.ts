import type { Route } from '@/navigation/Route';
import { EnterIdCodePage } from './screens/EnterIdCodePage';
import { RequestIdCodePage } from './screens/RequestIdCodePage';
import { VerifyIdentityLinkExpiredPage } from './screens/VerifyIdentityLinkExpiredPage';
import { VerifyIdentityPage } from './screens/VerifyIdentityPage';
import { VerifyIdentityWaitingPage } from './screens/VerifyIdentityWaitingPage';
import { signInRoute } from './signInRoute';

export const signInRoutes: Route[] = [
  signInRoute,
  { path: '/request-id-code', page: () => RequestIdCodePage, needsExtra: true },
  { path: '/request-id-code/have-id-code', page: () => EnterIdCodePage, needsExtra: true },
  { path: '/sentiq-verify-identity', page: () => VerifyIdentityPage, needsExtra: true },
  { path: '/sentiq-verify-identity/waiting', page: () => VerifyIdentityWaitingPage, needsExtra: true },
  {
    path: '/sentiq-verify-identity/sentiq-verification-link-expired',
    page: () => VerifyIdentityLinkExpiredPage,
  },
];
