import { router } from '../Router';

export interface EditNameSuccessArgs {
  firstName: string;
  lastName: string;
}

/** The pages for e-mail address and phone numbers are opened by the card alerts, too. */
export interface EditContactArgs {
  fromCardAlerts: boolean;
}

/** Without it the page asks the bank for a new link or code when it opens; after a change the bank has sent one. */
export interface ConfirmContactArgs extends EditContactArgs {
  isSent: boolean;
}

const path = '/settings/profile';

export const ProfileRoutes = {
  pushEditName: () => router.push(`${path}/edit-name`),
  replaceWithEditNameSuccess: (args: EditNameSuccessArgs) => router.replace(`${path}/edit-name/success`, args),
  pushEditAddress: () => router.push(`${path}/edit-address`),
  pushEditIncome: () => router.push(`${path}/edit-income`),
  pushEditEmail: (args?: EditContactArgs) => router.push(`${path}/edit-email`, args),
  pushEditPhoneNumber: (args?: EditContactArgs) => router.push(`${path}/edit-phone-number`, args),
  /** These two give true when the address or number has been confirmed. */
  pushEditEmailConfirmation: () => router.push<boolean>(`${path}/edit-email/confirmation`),
  pushEditPhoneConfirmation: () =>
    router.push<boolean>(`${path}/edit-phone-number/confirmation`, { isSent: false, fromCardAlerts: true }),
  replaceWithEmailConfirmation: (args: ConfirmContactArgs) => router.replace(`${path}/edit-email/confirmation`, args),
  replaceWithPhoneConfirmation: (args: ConfirmContactArgs) =>
    router.replace(`${path}/edit-phone-number/confirmation`, args),
};
