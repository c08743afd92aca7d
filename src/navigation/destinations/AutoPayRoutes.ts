import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import type { AutoPayRequest } from '@/features/payments/data/autoPay';
import { router } from '../Router';

export interface AutoPayConfirmationArgs {
  /** What the bank has taken. */
  request: AutoPayRequest;
  firstDay: CalendarDate | null;
  /** The day of the month; 0 while nobody knows. */
  dueDay: number;
}

const path = '/payment/manage-automatic-payment';
const sourcePath = '/payment/auto-pay-source';

export const AutoPayRoutes = {
  pushManageAutomaticPayment: () => router.push(path),
  pushAutomaticPayment: () => router.push(`${path}/automatic-payment`),
  pushAddAutoPaySource: () => router.push<boolean>(`${path}/add-auto-payment-source`),
  /** The filled form must not lie below: it would be one tap from a second request. */
  replaceWithAutoPayConfirmation: (args: AutoPayConfirmationArgs) =>
    router.replace(`${path}/automatic-payment-confirmation`, args),
  /** Closes all of these pages, wherever they are open. */
  closeAll: () =>
    router.keepPages(({ location }) => !location.includes('/manage-automatic-payment') && location !== sourcePath),
};
