import { fillHtml } from '@/content/placeholders/fillValues';
import { AccountDetailsNotifier } from '@/core/account/AccountDetailsNotifier';
import type { PromoPlan } from '@/core/models/SharedData';
import { controllerOf } from '@/core/scopes/useController';
import { LocalStorageService } from '@/core/storage/LocalStorageService';
import { daysBetween } from '@/core/util/dates/CalendarDate';
import { EasternTime } from '@/core/util/dates/EasternTime';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { formatCurrency } from '@/core/util/formatting/money';
import { promoPlanTexts, planTypeTexts as texts } from '../texts/promoPlanTexts';

// The bank's numbers for the kinds of plans that need words of their own.
const lowApr = 4;
const waivedInterest = 5;
const deferredInterest = 6;

export function isExpiringSoon({ expirationDate }: PromoPlan): boolean {
  const { clientPromoPlanDaysRemaining } = LocalStorageService.readClientCapabilities();
  if (expirationDate === null) return false;
  // The bank counts the whole days before the last one: today has begun already.
  return daysBetween(EasternTime.today(), expirationDate) - 1 <= clientPromoPlanDaysRemaining;
}

export const hasPlanExpiringSoon = () =>
  controllerOf(AccountDetailsNotifier).promoPlansWithBalanceForward.some(isExpiringSoon);

export function planTypeName({ planAccountType, planDescription }: PromoPlan): string {
  const names: Record<number, string> = {
    1: texts.revolving,
    2: texts.cashRevolving,
    3: texts.balanceTransfer,
    [lowApr]: texts.lowApr,
    [waivedInterest]: texts.waivedInterest,
    [deferredInterest]: texts.deferredInterest,
  };
  return names[planAccountType] ?? planDescription;
}

/** What the terms of a plan mean, as HTML. */
export function learnMoreText(plan: PromoPlan): string {
  const { planAccountType, planDescription } = plan;
  const explanations: Record<number, string> = {
    [lowApr]: texts.aboutLowApr,
    [waivedInterest]: texts.aboutWaivedInterest,
  };
  return fillHtml(explanations[planAccountType] ?? texts.aboutUsual, {
    planName: planAccountType === deferredInterest ? texts.deferredInterestName : planDescription,
    planAccountType: planTypeName(plan),
  });
}

/** What will be charged on top if the plan is not paid in time, as HTML; empty when that is nothing. */
export function accruedInterestText(plan: PromoPlan): string {
  const { planAccountType, totalAccruedInterest, balanceForwardAmount, expirationDate } = plan;
  const isDue = planAccountType === deferredInterest && totalAccruedInterest !== balanceForwardAmount;
  if (!isDue || !totalAccruedInterest || totalAccruedInterest < 0) return '';
  return fillHtml(promoPlanTexts.accruedInterest, {
    // The text has its own dollar sign.
    accruedInterestAmount: formatCurrency(totalAccruedInterest).replace('$', ''),
    purchaseDate: formatDateMmDdYyyy(expirationDate),
  });
}
