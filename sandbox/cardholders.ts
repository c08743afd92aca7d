import { easternDay } from './easternDay';

/** Who can sign in, and what their accounts look like. Everyone's password is `sandboxPassword`. */
export const sandboxPassword = 'Sandbox-2024!';
export const sandboxCode = '123456';

export interface Cardholder {
  userName: string;
  firstName: string;
  middleInitial: string;
  lastName: string;
  email: string;
  phone: string;
  address: { addressLine1: string; addressLine2: string; city: string; state: string; zip: string; country: string };
  accountId: string;
  cardEndingIn: string;
  /** Signs in with a one-time code besides the password. */
  needsCode: boolean;
  account: Account;
  /** What the bank allows or reports about this account besides what follows from its figures. */
  settings: Record<string, unknown>;
}

export interface Account {
  balanceInCents: number;
  statementBalanceInCents: number;
  minimumPaymentInCents: number;
  creditLimitInCents: number;
  /** Null when nothing is due. */
  dueDate: string | null;
  isAutoPayEnrolled: boolean;
  isPaperless: boolean;
  rewardsInCents: number;
  authorizedBuyers: number;
  /** They are part of the balance. */
  promoPlans: PromoPlan[];
}

export interface PromoPlan {
  balanceInCents: number;
  purchaseAmountInCents: number;
  purchaseDate: string;
  expirationDate: string;
  accruedInterestInCents: number;
  /** 4 low interest, 5 waived interest, 6 deferred interest. */
  type: 4 | 5 | 6;
  description: string;
}

export function createCardholders(): Cardholder[] {
  return [
    // Everything switched on: rewards, two cards, three bank accounts, automatic payment, promotional plans.
    {
      userName: 'jane_roe',
      firstName: 'Jane',
      middleInitial: 'M',
      lastName: 'Roe',
      email: 'jane.roe@mail.example',
      phone: '5550101234',
      address: home('12 Harbor Street', 'Portland', 'ME', '04101'),
      accountId: '9007199254740993001',
      cardEndingIn: '4821',
      needsCode: false,
      account: {
        balanceInCents: 124837,
        statementBalanceInCents: 98612,
        minimumPaymentInCents: 3500,
        creditLimitInCents: 500000,
        dueDate: easternDay(12),
        isAutoPayEnrolled: true,
        isPaperless: true,
        rewardsInCents: 4250,
        authorizedBuyers: 1,
        promoPlans: [
          {
            balanceInCents: 42000,
            purchaseAmountInCents: 60000,
            purchaseDate: easternDay(-345),
            expirationDate: easternDay(20),
            accruedInterestInCents: 3840,
            type: 6,
            description: '12 MONTH DEFERRED INTEREST',
          },
          {
            balanceInCents: 15000,
            purchaseAmountInCents: 18000,
            purchaseDate: easternDay(-60),
            expirationDate: easternDay(305),
            accruedInterestInCents: 0,
            type: 5,
            description: '12 MONTH WAIVED INTEREST',
          },
        ],
      },
      settings: { isRewardsEnabled: true, isDirectDepositEligible: true, hasAuthBuyers: true },
    },
    // New: no bank account, no rewards, balance 0.
    {
      userName: 'omar_lee',
      firstName: 'Omar',
      middleInitial: '',
      lastName: 'Lee',
      email: 'omar.lee@mail.example',
      phone: '5550105678',
      address: home('480 Lake Avenue', 'Chicago', 'IL', '60611'),
      accountId: '9007199254740993002',
      cardEndingIn: '1177',
      needsCode: false,
      account: {
        balanceInCents: 0,
        statementBalanceInCents: 0,
        minimumPaymentInCents: 0,
        creditLimitInCents: 150000,
        dueDate: null,
        isAutoPayEnrolled: false,
        isPaperless: false,
        rewardsInCents: 0,
        authorizedBuyers: 0,
        promoPlans: [],
      },
      settings: {
        accountTooNew: true,
        isBPATermsAgreed: false,
        hasStatementWithinSixMonths: false,
        hasStatementWithinTwelveMonths: false,
      },
    },
    // Past due, one card locked.
    {
      userName: 'ana_diaz',
      firstName: 'Ana',
      middleInitial: 'L',
      lastName: 'Diaz',
      email: 'ana.diaz@mail.example',
      phone: '5550109012',
      address: home('7 Mission Road', 'San Antonio', 'TX', '78205'),
      accountId: '9007199254740993003',
      cardEndingIn: '3090',
      needsCode: false,
      account: {
        balanceInCents: 231580,
        statementBalanceInCents: 224015,
        minimumPaymentInCents: 12700,
        creditLimitInCents: 250000,
        dueDate: easternDay(-9),
        isAutoPayEnrolled: false,
        isPaperless: false,
        rewardsInCents: 375,
        authorizedBuyers: 0,
        promoPlans: [],
      },
      settings: { isRewardsEnabled: true, isAnyCardLocked: true },
    },
    {
      userName: 'sam_code',
      firstName: 'Sam',
      middleInitial: '',
      lastName: 'Code',
      email: 'sam.code@mail.example',
      phone: '5551234567',
      address: home('221 Pine Street', 'Seattle', 'WA', '98101'),
      accountId: '9007199254740993004',
      cardEndingIn: '6402',
      needsCode: true,
      account: {
        balanceInCents: 31045,
        statementBalanceInCents: 31045,
        minimumPaymentInCents: 2900,
        creditLimitInCents: 300000,
        dueDate: easternDay(21),
        isAutoPayEnrolled: false,
        isPaperless: true,
        rewardsInCents: 1200,
        authorizedBuyers: 0,
        promoPlans: [],
      },
      settings: { isRewardsEnabled: true },
    },
  ];
}

const home = (addressLine1: string, city: string, state: string, zip: string) => ({
  addressLine1,
  addressLine2: '',
  city,
  state,
  zip,
  country: 'US',
});
