import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { AccountSummaryCache } from '@/core/account/AccountSummaryCache';
import { SharedDataRepository } from '@/core/account/SharedDataRepository';
import { controllerOf } from '@/core/scopes/useController';
import { AutoPayRoutes } from '@/navigation/destinations/AutoPayRoutes';
import { PaymentRoutes } from '@/navigation/destinations/PaymentRoutes';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import type { AutoPaymentType } from '../data/autoPay';
import type { PaymentConfirmationDetails, PaymentType } from '../data/oneTimePayment';
import { SchedulePaymentRepository } from '../data/scheduledPayments';
import { checkAutoPayEligibility } from './checkAutoPayEligibility';

// The ways on from a payment that was scheduled.

const pageName = 'One-Time Payment - Step Three';

/** Whatever shows the account follows by itself; nobody waits for it. */
export function refreshAccount() {
  void controllerOf(AccountSummaryCache).load();
  void controllerOf(SchedulePaymentRepository).load();
  // It says whether a payment is still due.
  void controllerOf(SharedDataRepository).load();
}

export async function finishPayment() {
  refreshAccount();
  await controllerOf(BottomBarController).selectTab('home');
  FeedbackSurveyBridge.showRating('billPayCompleteAction');
}

/** Call it while drawing. */
export function canOfferAutoPay(): boolean {
  const settings = controllerOf(SharedDataRepository).value?.accountSettings;
  return settings !== undefined && !settings.accountTooNew && !controllerOf(AccountSummaryCache).isAutoPayEnrolled;
}

/** Lets the account that has just paid do so every month. */
export async function enrollAutoPay({ payment }: PaymentConfirmationDetails) {
  if (!(await checkAutoPayEligibility(pageName))) return;
  AdobeAnalyticsServices.adobeTrackAction(pageName, 'Autopay Started', { loggedIn: true });
  // A set-up that was left half-way must not be taken up with its own amount and consent.
  AutoPayRoutes.closeAll();
  await PaymentRoutes.goAutoPaySource({
    choice: {
      type: autoPaymentTypes[payment.type] ?? 'otherAmount',
      otherAmount: payment.amount,
      bankAccountId: payment.accountId,
    },
    isUpdate: true,
  });
}

const autoPaymentTypes: Partial<Record<PaymentType, AutoPaymentType>> = {
  minimum: 'minimumPayment',
  statementBalance: 'statementBalance',
};
