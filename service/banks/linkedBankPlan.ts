import { measuredPlan, type BankCustomerPlan, type PlannedCharge } from './bankCustomerPlan.ts';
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
  /** Whether another bank has this person's pay and bills. It may take them over, or pass them on. */
  isBeside?: boolean;
  /** How many others of theirs were beside one before. */
  place?: number;
  /** Since when their contracts run, where another bank had them. */
  contractsSince?: string;
}

const LOW_BALANCE = 3215;

/** Of what somebody usually buys, when they mostly pay by another bank. */
const PURCHASES_BESIDE = 0.1;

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

/** What a person is paid and pays for, by whichever bank. None at those that can't have it. */
export const billsOf = ({ institution, person, ...bank }: LinkedBank): PlannedCharge[] =>
  ['copperline', 'bluefield'].includes(institution)
    ? []
    : contractsOf(person ?? 0, bank.contractsSince ?? bank.linkedOn);

/** What a bank brings when it is linked in the app. */
export function linkedBankPlan(bank: LinkedBank): BankCustomerPlan {
  const { institution, number = 0, customer = 0, isBeside } = bank;
  const plan = numbered(measuredPlan(1, institution), number, customer);
  if (institution === 'copperline') return only(plan, 'card', 40_000);
  if (institution === 'bluefield')
    return { ...only(plan, 'checking', LOW_BALANCE), keeps: LOW_BALANCE };
  const own = isBeside === undefined ? [] : smallContracts(bank.person ?? 0, bank.place ?? 0);
  if (!isBeside) return { ...plan, charges: [...billsOf(bank), ...own] };
  const { opening } = plan.accounts.find(({ key }) => key === plan.checking)!;
  return { ...plan, charges: own, busyness: PURCHASES_BESIDE, refilledTo: opening };
}
