import type { Route } from '@/navigation/Route';

const profile = '/settings/profile';
const credentials = '/settings/edit-username-and-password';

export const profileRoutes: Route[] = [
  { path: profile, title: 'Edit Profile' },
  { path: `${profile}/edit-name`, title: 'Edit Name', needsExtra: true },
  { path: `${profile}/edit-name/success`, title: 'Name change requested', needsExtra: true },
  { path: `${profile}/edit-address`, title: 'Edit Address' },
  { path: `${profile}/edit-email`, title: 'Edit Email' },
  { path: `${profile}/edit-email/confirmation`, title: 'Check your email', needsExtra: true },
  { path: `${profile}/edit-phone-number`, title: 'Edit Phone', needsExtra: true },
  { path: `${profile}/edit-phone-number/confirmation`, title: 'Check your mobile phone', needsExtra: true },
  { path: `${profile}/edit-income`, title: 'Edit Income' },
  { path: credentials, title: 'Username & Password' },
  { path: `${credentials}/edit-username`, title: 'Edit Username' },
  { path: `${credentials}/edit-password`, title: 'Edit Password' },
];
