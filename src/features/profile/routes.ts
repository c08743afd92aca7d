import type { Route } from '@/navigation/Route';
import { EditAddressPage } from './screens/EditAddressPage';
import { EditNamePage } from './screens/EditNamePage';
import { EditNameSuccessPage } from './screens/EditNameSuccessPage';
import { EditProfilePage } from './screens/EditProfilePage';

const profile = '/settings/profile';
const credentials = '/settings/edit-username-and-password';

export const profileRoutes: Route[] = [
  { path: profile, page: () => EditProfilePage },
  { path: `${profile}/edit-name`, page: () => EditNamePage },
  { path: `${profile}/edit-name/success`, page: () => EditNameSuccessPage, needsExtra: true },
  { path: `${profile}/edit-address`, page: () => EditAddressPage },
  { path: `${profile}/edit-email`, title: 'Edit Email' },
  { path: `${profile}/edit-email/confirmation`, title: 'Check your email' },
  { path: `${profile}/edit-phone-number`, title: 'Edit Phone' },
  { path: `${profile}/edit-phone-number/confirmation`, title: 'Check your mobile phone' },
  { path: `${profile}/edit-income`, title: 'Edit Income' },
  { path: credentials, title: 'Username & Password' },
  { path: `${credentials}/edit-username`, title: 'Edit Username' },
  { path: `${credentials}/edit-password`, title: 'Edit Password' },
];
