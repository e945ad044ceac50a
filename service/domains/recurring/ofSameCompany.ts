import type { ServiceContext } from '../../context.ts';
import { type Bill, isSameBill, nearestBill } from './nearestBill.ts';
import { priceOf } from './nextCharge.ts';
import { companyOf, type SubscriptionRow } from './subscriptions.ts';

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
