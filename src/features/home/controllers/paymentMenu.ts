import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { offeredOf } from '@/components/lists/LinkList';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { autoPayLink } from '@/features/payments/controllers/autoPayLink';
import { openPaymentDueDate } from '@/features/payments/controllers/openPaymentDueDate';
import { startAutoPayFlow } from '@/features/payments/controllers/startAutoPayFlow';
import { openPromoPlansFromHome } from '@/features/promo-plans/controllers/openPromoPlansFromHome';
import { DashboardShellRoutes } from '@/navigation/destinations/DashboardShellRoutes';
import { PaymentInfoRoutes } from '@/navigation/destinations/PaymentInfoRoutes';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { spokenPaymentMenuTexts as spokenTexts, paymentMenuTexts as texts } from '../texts/homeTexts';

export interface PaymentMenuEntry {
  isOffered?: boolean;
  label: string;
  /** What a screen reader says instead. */
  spokenLabel: string;
  testID: string;
  open(): void;
}

/** What the account allows to do about its payments, in the order of the menu. */
export function paymentMenu(): PaymentMenuEntry[] {
  const settings = controllerOf(SharedDataRepository).value?.accountSettings;
  return offeredOf<PaymentMenuEntry>([
    {
      label: texts.paymentActivity,
      spokenLabel: texts.goToPaymentActivity,
      testID: 'paymentActivityButton',
      open: leadTo(async () => {
        // Where back leads to.
        await DashboardShellRoutes.goPayment();
        await PaymentInfoRoutes.pushPaymentActivity();
      }),
    },
    {
      label: texts.paymentSource,
      spokenLabel: spokenTexts.paymentSource,
      testID: 'popupButtonPaymentSource',
      open: leadTo(PaymentRoutes.pushPaymentInfo),
    },
    {
      isOffered: controllerOf(AccountDetailsNotifier).isCycleTransferEnabled,
      label: texts.dueDate,
      spokenLabel: spokenTexts.dueDate,
      testID: 'popupButtonPaymentDueDate',
      // There it stands why the day cannot be changed again.
      open: controllerOf(AccountDetailsNotifier).isDueDayFixed ? leadTo(PaymentRoutes.pushPaymentInfo) : changeDueDate,
    },
    {
      isOffered: settings?.accountTooNew === false,
      ...autoPayLink(),
      testID: 'popupButtonAutoPay',
      open: leadTo(() => startAutoPayFlow('Secure Home')),
    },
    {
      isOffered: controllerOf(AccountDetailsNotifier).shouldShowPromoPlans,
      label: texts.reviewPromoPlans,
      spokenLabel: texts.reviewPromoPlans,
      testID: 'popupButtonReviewPromotionalPlansCTA',
      open: openPromoPlansFromHome,
    },
  ]);
}

export async function followPaymentMenu({ open }: PaymentMenuEntry) {
  if (await controllerOf(BottomBarController).ensurePaymentTermsAccepted()) open();
}

/** The new day is named on the page that follows. */
async function changeDueDate() {
  if (await openPaymentDueDate()) await PaymentRoutes.pushPaymentInfo();
}

const leadTo = (open: () => Promise<unknown>) => () => {
  // It would settle only when the page closes.
  void open();
  controllerOf(AlertBannerManager).removeFirstDismissible();
};
