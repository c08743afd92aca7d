import { router } from '../Router';

export interface ManageAutoPayArgs<AutoPayDetails> {
  autoPay: AutoPayDetails;
}

export interface AutoPayConfirmationArgs {
  autoPayAmount: string;
  autoPayOptions: 'minimumPayment' | 'myBalance' | 'other';
  paymentSource: string;
  /** An automatic payment was changed, not set up. */
  isBillPayPath?: boolean;
  onToolTipTap(): void;
}

const path = '/payment/manage-automatic-payment';

/** Pages that close with true have changed the automatic payment. */
export const AutoPayRoutes = {
  pushManageAutomaticPayment: (args: ManageAutoPayArgs<unknown>) => router.push<boolean>(path, args),
  pushAutomaticPayment: () => router.push<boolean>(`${path}/automatic-payment`),
  pushAddAutoPaySource: <T>() => router.push<T>(`${path}/add-auto-payment-source`),
  pushAutoPayConfirmation: (args: AutoPayConfirmationArgs) =>
    router.push(`${path}/automatic-payment-confirmation`, args),
};
