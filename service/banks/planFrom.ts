/*
 * Rebuilds a complete plan from the few stored values by passing them to the plan builder for
 * their `kind`.
 */
import { FIXTURE_PLANS, type FixtureName } from './fixturePlans.ts';
import { familyPlan, checkingAndCardPlan, type BankCustomerPlan } from './bankCustomerPlan.ts';
import { linkedBankPlan, type LinkedBank } from './linkedBankPlan.ts';
import { paydayPlan } from './paydayPlan.ts';
import { renterPlan } from './renterPlan.ts';

/**
 * The values from which `planFrom` creates a bank customer's complete plan. Only these values are
 * stored.
 */
export type StoredPlan =
  | { kind: 'family'; madeOn: string }
  | { kind: 'fixture'; name: FixtureName; madeOn: string }
  | { kind: 'renter' }
  | { kind: 'payday' }
  | ({ kind: 'linked' } & LinkedBank)
  | { kind: 'measured'; busyness: number; institution?: string };

export function planFrom(plan: StoredPlan): BankCustomerPlan {
  // `madeOn` is stored with the plan, so rebuilding it on a later day still starts from the same
  // date.
  if (plan.kind === 'fixture') return FIXTURE_PLANS[plan.name](plan.madeOn);
  if (plan.kind === 'linked') return linkedBankPlan(plan);
  if (plan.kind === 'payday') return paydayPlan();
  if (plan.kind === 'renter') return renterPlan();
  // Only `family` and `measured` are left here. Without an `institution`, `checkingAndCardPlan`
  // gets undefined, as if the argument were omitted.
  return plan.kind === 'family'
    ? familyPlan(plan.madeOn)
    : checkingAndCardPlan(plan.busyness, plan.institution);
}
