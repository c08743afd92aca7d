import { showTodaysWords } from '@/components/consent/showTodaysWords';
import type { Route } from '@/navigation/Route';
import { BiometricDetailsPage } from './screens/BiometricDetailsPage';
import { ConfirmEmailPage } from './screens/ConfirmEmailPage';
import { EditAddressPage } from './screens/EditAddressPage';
import { EditEmailPage } from './screens/EditEmailPage';
import { EditIncomePage } from './screens/EditIncomePage';
import { EditNamePage } from './screens/EditNamePage';
import { EditNameSuccessPage } from './screens/EditNameSuccessPage';
import { EditPasswordPage } from './screens/EditPasswordPage';
import { EditPhoneNumbersPage } from './screens/EditPhoneNumbersPage';
import { EditProfilePage } from './screens/EditProfilePage';
import { EditUsernamePage } from './screens/EditUsernamePage';
import { PhoneConfirmationPage } from './screens/PhoneConfirmationPage';
import { UsernameAndPasswordPage } from './screens/UsernameAndPasswordPage';

const profile = '/settings/profile';
const credentials = '/settings/edit-username-and-password';

export const profileRoutes: Route[] = [
  { path: profile, page: () => EditProfilePage },
  { path: `${profile}/edit-name`, page: () => EditNamePage },
  { path: `${profile}/edit-name/success`, page: () => EditNameSuccessPage, needsExtra: true },
  { path: `${profile}/edit-address`, page: () => EditAddressPage },
  { path: `${profile}/edit-email`, page: () => EditEmailPage },
  { path: `${profile}/edit-email/confirmation`, page: () => ConfirmEmailPage },
  {
    path: `${profile}/edit-phone-number`,
    page: () => EditPhoneNumbersPage,
    prepare: () => showTodaysWords('textAlerts'),
  },
  { path: `${profile}/edit-phone-number/confirmation`, page: () => PhoneConfirmationPage },
  { path: `${profile}/edit-income`, page: () => EditIncomePage },
  { path: credentials, page: () => UsernameAndPasswordPage },
  { path: `${credentials}/edit-username`, page: () => EditUsernamePage },
  { path: `${credentials}/edit-password`, page: () => EditPasswordPage },
  { path: '/settings/biometrics', page: () => BiometricDetailsPage, name: 'Biometric Enable-Account Setting' },
  { path: '/settings/faq-ask-help/faqs-help-topic-detail/biometrics', page: () => BiometricDetailsPage },
];
