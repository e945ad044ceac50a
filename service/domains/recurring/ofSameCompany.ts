import type { ServiceContext } from '../../context.ts';
import { type Bill, nearestBill } from './nearestBill.ts';
import { priceOf } from './nextCharge.ts';
import { companyOf, type SubscriptionRow } from './subscriptions.ts';

/** Which of these it is. */
export const ofSameCompany = (
  context: ServiceContext,
  rows: SubscriptionRow[],
  bill: Bill,
): SubscriptionRow | undefined =>
  nearestBill(
    rows.map((row) => ({
      row,
      company: companyOf(context, row),
      price: priceOf(row).chargeAmount ?? 0,
    })),
    bill,
  )?.row;
