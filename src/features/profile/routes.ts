import type { Route } from '@/navigation/Route';
import { ConfirmEmailPage } from './screens/ConfirmEmailPage';
import { EditAddressPage } from './screens/EditAddressPage';
import { EditEmailPage } from './screens/EditEmailPage';
import { EditIncomePage } from './screens/EditIncomePage';
import { EditNamePage } from './screens/EditNamePage';
import { EditNameSuccessPage } from './screens/EditNameSuccessPage';
import { EditPhoneNumbersPage } from './screens/EditPhoneNumbersPage';
import { EditProfilePage } from './screens/EditProfilePage';
import { PhoneConfirmationPage } from './screens/PhoneConfirmationPage';

const profile = '/settings/profile';
const credentials = '/settings/edit-username-and-password';

export const profileRoutes: Route[] = [
  { path: profile, page: () => EditProfilePage },
  { path: `${profile}/edit-name`, page: () => EditNamePage },
  { path: `${profile}/edit-name/success`, page: () => EditNameSuccessPage, needsExtra: true },
  { path: `${profile}/edit-address`, page: () => EditAddressPage },
  { path: `${profile}/edit-email`, page: () => EditEmailPage },
  { path: `${profile}/edit-email/confirmation`, page: () => ConfirmEmailPage },
  { path: `${profile}/edit-phone-number`, page: () => EditPhoneNumbersPage },
  { path: `${profile}/edit-phone-number/confirmation`, page: () => PhoneConfirmationPage },
  { path: `${profile}/edit-income`, page: () => EditIncomePage },
  { path: credentials, title: 'Username & Password' },
  { path: `${credentials}/edit-username`, title: 'Edit Username' },
  { path: `${credentials}/edit-password`, title: 'Edit Password' },
];
