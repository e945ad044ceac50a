/*
 * Builds small bank plans, each with one checking account and just enough cards, charges or
 * monthly transactions for one case. `atBank` supplies the defaults, and the entries of
 * `FIXTURE_PLANS` override them. The entries are functions, so that dates can be counted back from
 * the day on which the data is made. Amounts are in cents, positive when money leaves the account.
 */
import { addDays } from '../support/days.ts';
import {
  familyPlan,
  type BankCustomerPlan,
  type MonthlyTransaction,
  type PlannedAccount,
} from './bankCustomerPlan.ts';

type Contents = Partial<BankCustomerPlan> & { cards?: Omit<PlannedAccount, 'institution'>[] };

/**
 * Plans a checking account at one bank. `contents` adds what the test data needs, such as cards and
 * charges.
 */
function atBank(institution: string, name: string, number: string, contents: Contents) {
  // `rest` is spread last, so a given field replaces its default as a whole. `pays`, for example,
  // must name all four uses, because nothing is merged.
  const { cards = [], ...rest } = contents;
  const checking = {
    key: 'checking',
    name,
    number,
    category: 'cash',
    customType: 'checking',
    opening: 480_000,
  } as const;
  return {
    name: `fixture_${institution}`,
    accounts: [checking, ...cards].map((account) => ({ ...account, institution })),
    charges: [],
    busyness: 0,
    travels: false,
    pays: {
      everyday: 'checking',
      groceriesCard: 'checking',
      travelCard: 'checking',
      debit: 'checking',
    },
    checking: 'checking',
    savings: null,
    ...rest,
  } satisfies BankCustomerPlan;
}

const card = (key: string, name: string, number: string, closingDay: number, apr: number) =>
  ({
    key,
    name,
    number,
    closingDay,
    apr,
    category: 'credit',
    customType: 'credit',
    opening: 42_500,
    creditLimit: 800_000,
  }) as const;

/**
 * Returns a monthly transfer into an account without a paycheck. Without this transfer, the account
 * would run out of money.
 */
const topUp = (cents: number): MonthlyTransaction => [
  1,
  'checking',
  -cents,
  'Transfer from Account 6204',
  'transfer',
  'transfer',
];

/**
 * Moves the charges to `checking`, because the family's other accounts do not exist in these
 * plans. A key that the family plan lacks is dropped without an error.
 */
const familyCharges = (madeOn: string, keys: string[]) =>
  familyPlan(madeOn)
    .charges.filter(({ key }) => keys.includes(key))
    .map((charge) => ({ ...charge, account: 'checking' }));

const SUBSCRIPTIONS_AND_BILLS = [
  'netflix',
  'spotify',
  'adobe',
  'anytime-fitness',
  'verizon',
  'xfinity',
  'geico',
  'badger-power',
];

/** The sets of test data that the debug menu imports. */
export const FIXTURE_PLANS = {
  paychecks: (madeOn) =>
    atBank('pinecrest', 'Payroll Checking', '5101', {
      charges: familyCharges(madeOn, ['paycheck_sam', 'paycheck_daniel']),
    }),

  // Both cards have a closing day, so `detectCharges` adds a payment bill for each, due 21 days
  // after closing: day 9 gives an anchor of 2024-01-30, and day 23 gives 2024-02-13.
  credit_cards: () =>
    atBank('copperline', 'Card Payments Checking', '5102', {
      cards: [
        card('everyday', 'Copperline Everyday Card', '6101', 9, 22.49),
        card('groceries', 'Copperline Grocery Card', '6102', 23, 18.99),
      ],
      busyness: 0.3,
      monthly: [topUp(200_000)],
      pays: {
        everyday: 'everyday',
        groceriesCard: 'groceries',
        travelCard: 'everyday',
        debit: 'checking',
      },
    }),

  subscriptions_and_bills: (madeOn) =>
    atBank('oakhurst', 'Bills Checking', '5103', {
      charges: familyCharges(madeOn, SUBSCRIPTIONS_AND_BILLS),
      monthly: [topUp(100_000)],
    }),

  bank_fees: () =>
    atBank('silverlake', 'Basic Checking', '5104', {
      monthly: [
        topUp(40_000),
        [2, 'checking', 1200, 'Monthly Service Fee', 'fees', 'fee'],
        [11, 'checking', 3500, 'Overdraft Fee', 'fees', 'fee'],
        [19, 'checking', 350, 'ATM Fee', 'fees', 'fee'],
      ],
    }),

  // The refund falls on the day before `madeOn`, so it is already in the history. `isUndetected`
  // keeps `detectCharges` from adding a bill for it.
  tax_refund: (madeOn) =>
    atBank('clearwater', 'Refund Checking', '5105', {
      monthly: [topUp(30_000)],
      charges: [
        {
          key: 'refund',
          name: 'IRS Tax Refund',
          statement: 'IRS TREAS 310 DES:TAX REF',
          service: null,
          serviceType: 'income',
          category: 'income',
          account: 'checking',
          frequency: 1,
          anchor: addDays(madeOn, -1),
          amount: -184_300,
          isIncome: true,
          isUndetected: true,
        },
      ],
    }),

  // For data made on 2027-01-20, the last day is 2027-01-11. `createBankCustomer` drops this
  // account's later transactions and balances.
  broken_connection: (madeOn) =>
    atBank('seabright', 'Old Checking', '5106', {
      busyness: 0.1,
      monthly: [topUp(90_000)],
      broken: { account: 'checking', lastDay: addDays(madeOn, -9) },
    }),
} satisfies Record<string, (madeOn: string) => BankCustomerPlan>;

/**
 * `satisfies` keeps the exact keys above, so this is a union of their names and not just `string`.
 */
export type FixtureName = keyof typeof FIXTURE_PLANS;
