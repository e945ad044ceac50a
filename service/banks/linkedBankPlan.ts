import { addDays } from '../support/days.ts';
import { measuredPlan, type BankCustomerPlan, type PlannedCharge } from './bankCustomerPlan.ts';

const LOW_BALANCE = 3215;

const subscription = (
  key: string,
  name: string,
  amount: number,
  more: Partial<PlannedCharge>,
): PlannedCharge => ({
  key,
  name,
  amount,
  service: key,
  serviceType: 'subscription',
  category: 'entertainment_recreation',
  account: 'checking',
  frequency: 12,
  anchor: '2024-01-12',
  ...more,
});

const chargesOf = (linkedOn: string): PlannedCharge[] => [
  subscription('spotify', 'Spotify', 1199, {}),
  // Within the days that a bank delivers, or it would never have been seen.
  subscription('dropbox', 'Dropbox', 11_988, {
    account: 'card',
    frequency: 1,
    anchor: addDays(linkedOn, -40),
  }),
  subscription('yoga', 'Eastside Yoga Studio', 1400, { service: null, frequency: 52 }),
  subscription('verizon', 'Verizon Wireless', 7420, {
    serviceType: 'bill',
    category: 'bills_utilities',
    anchor: '2024-01-19',
  }),
  subscription('badger-power', 'Badger Power & Light', 8235, {
    serviceType: 'utility',
    category: 'bills_utilities',
    anchor: '2024-01-28',
  }),
];

/** One account pays for everything, and nothing comes regularly. */
function only(plan: BankCustomerPlan, key: string, opening: number): BankCustomerPlan {
  const { closingDay: _, ...account } = plan.accounts.find((entry) => entry.key === key)!;
  return {
    ...plan,
    accounts: [{ ...account, opening }],
    charges: [],
    busyness: 0.1,
    checking: key,
    pays: { everyday: key, groceriesCard: key, travelCard: key, debit: key },
  };
}

/** What a bank brings when it is linked in the app. */
export function linkedBankPlan(institution: string, linkedOn: string): BankCustomerPlan {
  const plan = measuredPlan(1, institution);
  if (institution === 'copperline') return only(plan, 'card', 40_000);
  if (institution === 'bluefield')
    return { ...only(plan, 'checking', LOW_BALANCE), keeps: LOW_BALANCE };
  return { ...plan, charges: [...plan.charges, ...chargesOf(linkedOn)] };
}
