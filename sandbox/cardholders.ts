import { type Entry, entry, payment } from './accountBook';
import { type Brand, isCoBrand } from './brands';
import { easternDay } from './easternDay';
import { pastEntries, purchase, purchases } from './pastEntries';

/** Who can sign in, and what their accounts look like. Everyone's password is `sandboxPassword` at first. */
export const sandboxPassword = 'Sandbox-2024!';
export const sandboxCode = '123456';

/** What belongs to somebody rather than to one of their accounts: it is the same for all their cards. */
interface Person {
  /** With which they sign in since they have changed it; the sandbox goes on knowing them by the first one. */
  newUserName?: string;
  password: string;
  /** Nobody may go back to one of them. */
  formerPasswords: string[];
  /** A month ago when not given. */
  passwordChangedOn?: string;
  /** The times, the newest last. */
  signIns: string[];
  firstName: string;
  middleInitial: string;
  lastName: string;
  suffix?: string;
  email: string;
  /** The mobile phone. */
  phone: string;
  otherPhones?: { type: string; number: string }[];
  address: { addressLine1: string; addressLine2: string; city: string; state: string; zip: string; country: string };
  isEmailConfirmed: boolean;
  isMobilePhoneConfirmed: boolean;
  /** The last digits of the social security number, with which people prove who they are. */
  ssnEndingIn: string;
  /** Signs in with a one-time code besides the password. */
  needsCode: boolean;
}

export interface Cardholder extends Person {
  /** Empty for somebody who has not registered for online access yet. */
  userName: string;
  accountId: string;
  /** The brand of its cards: the first one for which the app has asked. */
  brandId?: string;
  /** The last digits of the holder's own card: a new card changes them. */
  cardEndingIn: string;
  /** Has to prove who they are before the bank does what could be somebody else's wish; `askForProof` asks. */
  needsProof: boolean;
  account: Account;
  /** What has been bought and paid, in any order; payments that were scheduled are not among them. */
  entries: Entry[];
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
  creditLimitInCents: number;
  /** The bank has not decided yet whether it gives more. */
  hasAskedForCredit?: boolean;
  /** One of the days on which payments are due, a month apart. Null for who has never owed anything. */
  dueDate: string | null;
  /** The day of the month to which it is about to move. */
  pendingDueDay?: number;
  isPaperless: boolean;
  rewardsInCents: number;
  /** They are part of the balance; `figuresOf` tells what is left of them. */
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
  formerPasswords: [],
  signIns: [],
  middleInitial: '',
  isEmailConfirmed: true,
  isMobilePhoneConfirmed: true,
  ssnEndingIn: '6789',
  needsCode: false,
  ...newAccount(),
});

