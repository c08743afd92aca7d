import { router } from '../Router';

export interface EditNameRouteArgs<NameChangeRequest> {
  request: NameChangeRequest;
  addressText: string;
  addressAccessibilityText: string;
}

/** The edit pages are also opened from the card alerts, which then go on with the new address or number. */
export interface EditEmailRouteArgs {
  fromCardAlerts: boolean;
}
export type EditPhoneRouteArgs = EditEmailRouteArgs;

export interface EmailConfirmationRouteArgs {
  /** Opened by an edit page, which waits below. */
  withinFlow: boolean;
  email: string;
  fromCardAlerts?: boolean;
  sendLinkNow: boolean;
}

export interface PhoneConfirmationRouteArgs {
  withinFlow: boolean;
  phoneType: string;
  fromCardAlerts?: boolean;
}

const path = '/settings/profile';

export const ProfileRoutes = {
  pushEditName: (args: EditNameRouteArgs<unknown>) => router.push(`${path}/edit-name`, args),
  /** The extra is the request that was sent. */
  pushEditNameSuccess: <T>(request: object) => router.push<T>(`${path}/edit-name/success`, request),
  pushEditAddress: () => router.push(`${path}/edit-address`),
  pushEditIncome: () => router.push(`${path}/edit-income`),
  pushEditEmail: (args?: EditEmailRouteArgs) => router.push(`${path}/edit-email`, args),
  pushEditEmailConfirmation: <T>(args: EmailConfirmationRouteArgs) =>
    router.push<T>(`${path}/edit-email/confirmation`, args),
  pushEditPhoneNumber: <T>(args: EditPhoneRouteArgs) => router.push<T>(`${path}/edit-phone-number`, args),
  pushEditPhoneConfirmation: <T>(args: PhoneConfirmationRouteArgs) =>
    router.push<T>(`${path}/edit-phone-number/confirmation`, args),
};
