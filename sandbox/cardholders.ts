import { easternDay } from './easternDay';

/** Who can sign in, and what their accounts look like. Everyone's password is `sandboxPassword` at first. */
export const sandboxPassword = 'Sandbox-2024!';
export const sandboxCode = '123456';

export interface Cardholder {
  /** Empty for somebody who has not registered for online access yet. */
  userName: string;
  /** With which they sign in since they have changed it; the sandbox goes on knowing them by the first one. */
  newUserName?: string;
  password: string;
  /** Long ago when not given. */
  passwordChangedOn?: string;
  firstName: string;
  middleInitial: string;
  lastName: string;
  suffix?: string;
  email: string;
  /** The mobile phone. */
  phone: string;
  otherPhones?: { type: string; number: string }[];
  address: { addressLine1: string; addressLine2: string; city: string; state: string; zip: string; country: string };
  accountId: string;
  /** The last digits of the holder's own card: a new card changes them. */
  cardEndingIn: string;
  /** The last digits of the social security number, with which people prove who they are. */
  ssnEndingIn: string;
  /** Signs in with a one-time code besides the password. */
  needsCode: boolean;
  /** Has to prove who they are before the bank does what could be somebody else's wish; `askForProof` asks. */
  needsProof: boolean;
  account: Account;
  /** Where payments come from, the oldest first. */
  bankAccounts: BankAccount[];
  scheduledPayments: ScheduledPayment[];
  autopay: Autopay | null;
  /** What they have taken of their rewards, the newest first. */
  redemptions: Redemption[];
  /** What the bank is still working on: E enrolls the account in payment protection, U ends that. */
  pendingProtection?: 'E' | 'U';
  /** The holder's own and those of their authorized buyers. */
  cards: Card[];
  /** What the bank allows or reports about this account besides what follows from its figures. */
  settings: Record<string, unknown>;
}

export interface Account {
  balanceInCents: number;
  statementBalanceInCents: number;
  minimumPaymentInCents: number;
  creditLimitInCents: number;
  /** The bank has not decided yet whether it gives more. */
  hasAskedForCredit?: boolean;
  /** Null when nothing is due. */
  dueDate: string | null;
  /** The day of the month to which it is about to move. */
  pendingDueDay?: number;
  isPaperless: boolean;
  rewardsInCents: number;
  /** They are part of the balance. */
  promoPlans: PromoPlan[];
}

export interface BankAccount {
  id: string;
  name: string;
  routing: string;
  accountNumber: string;
  /** With its time, by which the newest is found. */
  lastUpdated: string;
}

export interface ScheduledPayment {
  id: string;
  bankAccountId: string;
  amountInCents: number;
  day: string;
  /** What was chosen: MIN, SBAL, CBAL, SINT, PBAL or OTHER. */
  type: string;
}

interface Autopay {
  /** That of the enrollment, which ends it. */
  id: string;
  type: 'MIN' | 'BAL' | 'FIX';
  amountInCents: number;
  bankAccountId: string;
}

export interface Redemption {
  amountInCents: number;
  day: string;
  /** SCRP is a statement credit, ACHS a deposit to a bank account. */
  type: 'SCRP' | 'ACHS';
}

