import { dueDays } from '../domains/recurring/schedule.ts';
import { addDays, toNumber } from '../support/days.ts';
import {
  closeStatements,
  collect,
  dueAfterClosing,
  moveMarkets,
  payCards,
  payInterest,
  payLoans,
  previousClosing,
} from './bankDay.ts';
import type { BankCustomerPlan, PlannedCharge } from './bankCustomerPlan.ts';
import {
  type BankCustomerState,
  Ledger,
  type SimulatedBalance,
  type SimulatedTransaction,
  type SimulationOptions,
} from './Ledger.ts';
import { randomFrom } from './random.ts';
import { balanceAccounts, spendDay, restoreBalance } from './userDay.ts';

export function firstState(plan: BankCustomerPlan, seed: string, from: string): BankCustomerState {
  const cards = plan.accounts.filter(({ closingDay }) => closingDay);
  return {
    seed,
    count: 0,
    checkNumber: 1041,
    balances: Object.fromEntries(plan.accounts.map(({ key, opening }) => [key, opening])),
    statements: Object.fromEntries(
      cards.map(({ key, opening, closingDay = 1 }) => [
        key,
        { amount: opening, due: dueAfterClosing(previousClosing(from, closingDay)) },
      ]),
    ),
    refundable: [],
  };
}

/** Groups the recurring charges by the day on which they are due. */
function planCharges({ charges }: BankCustomerPlan, { from, to, lastDays }: SimulationOptions) {
  const days = new Map<string, PlannedCharge[]>();
  for (const charge of charges) {
    const lastDay = lastDays?.get(charge.key) ?? to;
    const start = charge.start && charge.start > from ? charge.start : from;
    const end = charge.end && charge.end < to ? addDays(charge.end, -1) : to;
    for (const day of dueDays(charge, start, end).filter((due) => due <= lastDay)) {
      const due = days.get(day);
      if (due) due.push(charge);
      else days.set(day, [charge]);
    }
  }
  return days;
}

/**
 * Simulates a bank customer's days, from `options.from` to `options.to`. Updates `state`, so that
 * the next simulation can continue on the day after.
 */
export function simulateDays(
  plan: BankCustomerPlan,
  state: BankCustomerState,
  options: SimulationOptions,
): { transactions: SimulatedTransaction[]; balances: SimulatedBalance[] } {
  const ledger = new Ledger(plan, state, options);
  const charges = planCharges(plan, options);
  const last = toNumber(options.to);
  for (let number = toNumber(options.from); number <= last; number += 1) {
    ledger.beginDay(number);
    const random = randomFrom(`${state.seed}:${ledger.day}`);
    moveMarkets(ledger, random);
    if (ledger.day.endsWith('-01')) payInterest(ledger);
    for (const charge of charges.get(ledger.day) ?? []) {
      collect(ledger, charge, options.shareOn?.(charge.key, ledger.day) ?? 1, random);
    }
    payCards(ledger);
    // Skips loan payments while the past of a new bank customer is simulated. Otherwise, a newly
    // linked loan would not have the balance from the plan.
    if (ledger.isAfterHistory) payLoans(ledger);
    spendDay(ledger, random);
    closeStatements(ledger);
    balanceAccounts(ledger);
    restoreBalance(ledger);
    for (const purchase of options.added ?? [])
      if (purchase.day === ledger.day) ledger.add(purchase);
    ledger.endDay();
  }
  return ledger;
}
