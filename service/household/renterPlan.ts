/*
 * Derives the renter's plan from measuredPlan by overriding its name, busyness and the balance
 * that checking keeps, and by adding monthly charges to those already there. With `keeps` set, the
 * simulation brings checking back to 3215 at the end of each day.
 */
import { measuredPlan, type HouseholdPlan, type PlannedCharge } from './householdPlan.ts';

/**
 * `day` needs two digits to make a valid anchor date. What `more` holds wins over the defaults, as
 * it is spread last.
 */
const monthly = (
  key: string,
  name: string,
  amount: number,
  day: string,
  more: Partial<PlannedCharge> = {},
): PlannedCharge => ({
  key,
  name,
  amount,
  anchor: `2024-01-${day}`,
  frequency: 12,
  service: null,
  serviceType: 'bill',
  category: 'bills_utilities',
  account: 'checking',
  ...more,
});

/** One person who has linked only a part: their main account and their second card are missing. */
export function renterPlan(): HouseholdPlan {
  const plan = measuredPlan(1);
  return {
    ...plan,
    name: 'renter',
    busyness: 0.4,
    keeps: 3215,
    charges: [
      ...plan.charges,
      monthly('rent', 'Birchwood Apartments', 145_000, '01', { category: 'home_housing' }),
      monthly('other_card', 'Summit Card Payment', 89_000, '01', {
        service: 'summit',
        serviceType: 'credit_card_payment',
        category: 'credit_card_payment',
      }),
      monthly('verizon', 'Verizon Wireless', 7420, '19', { service: 'verizon' }),
      monthly('xfinity', 'Xfinity', 6499, '27', { service: 'xfinity' }),
      monthly('badger-power', 'Badger Power & Light', 8235, '28', {
        service: 'badger-power',
        serviceType: 'utility',
      }),
    ],
  };
}
