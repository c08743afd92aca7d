import { dueDateAfter, figuresOf } from '../accountBook';
import { findBrand } from '../brands';
import type { Account, Cardholder, PromoPlan } from '../cardholders';
import { easternDay } from '../easternDay';
import type { SandboxCopy } from '../SandboxCopy';

/** The figures of an account, and who its holder is. */
export function addAccount(bank: SandboxCopy) {
  bank.api.get('/account/summary', (c, cardholder) => c.json(summaryOf(cardholder)));
  bank.api.get('/account/shared-data', (c, cardholder) => c.json(sharedDataOf(cardholder)));
}

function summaryOf(cardholder: Cardholder) {
  const { account, autopay, cards } = cardholder;
  const { dueDate, billedDueDate, nextStatementDate, ...figures } = figuresOf(cardholder);
  const dueDay = Number(account.dueDate?.slice(-2) ?? 0);
  return {
    profile: { preferences: { paperlessEnrollment: account.isPaperless } },
    payment: {
      outstandingBalance: figures.balanceInCents / 100,
      lastStatementBalance: figures.statementBalanceInCents / 100,
      minimumDueAmount: figures.minimumPaymentInCents / 100,
      paymentDueDate: dueDate ?? 'NA',
      currentDueDay: dueDay,
      pendingDueDay: account.pendingDueDay ?? 0,
      // A new account waits for its first one.
      nextCycleDate: nextStatementDate ?? easternDay(20),
    },
    autopay: { dueDay, nextDueDate: billedDueDate ?? '', status: autopay ? 'ENROLLED' : '' },
    credit: {
      availableCredit: figures.availableCreditInCents / 100,
      creditLimit: account.creditLimitInCents / 100,
      cliRequested: !!account.hasAskedForCredit,
    },
    balanceTransfer: {},
    rewards: { amountEarned: account.rewardsInCents / 100, currentTotalPointsAvailable: account.rewardsInCents },
    numberOfAuthBuyers: cards.filter(({ isPrimary }) => !isPrimary).length,
    numberOfSubAccounts: 0,
    rewardsCallStatus: true,
  };
}

/** The first day that is still to come. */
export const nextDueDateOf = ({ dueDate }: Account) => dueDate && dueDateAfter(easternDay(-1), dueDate);

export function sharedDataOf(cardholder: Cardholder) {
  const { firstName, middleInitial, lastName, suffix = '', email, phone, otherPhones = [], address } = cardholder;
  const brand = findBrand(cardholder.brandId);
  return {
    accountNoEndingIn: cardholder.cardEndingIn,
    accountSettings: accountSettingsOf(cardholder),
    // The same for all cards of a person.
    accountUrlName: cardholder.userName.split('@')[0].replace('_', '-'),
    address,
    caaStatus: 0,
    email,
    firstName,
    language: 'EN',
    // The one before this.
    lastLoginDate: cardholder.signIns.at(-2) ?? `${easternDay(-1)}T14:07:09Z`,
    lastName,
    middleInitial,
    mobileEnrollmentData: { isMobileEnrolledFlag: true },
    phones: [{ type: 'MOBILE', number: phone }, ...otherPhones],
    privateSiteName: brand?.client ?? brand?.id,
    promoPlans: figuresOf(cardholder).promoPlans.map(promoPlanOf),
    publicSiteName: brand?.id,
    suffix,
  };
}

const promoPlanOf = (plan: PromoPlan, index: number) => ({
  balanceForwardAmount: plan.balanceInCents / 100,
  billSequenceNumber: index + 1,
  expirationDate: plan.expirationDate,
  originalPurchaseAmount: plan.purchaseAmountInCents / 100,
  originalPurchaseDate: plan.purchaseDate,
  planAccountType: plan.type,
  planDescription: plan.description,
  planOption: 100 + plan.type,
  planType: 'PROMO',
  statementDescription: plan.description,
  totalAccruedInterest: plan.accruedInterestInCents / 100,
});

/** Other answers about an account carry them, too. */
export function accountSettingsOf(cardholder: Cardholder) {
  const { account, autopay, cards, isEmailConfirmed, isMobilePhoneConfirmed, settings } = cardholder;
  const { dueDate, balanceInCents, statementBalanceInCents, minimumPaymentInCents, promoPlans } = figuresOf(cardholder);
  const isPaymentRequired = minimumPaymentInCents > 0;
  return {
    addAuthBuyerAllowed: true,
    addressUpdateAllowed: true,
    eecaEnrollmentStatus: 'Y',
    hasStatementWithinSixMonths: true,
    hasStatementWithinTwelveMonths: true,
    hasAuthBuyers: cards.some(({ isPrimary }) => !isPrimary),
    isAnyCardLocked: cards.some(({ isLocked }) => isLocked),
    isAccountPastDue: isPaymentRequired && dueDate !== null && dueDate < easternDay(0),
    isAutoPayAllowed: true,
    isAutoPayCancelActionAllowed: autopay !== null,
    isAutoPayEnrollActionAllowed: autopay === null,
    isAutoPayEnrolled: autopay !== null,
    isBPATermsAgreed: true,
    isCardReplacementAllowed: true,
    isCardholderInUnitedStates: true,
    isEightDollarsOrMoreBalanceLeft: balanceInCents >= 8_00,
    isEmailConfirmed,
    isMinimumPaymentAllowed: isPaymentRequired,
    isMobilePhoneConfirmed,
    isPaperlessOnForAccount: account.isPaperless,
    isPaymentDueToday: isPaymentRequired && dueDate === easternDay(0),
    isPaymentRequired,
    isStatementBalancePaymentAllowed: statementBalanceInCents > 0,
    nameUpdateAllowed: true,
    userHasPromoPlans: promoPlans.length > 0,
    ...settings,
  };
}
