import { makeAutoObservable } from 'mobx';
import type { AccountVantelType } from '../models/ClientCapabilities';
import type { PromoPlan } from '../models/SharedData';
import { controllerOf } from '../scopes/useController';
import { LocalStorageService } from '../storage/LocalStorageService';
import type { CalendarDate } from '../util/dates/CalendarDate';
import { compareDays } from '../util/dates/compareDays';
import { EasternTime } from '../util/dates/EasternTime';
import { AccountSummaryCache } from './AccountSummaryCache';
import { SharedDataRepository } from './SharedDataRepository';

type DatedPlan = PromoPlan & { expirationDate: CalendarDate };

export type AccountVantelStatus = 'enroll' | 'unEnroll';

/** What follows for the pages from what the bank has said of the account. It keeps no copies, so it is never late. */
export class AccountDetailsNotifier {
  static readonly lifetime = 'session';

  /** In this session. The account's settings may say so only later, and would offer another change until then. */
  private wasDueDayChanged = false;

  constructor() {
    // The plans follow the clock, too.
    makeAutoObservable(this, { promoPlansWithBalanceForward: false, shouldShowPromoPlans: false }, { autoBind: true });
  }

  /** The promotional plans that still run, the first to end first. */
  get promoPlansWithBalanceForward(): readonly PromoPlan[] {
    const today = EasternTime.today();
    const isRunning = (plan: PromoPlan): plan is DatedPlan =>
      (plan.balanceForwardAmount ?? 0) > 0 &&
      [4, 5, 6].includes(plan.planAccountType) &&
      plan.expirationDate !== null &&
      plan.expirationDate >= today;
    const plans = controllerOf(SharedDataRepository).value?.promoPlans ?? [];
    return plans.filter(isRunning).sort((a, b) => compareDays(a.expirationDate, b.expirationDate));
  }

  get shouldShowPromoPlans(): boolean {
    const { showPromoPlans } = LocalStorageService.readClientCapabilities();
    return showPromoPlans && !!settings()?.userHasPromoPlans && this.promoPlansWithBalanceForward.length > 0;
  }

  /** The brand lets people choose the day of the month on which their payments are due, and there is one to change. */
  get isCycleTransferEnabled(): boolean {
    const { divtooCycleTransferInd } = LocalStorageService.readClientCapabilities();
    return divtooCycleTransferInd && !!controllerOf(AccountSummaryCache).value?.payment.currentDueDay;
  }

  /** Once in twelve months people may choose another one. */
  get isDueDayFixed(): boolean {
    return this.wasDueDayChanged || !!settings()?.hasDueDateChangedWithinLast12Months;
  }

  fixDueDay() {
    this.wasDueDayChanged = true;
  }

  /** Purchases cost interest until the next statement unless the bank calculates what has to be paid against that. */
  get hasTrailingInterestBlock(): boolean {
    const account = settings();
    return !!account?.hasTrailingInterest && ['BO', 'SI'].includes(account.splPaymentErrorInd);
  }

  /** The bank could not find out the rewards, so those on the pages may be wrong. */
  get rewardsApiFailure(): boolean {
    const { isRewardsEnabled, displayRewardsAmount } = LocalStorageService.readClientCapabilities();
    const { value: summary } = controllerOf(AccountSummaryCache);
    return isRewardsEnabled && displayRewardsAmount && summary?.rewardsCallStatus === false;
  }

  /** The kind of payment protection that the brand offers. */
  get accountVantelType(): AccountVantelType {
    return LocalStorageService.readClientCapabilities().accountVantelType[0] ?? 'none';
  }

  /** How texts name that kind. */
  get accountVantelTypeLabel(): string {
    return this.accountVantelType === 'pro' ? 'pro' : '';
  }

  get accountVantelStatus(): AccountVantelStatus {
    return settings()?.accountVantelEnrollmentStatus.toLowerCase() === 'enroll' ? 'enroll' : 'unEnroll';
  }

  get canOfferAccountVantel(): boolean {
    const { doesClientAllowAccountVantel } = LocalStorageService.readClientCapabilities();
    const account = settings();
    return (
      doesClientAllowAccountVantel &&
      this.accountVantelType !== 'none' &&
      !!account?.isAccountVantelEligible &&
      account.isCardholderInUnitedStates &&
      account.isEightDollarsOrMoreBalanceLeft
    );
  }

  /** The account has payment protection, which people must be able to end whatever they owe, or could have it. */
  get shouldShowAccountVantel(): boolean {
    return this.canOfferAccountVantel || this.accountVantelStatus === 'enroll';
  }

  /** The account could have payment protection, and goes without it. */
  get shouldShowAccountVantelTile(): boolean {
    return this.canOfferAccountVantel && this.accountVantelStatus !== 'enroll';
  }

  /** It is offered once. */
  get isAccountVantelPromptDue(): boolean {
    return this.shouldShowAccountVantelTile && !LocalStorageService.isEnrollAccountVantelShown;
  }

  get wasAccountVantelPromptShown(): boolean {
    return this.shouldShowAccountVantelTile && LocalStorageService.isEnrollAccountVantelShown;
  }
}

const settings = () => controllerOf(SharedDataRepository).value?.accountSettings;
