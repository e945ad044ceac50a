import { measuredPlan, type BankCustomerPlan } from './bankCustomerPlan.ts';
import { contractsOf, smallContracts } from './contracts.ts';
import { randomFrom } from './random.ts';

export interface LinkedBank {
  institution: string;
  linkedOn: string;
  /** Tells all customers of all banks apart, by their digits. */
  number?: number;
  /** How many others this bank had before. What they own, and what they buy, is not the same. */
  customer?: number;
  /** Numbers the people: who employs them, and what they pay for, follows from it. */
  person?: number;
  /** Whether the person's paycheck and bills go through another bank, their main bank. */
  isSecondary?: boolean;
  /** The name under which older versions have stored `isSecondary`. */
  isBeside?: boolean;
  /**
   * Numbers a household's banks from 0, without the first one of each person. It decides which small
   * subscriptions a bank has.
   */
  place?: number;
  /** The day on which the person's first main bank was linked. It decides when yearly bills are due. */
  contractsSince?: string;
}

export const isSecondary = (bank: LinkedBank): boolean =>
  bank.isSecondary ?? bank.isBeside ?? false;

const LOW_BALANCE = 3215;

/** Of what somebody usually buys, when they mostly pay by another bank. */
const SECONDARY_PURCHASES = 0.1;

/** One account pays for everything, and nothing comes regularly. */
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

/** No two accounts have the same digits, and no two customers of a bank own or buy the same. */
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

/** Copperline has only cards, and the account at Bluefield is almost empty. */
export const canBeMain = ({ institution }: LinkedBank): boolean =>
  !['copperline', 'bluefield'].includes(institution);

/** Returns the paycheck and the bills of a person, whichever of their banks has them. */
export const billsOf = ({ person = 0, linkedOn, contractsSince = linkedOn }: LinkedBank) =>
  contractsOf(person, contractsSince);

/** What a bank brings when it is linked in the app. */
export function linkedBankPlan(bank: LinkedBank): BankCustomerPlan {
  const { institution, number = 0, customer = 0, person = 0, place } = bank;
  const plan = numbered(measuredPlan(1, institution), number, customer);
  if (institution === 'copperline') return only(plan, 'card', 40_000);
  if (institution === 'bluefield')
    return { ...only(plan, 'checking', LOW_BALANCE), keeps: LOW_BALANCE };
  const own = place === undefined ? [] : smallContracts(person, place);
  if (!isSecondary(bank)) return { ...plan, charges: [...billsOf(bank), ...own] };
  const { opening } = plan.accounts.find(({ key }) => key === plan.checking)!;
  return { ...plan, charges: own, busyness: SECONDARY_PURCHASES, refilledTo: opening };
}
