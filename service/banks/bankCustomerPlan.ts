import { INSTITUTIONS } from '../domains/accounts/institutions.ts';
import { addDays, addMonths, startOfMonth } from '../support/days.ts';

export interface PlannedAccount {
  key: string;
  institution: string;
  /** Whether the account exists at the bank, but is not linked at first. */
  isUnlinked?: boolean;
  name: string;
  number: string | null;
  category: 'cash' | 'credit' | 'investment' | 'loan';
  customType: string;
  /**
   * Cents in the account when the history begins. For cards and loans, cents that the user owes.
   */
  opening: number;
  creditLimit?: number;
  apr?: number;
  /** The day of the month on which a card's statement closes. The card is paid 21 days later. */
  closingDay?: number;
  loanKind?: 'auto' | 'student' | 'personal';
  originalAmount?: number;
  originationDate?: string;
  /**
   * The investments in the account. `share` is an investment's part of the balance, such as 0.82.
   */
  holdings?: [ticker: string | null, name: string, quantity: number, share: number, type: string][];
}

export interface PlannedCharge {
  key: string;
  name: string;
  service: string | null;
  serviceType: string;
  category: string;
  account: string;
  frequency: number;
  anchor: string;
  amount: number;
  /** A lower price that applied before the day `until`. */
  formerPrice?: { amount: number; until: string };
  /** Factors for the amount in each month, from January to December. */
  seasons?: number[];
  start?: string;
  end?: string;
  isIncome?: boolean;
  isNew?: boolean;
  /**
   * If true, the bank does not recognize the transactions as a recurring charge, so no bill is
   * added for them.
   */
  isUndetected?: boolean;
  statement?: string;
  /** The loan that each payment reduces, and by how many cents. */
  loan?: { account: string; principal: number };
  storeName?: string;
  /** The user's own account that receives the money. */
  to?: string;
}

/**
 * A transaction that takes place on the same day of each month, but is not detected as a recurring
 * charge.
 */
export type MonthlyTransaction = [
  day: number,
  account: string,
  amount: number,
  name: string,
  category: string,
  type: string,
];

export interface BankCustomerPlan {
  name: string;
  accounts: PlannedAccount[];
  charges: PlannedCharge[];
  monthly?: MonthlyTransaction[];
  /**
   * The fixed balance of the checking account, in cents. Every day, a transfer to or from an
   * unlinked bank restores it.
   */
  fixedBalance?: number;
  /**
   * The cents to which the checking account is topped up each month. Needed if the paycheck goes to
   * another bank.
   */
  refilledTo?: number;
  /** The number of purchases, compared with those in `familyPlan`: 0.1 means a tenth. */
  busyness: number;
  travels: boolean;
  /** The accounts that pay for purchases. `everyday` pays unless a habit names another one. */
  pays: { everyday: string; groceriesCard: string; travelCard: string; debit: string };
  /**
   * The keys of the checking and the savings account. Transfers between them correct the balance of
   * `checking` if it is too high or too low.
   */
  checking: string;
  savings: string | null;
  /**
   * An account whose connection to its bank is broken. `lastDay` is the last day whose transactions
   * have arrived.
   */
  broken?: { account: string; lastDay: string };
}

const HEATING = [1.9, 1.8, 1.4, 1, 0.6, 0.4, 0.35, 0.35, 0.45, 0.8, 1.3, 1.7];
const COOLING = [0.95, 0.9, 0.85, 0.8, 0.9, 1.25, 1.55, 1.5, 1.1, 0.85, 0.85, 0.95];
const WATERING = [0.85, 0.85, 0.9, 0.95, 1.1, 1.3, 1.4, 1.35, 1.1, 0.95, 0.85, 0.85];

type Specialty = Omit<PlannedAccount, 'institution'>;

const STUDENT_LOAN = { category: 'loan', customType: 'loan', loanKind: 'student' } as const;