export interface Card {
  /** Longer than JavaScript's numbers are exact: it travels as a number, and stays a text here. */
  id: string;
  endingIn: string;
  firstName: string;
  lastName: string;
  isPrimary: boolean;
  /** It has come by mail and is in use. All others wait to be activated, and work all the same. */
  isActivated: boolean;
  isLocked: boolean;
  allowsRecurringChargesWhenLocked: boolean;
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

/** What holds for everybody of whom nothing else is said. */
const beginner = () => ({
  password: sandboxPassword,
  middleInitial: '',
  ssnEndingIn: '6789',
  needsCode: false,
  needsProof: false,
  bankAccounts: [],
  scheduledPayments: [],
  autopay: null,
  redemptions: [],
});

export function createCardholders(): Cardholder[] {
  return [
    // Everything switched on: rewards, two cards, three bank accounts, automatic payment, promotional plans.
    {
      ...beginner(),
      userName: 'jane_roe',
      firstName: 'Jane',
      middleInitial: 'M',
      lastName: 'Roe',
      email: 'jane.roe@mail.example',
      phone: '2075551234',
      address: home('12 Harbor Street', 'Portland', 'ME', '04101'),
      accountId: '9007199254740993001',
      cardEndingIn: '4821',
      bankAccounts: [
        bankAccount('7001', 'Household', '4455', 400),
        bankAccount('7002', 'Everyday', '8820', 200),
        bankAccount('7003', 'Holidays', '1093', 30),
      ],
      scheduledPayments: [
        { id: '610001', bankAccountId: '7001', amountInCents: 5000, day: easternDay(5), type: 'OTHER' },
      ],
      autopay: { id: '640001', type: 'FIX', amountInCents: 10000, bankAccountId: '7002' },
      cards: [newCard('4821', 'Jane', 'Roe'), newCard('7730', 'Paul', 'Roe', { isPrimary: false })],
      account: {
        balanceInCents: 124837,
        statementBalanceInCents: 98612,
        minimumPaymentInCents: 3500,
        creditLimitInCents: 500000,
        dueDate: easternDay(12),
        isPaperless: true,
        rewardsInCents: 4250,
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
      settings: {
        isRewardsEnabled: true,
        isDirectDepositEligible: true,
        hasTrailingInterest: true,
        splPaymentErrorInd: 'SI',
        isBalanceTransferEnabled: true,
        displayBalanceTransferOffers: true,
        isAccountVantelEligible: true,
        accountVantelEnrollmentStatus: 'ENROLL',
      },
    },
    // New: no bank account, no rewards, balance 0, e-mail and phone not confirmed.
    {
      ...beginner(),
      userName: 'omar_lee',
      firstName: 'Omar',
      lastName: 'Lee',
      email: 'omar.lee@mail.example',
      phone: '3125555678',
      address: home('480 Lake Avenue', 'Chicago', 'IL', '60611'),
      accountId: '9007199254740993002',
      cardEndingIn: '1177',
      cards: [newCard('1177', 'Omar', 'Lee')],
      account: {
        balanceInCents: 0,
        statementBalanceInCents: 0,
        minimumPaymentInCents: 0,
        creditLimitInCents: 150000,
        dueDate: null,
        isPaperless: false,
        rewardsInCents: 0,
        promoPlans: [],
      },
      settings: {
        accountTooNew: true,
        addAuthBuyerAllowed: false,
        isBPATermsAgreed: false,
        isCardReplacementAllowed: false,
        isEmailConfirmed: false,
        isMobilePhoneConfirmed: false,
        hasStatementWithinSixMonths: false,
        hasStatementWithinTwelveMonths: false,
      },
    },
    // Past due, one card locked.
    {
      ...beginner(),
      userName: 'ana_diaz',
      firstName: 'Ana',
      middleInitial: 'L',
      lastName: 'Diaz',
      email: 'ana.diaz@mail.example',
      phone: '2105559012',
      address: home('7 Mission Road', 'San Antonio', 'TX', '78205'),
      accountId: '9007199254740993003',
      cardEndingIn: '3090',
      bankAccounts: [bankAccount('7101', 'Checking', '2741', 150), bankAccount('7102', 'Rent', '9036', 60)],
      cards: [newCard('3090', 'Ana', 'Diaz', { isActivated: true, isLocked: true })],
      account: {
        balanceInCents: 231580,
        statementBalanceInCents: 224015,
        minimumPaymentInCents: 12700,
        creditLimitInCents: 250000,
        dueDate: easternDay(-9),
        isPaperless: false,
        rewardsInCents: 375,
        promoPlans: [],
      },
      settings: { isRewardsEnabled: true, isStatedIncomeProfilePromptEnabled: true },
    },
    {
      ...beginner(),
      userName: 'sam_code',
      firstName: 'Sam',
      lastName: 'Code',
      email: 'sam.code@mail.example',
      phone: '2065554567',
      address: home('221 Pine Street', 'Seattle', 'WA', '98101'),
      accountId: '9007199254740993004',
      cardEndingIn: '6402',
      needsCode: true,
      needsProof: true,
      bankAccounts: [bankAccount('7201', 'Main', '5508', 90)],
      cards: [newCard('6402', 'Sam', 'Code')],
      account: {
        balanceInCents: 31045,
        statementBalanceInCents: 31045,
        minimumPaymentInCents: 2900,
        creditLimitInCents: 300000,
        dueDate: easternDay(21),
        isPaperless: true,
        rewardsInCents: 1200,
        promoPlans: [],
      },
      settings: {
        isRewardsEnabled: true,
        isDirectDepositEligible: true,
        isBalanceTransferEnabled: true,
        submittedBalanceTransferCount: 1,
      },
    },
    // The only one who is asked anything after sign-in.
    {
      ...beginner(),
      userName: 'eva_moss',
      firstName: 'Eva',
      lastName: 'Moss',
      email: 'eva.moss@mail.example',
      phone: '6085553456',
      address: home('33 Prairie Lane', 'Madison', 'WI', '53703'),
      accountId: '9007199254740993005',
      cardEndingIn: '5518',
      cards: [newCard('5518', 'Eva', 'Moss')],
      account: {
        balanceInCents: 18240,
        statementBalanceInCents: 12600,
        minimumPaymentInCents: 2900,
        creditLimitInCents: 200000,
        dueDate: easternDay(17),
        isPaperless: false,
        rewardsInCents: 610,
        promoPlans: [],
      },
      settings: {
        isRewardsEnabled: true,
        isAccountVantelEligible: true,
        displayEecaNag: true,
        displayPaperlessNagDuringLogin: true,
        eecaEnrollmentStatus: '',
      },
    },
    // Has a card, but no online access yet.
    {
      ...beginner(),
      userName: '',
      firstName: 'Rosa',
      lastName: 'Kim',
      email: '',
      phone: '',
      address: home('5 Inman Square', 'Cambridge', 'MA', '02139'),
      accountId: '9007199254740993006',
      cardEndingIn: '2210',
      cards: [
        newCard('2210', 'Rosa', 'Kim'),
        newCard('3301', 'Minho', 'Kim', { isPrimary: false }),
        newCard('3302', 'Sora', 'Kim', { isPrimary: false }),
      ],
      account: {
        balanceInCents: 0,
        statementBalanceInCents: 0,
        minimumPaymentInCents: 0,
        creditLimitInCents: 250000,
        dueDate: null,
        isPaperless: false,
        rewardsInCents: 0,
        promoPlans: [],
      },
      settings: {},
    },
  ];
}

export const cardNumberOf = ({ cardEndingIn }: Cardholder) => `411111111111${cardEndingIn}`;

/**
 * Who has this card number or user name, and can prove it with the ZIP code of their address and the last digits of their
 * social security number.
 */
export const findCardOwner = (cardholders: Cardholder[], proof: { account: string; zip: string; ssn: string }) =>
  cardholders.find(
    candidate =>
      [cardNumberOf(candidate), signInNameOf(candidate) || undefined].includes(proof.account) &&
      candidate.address.zip === proof.zip &&
      candidate.ssnEndingIn === proof.ssn,
  );

const bankAccount = (id: string, name: string, endingIn: string, ageInDays: number): BankAccount => ({
  id,
  name,
  routing: '011000138',
  accountNumber: `00012${endingIn}`,
  lastUpdated: `${easternDay(-ageInDays)}T10:15:00`,
});

export const newCard = (
  endingIn: string,
  firstName: string,
  lastName: string,
  differences: Partial<Card> = {},
): Card => ({
  id: `900719925474099${endingIn}`,
  endingIn,
  firstName,
  lastName,
  isPrimary: true,
  isActivated: false,
  isLocked: false,
  allowsRecurringChargesWhenLocked: true,
  ...differences,
});

const home = (addressLine1: string, city: string, state: string, zip: string) => ({
  addressLine1,
  addressLine2: '',
  city,
  state,
  zip,
  country: 'US',
});

export const signInNameOf = ({ newUserName, userName }: Cardholder) => newUserName ?? userName;

export const findByUserName = (cardholders: Cardholder[], userName = '') =>
  cardholders.find(candidate => userName && signInNameOf(candidate) === userName);
