import assert from 'node:assert/strict';
import { addDays } from '../support/days.ts';
import type { Account, Transaction, World } from './World.ts';

interface Charge {
  chargeDate: string;
  paymentStatus: string | null;
  subscription: { id: string };
}

/**
 * A payment belongs to a charge if it is at most this many days from the charge's due day. With
 * more days, it could belong to two charges of a weekly bill.
 */
const DAYS_APART = 3;

/**
 * Checks that the app no longer expects charges that are already paid. Also checks that the charges
 * before payday include no transfers between checking accounts.
 */
export function checkCharges(
  { db }: World,
  accounts: readonly Account[],
  transactions: readonly Transaction[],
  charges: Record<'visibleItems' | 'itemsBeforePaycheck', Charge[]>,
): void {
  const paymentsOf = ({ subscription }: Charge) =>
    transactions.filter(
      (row) =>
        `subscription_${row.subscription_id}` === subscription.id &&
        row.hidden < 2 &&
        row.split_parent_id === null,
    );
  const marked = db
    .prepare('SELECT subscription_id AS number, charge_date AS day FROM subscription_payments')
    .all() as { number: number; day: string }[];
  for (const charge of charges.visibleItems.filter(({ paymentStatus }) => !paymentStatus)) {
    const paid = [
      ...paymentsOf(charge).map(({ date }) => date),
      ...marked
        .filter(({ number }) => `subscription_${number}` === charge.subscription.id)
        .map(({ day }) => day),
    ];
    const { chargeDate: due } = charge;
    assert.deepEqual(
      paid.filter((day) => day >= addDays(due, -DAYS_APART) && day <= addDays(due, DAYS_APART)),
      [],
      `${paymentsOf(charge)[0]?.clean_name} is still expected on ${due}, although it is paid`,
    );
  }

  const cash = new Set(
    accounts
      .filter((row) => row.custom_type === 'checking' && row.enabled === 1)
      .map(({ id }) => id as string | null),
  );
  const receivers = new Map(transactions.map((row) => [row.paired_id, row.account_id]));
  for (const charge of charges.itemsBeforePaycheck) {
    const last = paymentsOf(charge)
      .filter((row) => row.paired_id && cash.has(row.account_id))
      .reduce<Transaction | null>((a, b) => (a && a.date > b.date ? a : b), null);
    assert.ok(
      !cash.has(receivers.get(last?.id ?? '') ?? ''),
      `${last?.clean_name} is a transfer, not a charge`,
    );
  }
}