const SPECIALTIES: Record<string, Specialty[]> = {
  highland: [
    {
      key: 'mortgage',
      name: 'Highland Home Loan',
      number: '3000',
      category: 'loan',
      customType: 'mortgage',
      opening: 21_486_250,
      apr: 5.125,
      originalAmount: 24_000_000,
      originationDate: '2021-04-12',
    },
  ],
  edwell: [
    {
      ...STUDENT_LOAN,
      key: 'undergraduate',
      name: 'Undergraduate Student Loan',
      number: '3100',
      opening: 612_480,
      apr: 3.76,
      originalAmount: 1_400_000,
      originationDate: '2016-08-22',
    },
    {
      ...STUDENT_LOAN,
      key: 'graduate',
      name: 'Graduate Student Loan',
      number: '3200',
      opening: 842_015,
      apr: 6.08,
      originalAmount: 1_200_000,
      originationDate: '2019-08-26',
    },
  ],
  meridian: [
    {
      key: 'brokerage',
      name: 'Meridian Brokerage',
      number: '3300',
      category: 'investment',
      customType: 'investment',
      opening: 1_862_040,
      holdings: [[null, 'Balanced Index Fund', 412.6, 1, 'mutual fund']],
    },
  ],
};

/** Returns the accounts that a bank has besides a checking account and a card, such as loans. */
const specialties = (institution: string): PlannedAccount[] =>
  (SPECIALTIES[institution] ?? []).map((account) => ({ ...account, institution }));

/**
 * Plans the accounts and charges of a family with two paychecks and a house. One-time events, such
 * as a price increase, are planned relative to the day `madeOn`.
 */