/** Nothing has been done with it yet. */
const newAccount = () => ({
  needsProof: false,
  entries: [],
  bankAccounts: [],
  scheduledPayments: [],
  autopay: null,
  redemptions: [],
  pendingProtection: undefined,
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
      address: home('27 Elm Street', 'Portland', 'ME', '04101'),
      accountId: '9007199254740993001',
      cardEndingIn: '4821',
      bankAccounts: [
        bankAccount('7001', 'Household', '4455', 400),
        bankAccount('7002', 'Everyday', '8820', 200),
        bankAccount('7003', 'Holidays', '1093', 30),
      ],
      scheduledPayments: [
        { id: '610000', bankAccountId: '7001', amountInCents: 5000, day: easternDay(-1), type: 'OTHER' },
        { id: '610001', bankAccountId: '7001', amountInCents: 5000, day: easternDay(5), type: 'OTHER' },
      ],
      // Owes $1,248.37; the last statement said $986.12.
      entries: pastEntries({
        dueDate: easternDay(12),
        recent: { cents: 23775, count: 32 },
        spentInCents: Array.from({ length: 25 }, (_, month) => 41612 + 3190 * (month % 5)),
        keptInCents: 57000,
        returnedPayment: 2,
        others: [
          pending(purchase(7, easternDay(-1), 4799)),
          pending(purchase(4, easternDay(-1), 3125)),
          pending(purchase(9, easternDay(-2), 12900)),
          // The lamp went back: a message tells of the refund.
          {
            ...purchase(2, easternDay(-9), 12468),
            items: ['Table lamp, brass', 'Linen cushion', 'Gift wrap'],
          },
          entry(easternDay(0), 'CREDIT', -10018, 'HARBOR HOME 0114', 'Harbor Home'),
          // Those of the promotional plans.
          purchase(6, easternDay(-60), 18000),
          purchase(2, easternDay(-345), 60000),
        ],
      }),
      autopay: { id: '640001', type: 'FIX', amountInCents: 10000, bankAccountId: '7002' },
      cards: [newCard('4821', 'Jane', 'Roe'), newCard('7730', 'Paul', 'Roe', { isPrimary: false })],
      account: {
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
      isEmailConfirmed: false,
      isMobilePhoneConfirmed: false,
      accountId: '9007199254740993002',
      cardEndingIn: '1177',
      cards: [newCard('1177', 'Omar', 'Lee')],
      account: {
        creditLimitInCents: 150000,
        dueDate: null,
        isPaperless: false,
        rewardsInCents: 0,
        promoPlans: [],
      },
      settings: {
        isRewardsEnabled: true,
        accountTooNew: true,
        addAuthBuyerAllowed: false,
        isBPATermsAgreed: false,
        isCardReplacementAllowed: false,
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
      // Owes $2,315.80; the last statement said $2,240.15.
      entries: pastEntries({
        dueDate: easternDay(-9),
        recent: { cents: 0, count: 0 },
        spentInCents: [88015, 136000, 64230],
        returnedPayment: 0,
        lockedOn: easternDay(-10),
        // Recurring charges pass.
        others: [
          entry(easternDay(-1), 'PRCH', 1799, 'STREAMLINE TV', 'Streamline TV'),
          entry(easternDay(-2), 'PRCH', 5766, 'LONE STAR MOBILE', 'Lone Star Mobile'),
        ],
      }),
      // Leaves the $3.75 of what the purchases have earned.
      redemptions: [{ type: 'ACHS', amountInCents: 5539, day: easternDay(-11) }],
      cards: [newCard('3090', 'Ana', 'Diaz', { isLocked: true })],
      account: {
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
      // Owes the $310.45 of the last statement, and has paid what was bought since then.
      entries: pastEntries({
        dueDate: easternDay(14),
        recent: { cents: 0, count: 0 },
        spentInCents: [31045, 24890, 40215, 18760, 35500, 27340],
        others: [
          ...purchases(easternDay(-11), easternDay(-2), 18420, 15),
          payment(easternDay(-1), 18420),
          entry(easternDay(-75), 'TRANSFER', 40000, 'BALANCE TRANSFER', 'Northfield Bank'),
          entry(easternDay(-75), 'FEE', 1600, 'BALANCE TRANSFER FEE', 'Northfield Bank'),
        ],
      }),
      // Leaves the $12.00 of what the purchases have earned.
      redemptions: [{ type: 'ACHS', amountInCents: 2725, day: easternDay(-40) }],
      cards: [newCard('6402', 'Sam', 'Code')],
      account: {
        creditLimitInCents: 300000,
        dueDate: easternDay(14),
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
      // Owes $182.40; the last statement said $126.00.
      entries: pastEntries({
        dueDate: easternDay(17),
        recent: { cents: 5640, count: 5 },
        spentInCents: [12600, 9480],
      }),
      cards: [newCard('5518', 'Eva', 'Moss')],
      account: {
        creditLimitInCents: 200000,
        dueDate: easternDay(17),
        isPaperless: false,
        rewardsInCents: 553,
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
      // Owes $343.15; the last statement said $286.40.
      entries: pastEntries({
        dueDate: easternDay(19),
        recent: { cents: 5675, count: 4 },
        spentInCents: [28640, 31275, 19830, 26410],
      }),
      cards: [
        newCard('2210', 'Rosa', 'Kim'),
        newCard('3301', 'Minho', 'Kim', { isPrimary: false }),
        newCard('3302', 'Sora', 'Kim', { isPrimary: false }),
      ],
      account: {
        creditLimitInCents: 250000,
        dueDate: easternDay(19),
        isPaperless: false,
        rewardsInCents: 2235,
        promoPlans: [],
      },
      settings: { isRewardsEnabled: true },
    },
  ];
}

/** A small account for the card of one more brand, which pays only in that store. */
export function furtherAccountOf(holder: Cardholder, { id, name }: Brand, cardEndingIn: string): Cardholder {
  const dueDate = easternDay(19);
  // No two of them owe the same.
  const more = 100 * (Number(cardEndingIn) % 100);
  const spentInCents = [14985 + more, 8240, 21160];
  const entries = pastEntries({ dueDate, recent: { cents: 6420 + more, count: 2 }, spentInCents });
  const earned = entries.map(({ category, amountInCents }) => (category === 'PRCH' ? amountInCents * 0.02 : 0));
  const rewardsInCents = earned.reduce((sum, cents) => sum + Math.round(cents), 0);
  const inStore = { description: name.toUpperCase(), place: name };
  return {
    ...holder,
    ...newAccount(),
    userName: `${holder.userName}@${id}`,
    newUserName: signInNameOf(holder),
    accountId: `900719925474100${cardEndingIn}`,
    brandId: id,
    cardEndingIn,
    bankAccounts: [bankAccount('7301', 'Checking', '6614', 90)],
    entries: entries.map(bought => (bought.category === 'PRCH' && !isCoBrand(id) ? { ...bought, ...inStore } : bought)),
    cards: [newCard(cardEndingIn, holder.firstName, holder.lastName)],
    account: { creditLimitInCents: 120000, dueDate, isPaperless: false, rewardsInCents, promoPlans: [] },
    settings: { isRewardsEnabled: true },
  };
}

export const cardNumberOf = ({ cardEndingIn }: Cardholder) => `411111111111${cardEndingIn}`;

/**
 * Who has this card number or user name, and can prove it with the ZIP code of their address and the last digits of their
 * social security number.
 */
export const findCardOwner = (cardholders: Cardholder[], proof: { account: string; zip: string; ssn: string }) =>
  cardholders.find(
    candidate =>
      [cardNumberOf(candidate), signInNameOf(candidate) || undefined].includes(proof.account.toLowerCase()) &&
      candidate.address.zip === proof.zip &&
      candidate.ssnEndingIn === proof.ssn,
  );

/** The shop has asked for the money, and gets it in a few days. */
const pending = (bought: Entry): Entry => ({ ...bought, postingDay: easternDay(2) });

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

export const streetOf = ({ addressLine1, addressLine2 }: Cardholder['address']) =>
  [addressLine1, addressLine2].filter(Boolean).join(', ');

export const signInNameOf = ({ newUserName, userName }: Cardholder) => newUserName ?? userName;

/** Somebody's accounts, one for each brand whose card they have used. */
export const accountsOf = (cardholders: Cardholder[], userName = '') =>
  cardholders.filter(candidate => userName && signInNameOf(candidate) === userName);

export function changePerson(cardholders: Cardholder[], cardholder: Cardholder, changes: Partial<Person>) {
  for (const account of accountsOf(cardholders, signInNameOf(cardholder))) Object.assign(account, changes);
}

export const hasHadPassword = ({ password, formerPasswords }: Cardholder, candidate: string) =>
  [password, ...formerPasswords].includes(candidate);

export function changePassword(cardholders: Cardholder[], cardholder: Cardholder, password: string) {
  const formerPasswords = [cardholder.password, ...cardholder.formerPasswords];
  changePerson(cardholders, cardholder, { password, formerPasswords, passwordChangedOn: easternDay(0) });
}
