import type { ServiceContext } from '../../context.ts';
import { type Bill, isSameBill, nearestBill } from './nearestBill.ts';
import { priceOf } from './nextCharge.ts';
import {
  companyOf,
  goesOnUnseen,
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

/** Which of these is what the user has typed. */
export const ofSameCompany = (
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

/** What the bank charges for a bill by hand, though the user has taken that off the list. */
export function chargedUnseen(
  context: ServiceContext,
  row: SubscriptionRow,
): SubscriptionRow | undefined {
  if (isAtBank(row)) return undefined;
  const unseen = [...subscriptions(context).values()].filter(
    (other) => goesOnUnseen(other) && isAtBank(other) && !other.is_income,
  );
  return ofSameCompany(context, unseen, billOf(context, row));
}
