import assert from 'node:assert/strict';
import { DateTime } from 'luxon';
import { sumOf } from '../money.ts';
import type { OrganizePhone } from '../organize.ts';

/**
 * A category that appears on every screen with categories, because it has a budget and is on the
 * watchlist.
 */
export const CATEGORY = { id: 'category_dining_drinks', label: 'Dining & Drinks' };

export const ACCOUNTS = {
  checking: 'Everyday Checking',
  card: 'Harborview Rewards Card',
  otherCard: 'Summit Cash Back',
  goal: 'Trip to Lisbon',
};

export interface Charge {
  id: string;
  name: string;
  amount: number;
  /** Null if the charge has ended. */
  next: DateTime | null;
}

const between = (from: DateTime, until: DateTime) =>
  `gteDate: "${from.toISODate()}", ltDate: "${until.toISODate()}"`;

export function lastWeek(): string {
  const monday = DateTime.local().startOf('week');
  return between(monday.minus({ weeks: 1 }), monday);
}

export function thisMonth(): string {
  const first = DateTime.local().startOf('month');
  return between(first, first.plus({ months: 1 }));
}

/** Adds up the single transactions, so that the test does not depend on the service's own sums. */
async function addUp({ list }: OrganizePhone, filter: string) {
  const rows = await list(filter);
  const without = (...ignored: (string | null)[]) =>
    sumOf(rows.filter((row) => !ignored.includes(row.ignoredFrom)).map((row) => row.amount));
  return { spent: without('everything'), budgeted: without('everything', 'budget') };
}

async function readCharge(phone: OrganizePhone, name: string): Promise<Charge> {
  const { subscriptions } = await phone.ask(`subscriptions(query: "${name}") {
    edges { node { id amount active expected_next_bill_date } } }`);
  const { id, amount, active, expected_next_bill_date: day } = subscriptions.edges[0].node;
  return { id, name, amount, next: active ? DateTime.fromISO(day, { locale: 'en-US' }) : null };
}

/**
 * Asks the service for the user's current amounts, in cents, so that a test can compare them with
 * the screens.
 */
export async function readFigures(phone: OrganizePhone, chargeNames: string[]) {
  const month = await addUp(phone, `${thisMonth()}, metaCategory: spent`);
  const week = await addUp(phone, `${lastWeek()}, metaCategory: spent`);
  const category = await addUp(phone, `${thisMonth()}, transactionCategoryIds: ["${CATEGORY.id}"]`);
  const fields = 'edges { node { id name displayedBalance } }';
  const { accounts, savingsPlanAccounts, spendingByCategories } = await phone.ask(`
    accounts(enabled: true) { ${fields} } savingsPlanAccounts { ${fields} }
    spendingByCategories(${thisMonth()}) { amount transactionCategory { label } }`);

  const categories: { amount: number; transactionCategory: { label: string } }[] =
    spendingByCategories;
  assert.equal(
    sumOf(categories.map(({ amount }) => amount)),
    month.spent,
    'the sum of the categories differs from the total spending',
  );
  const open: { id: string; name: string; displayedBalance: number }[] = [
    ...accounts.edges,
    ...savingsPlanAccounts.edges,
  ].map(({ node }) => node);
  const account = (name: string) => open.find((one) => one.name === name);

  return {
    sums: {
      month: month.spent,
      monthInBudget: month.budgeted,
      week: week.spent,
      category: category.spent,
      categoryInBudget: category.budgeted,
      checking: account(ACCOUNTS.checking)!.displayedBalance,
      goal: account(ACCOUNTS.goal)!.displayedBalance,
    },
    categories,
    /** Returns undefined if the account is hidden. */
    account,
    charges: await Promise.all(chargeNames.map((name) => readCharge(phone, name))),
  };
}

export type Figures = Awaited<ReturnType<typeof readFigures>>;