export function familyPlan(madeOn: string): BankCustomerPlan {
  const month = startOfMonth(madeOn);
  const inMonth = (offset: number, day: number) => addDays(addMonths(month, offset), day - 1);
  /** Returns a date for a recurring charge. Only its day of the month matters. */
  const on = (day: number) => `2024-01-${String(day).padStart(2, '0')}`;

  const subscription = (
    key: string,
    name: string,
    amount: number,
    day: number,
    more: Partial<PlannedCharge> = {},
  ): PlannedCharge => ({
    key,
    name,
    service: key,
    serviceType: 'subscription',
    category: 'entertainment_recreation',
    account: 'visa',
    frequency: 12,
    anchor: on(day),
    amount,
    ...more,
  });
  const bill = (
    key: string,
    name: string,
    amount: number,
    day: number,
    more: Partial<PlannedCharge> = {},
  ): PlannedCharge =>
    subscription(key, name, amount, day, {
      serviceType: 'bill',
      category: 'bills_utilities',
      account: 'checking',
      ...more,
    });

  return {
    name: 'family',
    accounts: [
      {
        key: 'checking',
        institution: 'harborview',
        name: 'Everyday Checking',
        number: '4821',
        category: 'cash',
        customType: 'checking',
        opening: 612_340,
      },
      {
        key: 'savings',
        institution: 'harborview',
        name: 'Rainy Day Savings',
        number: '7730',
        category: 'cash',
        customType: 'saving',
        opening: 1_482_075,
      },
      {
        key: 'visa',
        institution: 'harborview',
        name: 'Harborview Rewards Card',
        number: '1142',
        category: 'credit',
        customType: 'credit',
        opening: 86_410,
        creditLimit: 1_200_000,
        apr: 21.24,
        closingDay: 12,
      },
      {
        key: 'mortgage',
        institution: 'harborview',
        name: 'Home Mortgage',
        number: '9005',
        category: 'loan',
        customType: 'mortgage',
        opening: 28_640_512,
        apr: 3.875,
        originalAmount: 34_000_000,
        originationDate: '2018-06-15',
      },
      {
        key: 'family_checking',
        institution: 'northline',
        name: 'Family Checking',
        number: '3317',
        category: 'cash',
        customType: 'checking',
        opening: 284_905,
      },
      {
        key: 'car_loan',
        institution: 'northline',
        name: 'Auto Loan',
        number: '6620',
        category: 'loan',
        customType: 'loan',
        loanKind: 'auto',
        opening: 1_796_233,
        apr: 5.49,
        originalAmount: 2_650_000,
        originationDate: '2022-09-02',
      },
      {
        key: 'cash_back',
        institution: 'summit',
        name: 'Summit Cash Back',
        number: '5508',
        category: 'credit',
        customType: 'credit',
        opening: 64_118,
        creditLimit: 900_000,
        apr: 23.99,
        closingDay: 24,
      },
      {
        key: 'travel_card',
        institution: 'crestline',
        name: 'Crestline Travel Card',
        number: '9034',
        category: 'credit',
        customType: 'credit',
        opening: 31_255,
        creditLimit: 700_000,
        apr: 24.74,
        closingDay: 5,
      },
      {
        key: 'brokerage',
        institution: 'meridian',
        name: 'Individual Brokerage',
        number: '2210',
        category: 'investment',
        customType: 'investment',
        opening: 2_915_480,
        holdings: [
          ['VTI', 'Total Stock Market ETF', 68.412, 0.58, 'etf'],
          ['VXUS', 'Total International Stock ETF', 92.05, 0.19, 'etf'],
          ['BND', 'Total Bond Market ETF', 61.7, 0.14, 'fixed income'],
          ['AAPL', 'Apple Inc.', 9, 0.06, 'equity'],
          [null, 'Cash', 1, 0.03, 'cash'],
        ],
      },
      {
        key: 'retirement',
        institution: 'meridian',
        name: 'Retirement Plan',
        number: '8841',
        category: 'investment',
        customType: 'investment',
        opening: 11_804_300,
        holdings: [
          [null, 'Target Retirement 2045 Fund', 2310.44, 0.82, 'mutual fund'],
          [null, 'Stable Value Fund', 1804.2, 0.18, 'fixed income'],
        ],
      },
      {
        key: 'student_loan',
        institution: 'edwell',
        name: 'Student Loan',
        number: '0417',
        category: 'loan',
        customType: 'loan',
        loanKind: 'student',
        opening: 1_384_760,
        apr: 4.53,
        originalAmount: 2_900_000,
        originationDate: '2013-08-20',
      },
      {
        key: 'cash',
        institution: 'manual',
        name: 'Cash at Home',
        number: null,
        category: 'cash',
        customType: 'unknown',
        opening: 34_000,
      },
      // More loans at Edwell, which the user can link later. One of them can then replace a loan
      // that the user has entered manually.
      ...specialties('edwell').map((loan) => ({ ...loan, isUnlinked: true })),
    ],
    charges: [
      {
        key: 'paycheck_sam',
        name: 'Lakeside Health',
        service: 'lakeside-health',
        serviceType: 'income',
        category: 'income',
        account: 'checking',
        frequency: 24,
        anchor: on(15),
        amount: -348_216,
        isIncome: true,
        statement: 'LAKESIDE HEALTH DES:PAYROLL',
      },
      {
        key: 'paycheck_daniel',
        name: 'Maple County Schools',
        service: 'maple-schools',
        serviceType: 'income',
        category: 'income',
        account: 'family_checking',
        frequency: 26,
        anchor: '2024-01-05',
        amount: -224_730,
        isIncome: true,
        statement: 'MAPLE CNTY SCHOOLS DIR DEP',
      },
      subscription('netflix', 'Netflix', 1799, 8, {
        formerPrice: { amount: 1549, until: inMonth(-2, 1) },
      }),
      subscription('spotify', 'Spotify', 1999, 17, {
        formerPrice: { amount: 1699, until: inMonth(-5, 1) },
      }),
      subscription('disney-plus', 'Disney+', 1599, 21),
      subscription('youtube-premium', 'YouTube Premium', 1399, 27),
      subscription('icloud', 'iCloud+', 299, 3, { category: 'software' }),
      subscription('new-york-times', 'The New York Times', 1700, 11, { category: 'education' }),
      subscription('adobe', 'Adobe Creative Cloud', 2299, 14, { category: 'software' }),
      subscription('game-pass', 'Xbox Game Pass', 1699, 19),
      subscription('anytime-fitness', 'Anytime Fitness', 4499, 2, {
        category: 'health_fitness',
        account: 'cash_back',
      }),
      subscription('peacock-tv', 'Peacock', 799, 15),
      subscription('planet-fitness', 'Planet Fitness', 1500, 17, { category: 'health_fitness' }),
      subscription('bright-box', 'Bright Box Club', 1200, 22, { service: null }),
      subscription('amazon-prime', 'Amazon Prime', 13_900, 9, {
        category: 'shopping',
        frequency: 1,
        anchor: '2024-04-09',
      }),
      subscription('dropbox', 'Dropbox', 11_988, 26, {
        category: 'software',
        frequency: 1,
        anchor: '2024-09-26',
      }),
      subscription('calm', 'Calm', 699, 23, {
        category: 'health_fitness',
        serviceType: 'bundled',
        storeName: 'App Store',
        statement: 'APPLE.COM/BILL',
      }),
      subscription('icloud_daniel', 'iCloud+ (Daniel)', 99, 18, {
        service: 'icloud',
        category: 'software',
      }),
      subscription('app-store', 'App Store', 1297, 12, {
        category: 'software',
        serviceType: 'bundled',
        storeName: 'App Store',
        statement: 'APPLE.COM/BILL',
      }),
      subscription('audible', 'Audible', 1495, 24, { end: inMonth(-10, 1) }),
      subscription('substack', 'Substack', 800, 1, {
        category: 'education',
        anchor: addDays(madeOn, -6),
        start: addDays(madeOn, -6),
        isNew: true,
      }),
      subscription('hulu', 'Hulu', 1799, 6, { end: inMonth(-5, 1) }),
      subscription('hello-fresh', 'HelloFresh', 7194, 4, {
        category: 'groceries',
        frequency: 52,
        anchor: '2024-01-04',
        end: inMonth(-8, 12),
      }),
      subscription('peloton', 'Peloton App', 1299, 16, {
        category: 'health_fitness',
        end: inMonth(-1, 1),
      }),
      bill('mortgage_payment', 'Harborview Mortgage', 214_837, 1, {
        service: 'harborview',
        category: 'home_housing',
        statement: 'HARBORVIEW MORTGAGE PYMT',
        loan: { account: 'mortgage', principal: 92_310 },
      }),
      bill('car_payment', 'Northline Auto Loan', 38_902, 18, {
        service: 'northline',
        category: 'loan_repayment',
        account: 'family_checking',
        statement: 'NORTHLINE CU AUTO LOAN',
        loan: { account: 'car_loan', principal: 30_685 },
      }),
      bill('student_payment', 'Edwell Student Loans', 28_641, 22, {
        service: 'edwell',
        category: 'loan_repayment',
        statement: 'EDWELL SERVICING STDNT LN',
        loan: { account: 'student_loan', principal: 23_414 },
      }),
      bill('after-school', 'Maple Grove After School', 42_000, 5, {
        category: 'family_care',
        account: 'family_checking',
      }),
      bill('verizon', 'Verizon Wireless', 16_420, 13, { account: 'cash_back' }),
      bill('xfinity', 'Xfinity', 8999, 20, {
        account: 'cash_back',
        formerPrice: { amount: 7999, until: inMonth(-3, 1) },
      }),
      bill('geico', 'GEICO', 14_860, 7, { category: 'auto_transport', account: 'cash_back' }),
      bill('state-farm', 'State Farm', 38_475, 10, { frequency: 4, anchor: '2024-02-10' }),
      bill('to_savings', 'Transfer to Savings', 40_000, 2, {
        service: null,
        serviceType: 'internal_transfer',
        category: 'savings_transfer',
        statement: 'ONLINE TRANSFER TO SAV 7730',
        to: 'savings',
      }),
      bill('to_joint', 'Transfer to Everyday Checking', 240_000, 8, {
        service: null,
        serviceType: 'internal_transfer',
        category: 'transfer',
        account: 'family_checking',
        statement: 'ACH TRANSFER HARBORVIEW 4821',
        to: 'checking',
      }),
      bill('to_brokerage', 'Meridian Investments', 50_000, 10, {
        service: null,
        serviceType: 'transfer',
        category: 'investment',
        statement: 'MERIDIAN INV DES:INVESTMENT',
        to: 'brokerage',
      }),
      bill('badger-power', 'Badger Power & Light', 13_450, 16, {
        serviceType: 'utility',
        seasons: COOLING,
      }),
      bill('valley-gas', 'Valley Gas', 8460, 25, { serviceType: 'utility', seasons: HEATING }),
      bill('city-water', 'City Water Utility', 6180, 28, {
        serviceType: 'utility',
        seasons: WATERING,
      }),
    ],
    monthly: [
      [1, 'checking', 1200, 'Monthly Service Fee', 'fees', 'fee'],
      [2, 'visa', 187, 'Foreign Transaction Fee', 'fees', 'fee'],
      [3, 'cash_back', 1426, 'Interest Charged', 'fees', 'interest'],
      [4, 'family_checking', 300, 'Paper Statement Fee', 'fees', 'fee'],
      [1, 'checking', 6500, 'Payment to M. Alvarez', 'other', 'payment'],
      [2, 'visa', 1875, 'Corner Stand 0412', 'other', 'purchase'],
      [3, 'family_checking', 2400, 'Online Payment 7731', 'other', 'payment'],
      [4, 'visa', 3240, 'Lakefront Kiosk', 'other', 'purchase'],
      [1, 'visa', 5498, 'Maple Outfitters', 'shopping', 'purchase'],
      [6, 'checking', 8500, 'Check to Lakeview Piano Studio', 'education', 'check'],
      [5, 'visa', -2199, 'Maple Outfitters', 'shopping', 'refund'],
    ],
    busyness: 1,
    travels: true,
    pays: {
      everyday: 'visa',
      groceriesCard: 'cash_back',
      travelCard: 'travel_card',
      debit: 'family_checking',
    },
    checking: 'checking',
    savings: 'savings',
    broken: { account: 'travel_card', lastDay: addDays(madeOn, -9) },
  };
}

