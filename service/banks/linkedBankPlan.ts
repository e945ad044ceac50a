import { checkingAndCardPlan, type BankCustomerPlan } from './bankCustomerPlan.ts';
import { paycheckAndBillsOf, smallSubscriptions } from './contracts.ts';
import { randomFrom } from './random.ts';

export interface LinkedBank {
  institution: string;
  linkedOn: string;
  /**
   * A number that no other customer of any bank has. It decides the last digits of the account
   * numbers, so that these differ.
   */
  number?: number;
  /**
   * The number of customers that the bank had before this one. It decides the balances and
   * purchases, so that two customers of one bank get different ones.
   */
  customer?: number;
  /**
   * Identifies the person who owns the accounts. The person's employer and bills depend on this
   * number.
   */
  person?: number;
  /** Whether the person's paycheck and bills go through another bank, their main bank. */
  isSecondary?: boolean;
  /** The name under which older versions have stored `isSecondary`. */
  isBeside?: boolean;
  /**
   * Numbers the secondary banks of a household from 0, so that they get different small
   * subscriptions.
   */
  place?: number;
  /**
   * The day on which the person linked their first main bank. It stays the same when another bank
   * becomes the main bank, so that yearly bills keep their dates.
   */
  contractsSince?: string;
}

export const isSecondary = (bank: LinkedBank): boolean =>
  bank.isSecondary ?? bank.isBeside ?? false;

const LOW_BALANCE = 3215;

/** The share of a person's usual purchases that they make with a secondary bank. */
const SECONDARY_PURCHASES = 0.1;

/** Reduces a plan to one account, which pays for everything and has no recurring charges. */
function only(plan: BankCustomerPlan, key: string, opening: number): BankCustomerPlan {
  const account = plan.accounts.find((entry) => entry.key === key)!;
  return {
    ...plan,
    accounts: [{ ...account, opening }],
    charges: [],
    busyness: 0.1,
    checking: key,
    pays: { everyday: key, groceriesCard: key, travelCard: key, debit: key },
  };
}

/**
 * Gives all accounts different last digits, and the customers of one bank different balances and
 * purchases.
 */
function numbered(plan: BankCustomerPlan, number: number, customer: number): BankCustomerPlan {
  const name = customer > 0 ? `${plan.name}_${customer}` : plan.name;
  const share = customer > 0 ? randomFrom(name).between(60, 130) / 100 : 1;
  return {
    ...plan,
    name,
    accounts: plan.accounts.map((account) => ({
      ...account,
      number: String(Number(account.number) + ((number * 137) % 1000)),
      opening: Math.round(account.opening * share),
      ...(account.originalAmount && { originalAmount: Math.round(account.originalAmount * share) }),
    })),
  };
}

/**
 * Whether the bank can receive the paycheck and pay the bills. Copperline has only cards, and the
 * account at Bluefield is almost empty.
 */
export const canBeMain = ({ institution }: LinkedBank): boolean =>
  !['copperline', 'bluefield'].includes(institution);

/** Returns the person's paycheck and bills, even if these go through another bank. */
export const billsOf = ({ person = 0, linkedOn, contractsSince = linkedOn }: LinkedBank) =>
  paycheckAndBillsOf(person, contractsSince);

/** Plans a user's accounts and recurring charges at a bank that they link in the app. */
export function linkedBankPlan(bank: LinkedBank): BankCustomerPlan {
  const { institution, number = 0, customer = 0, person = 0, place } = bank;
  const plan = numbered(checkingAndCardPlan(1, institution), number, customer);
  if (institution === 'copperline') return only(plan, 'card', 40_000);
  if (institution === 'bluefield')
    return { ...only(plan, 'checking', LOW_BALANCE), fixedBalance: LOW_BALANCE };
  const own = place === undefined ? [] : smallSubscriptions(person, place);
  if (!isSecondary(bank)) return { ...plan, charges: [...billsOf(bank), ...own] };
  const { opening } = plan.accounts.find(({ key }) => key === plan.checking)!;
  return { ...plan, charges: own, busyness: SECONDARY_PURCHASES, refilledTo: opening };
}
