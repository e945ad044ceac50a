import type { ServiceContext } from '../../context.ts';
import { type Bill, isSameBill, nearestBill } from './nearestBill.ts';
import { priceOf } from './nextCharge.ts';
import {
  companyOf,
  isRemovedButCharged,
  isAtBank,
  subscriptions,
  type SubscriptionRow,
} from './subscriptions.ts';

export const billOf = (context: ServiceContext, row: SubscriptionRow): Bill => ({
  company: companyOf(context, row),
  price: priceOf(row).chargeAmount ?? 0,
  frequency: row.frequency,
  anchor: row.anchor_date,
});

/**
 * Finds the bill that matches what the user entered. If several bills match, returns the one with
 * the nearest price.
 */
export const findSameBill = (
  context: ServiceContext,
  rows: SubscriptionRow[],
  typed: Bill,
): SubscriptionRow | undefined =>
  nearestBill(
    rows
      .map((row) => ({ row, ...billOf(context, row) }))
      .filter((known) => isSameBill(typed, known)),
    typed,
  )?.row;

/**
 * Finds the removed bill that the user has replaced with this manual one. Both stand for the same
 * contract, so lowering or canceling must change both.
 */
export function findRemovedCharge(
  context: ServiceContext,
  row: SubscriptionRow,
): SubscriptionRow | undefined {
  if (isAtBank(row)) return undefined;
  const unseen = [...subscriptions(context).values()].filter(
    (other) => isRemovedButCharged(other) && isAtBank(other) && !other.is_income,
  );
  return findSameBill(context, unseen, billOf(context, row));
}