/**
 * Plans a checking account and a card at one bank. `busyness` decides how many purchases the
 * customer makes.
 */
export function checkingAndCardPlan(busyness: number, institution = 'lakeshore'): BankCustomerPlan {
  const { shortName } = INSTITUTIONS.find(({ id }) => id === institution)!;
  return {
    // The name is the seed for the random purchases, so two banks of one user need different names.
    name: institution === 'lakeshore' ? 'measured' : `measured_${institution}`,
    accounts: [
      {
        key: 'checking',
        institution,
        name: 'Checking',
        number: '1000',
        category: 'cash',
        customType: 'checking',
        opening: 500_000,
      },
      {
        key: 'card',
        institution,
        name: `${shortName} Card`,
        number: '2000',
        category: 'credit',
        customType: 'credit',
        opening: 40_000,
        creditLimit: Math.round(1_200_000 * busyness),
        apr: 19.99,
        closingDay: 15,
      },
      ...specialties(institution),
    ],
    charges: [
      {
        key: 'paycheck',
        name: 'Lakeside Health',
        service: 'lakeside-health',
        serviceType: 'income',
        category: 'income',
        account: 'checking',
        frequency: 26,
        anchor: '2024-01-05',
        amount: Math.round(-248_000 * busyness),
        isIncome: true,
        statement: 'LAKESIDE HEALTH DES:PAYROLL',
      },
      {
        key: 'netflix',
        name: 'Netflix',
        service: 'netflix',
        serviceType: 'subscription',
        category: 'entertainment_recreation',
        account: 'card',
        frequency: 12,
        anchor: '2024-01-08',
        amount: 1799,
      },
    ],
    busyness,
    travels: false,
    pays: { everyday: 'card', groceriesCard: 'card', travelCard: 'card', debit: 'checking' },
    checking: 'checking',
    savings: null,
  };
}
