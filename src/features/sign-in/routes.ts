import type { Route } from '@/navigation/Route';

export const signInRoutes: Route[] = [
  { path: '/', load: async () => (await import('./screens/SignInPage')).SignInPage },
  {
    path: '/request-id-code',
    load: async () => (await import('./screens/RequestIdCodePage')).RequestIdCodePage,
    needsExtra: true,
  },
  {
    path: '/request-id-code/have-id-code',
    load: async () => (await import('./screens/EnterIdCodePage')).EnterIdCodePage,
    needsExtra: true,
  },
  { path: '/sentiq-verify-identity', title: 'Verify your identity', needsExtra: true },
  { path: '/sentiq-verify-identity/waiting', title: 'Waiting for your confirmation' },
  { path: '/sentiq-verify-identity/sentiq-verification-link-expired', title: 'Link expired' },
  { path: '/settings/biometrics', title: 'Biometrics', name: 'Biometric Enable-Account Setting' },
  { path: '/settings/faq-ask-help/faqs-help-topic-detail/biometrics', title: 'Biometrics' },
];
