/*
 * Selects the transactions that a user still has to review, and records approvals. `pageToReview`
 * joins the date window with a condition on approvals and category changes, so the review is
 * worked out at each request and no status is stored on the transaction.
 */
import { requireHousehold, todayOf, type ServiceContext } from '../../context.ts';
import type { PageArguments } from '../../support/connection.ts';
import { addDays } from '../../support/days.ts';
import { transactionCondition } from '../transactions/transactionFilter.ts';
import { transactionPage } from '../transactions/transactionPage.ts';

const REVIEWED_DAYS = 30;

/**
 * Both ends are included, hence the `1 -`: on 2027-03-31 the window starts 29 days earlier, on
 * 2027-03-02.
 */
export const reviewedDays = (context: ServiceContext) => ({
  gteDate: addDays(todayOf(context), 1 - REVIEWED_DAYS),
  lteDate: todayOf(context),
});

/**
 * Leaves out transactions that were approved, or whose category the user has changed. If the user
 * undoes the change, the transaction needs a review again.
 */
const AWAITS_REVIEW = `
  NOT EXISTS (SELECT 1 FROM transaction_approvals WHERE transaction_id = transactions.id)
  AND NOT EXISTS (SELECT 1 FROM transaction_overrides AS change, json_each(change.before) AS field
    WHERE change.transaction_id = transactions.id AND field.value ->> 0 = 'category_id')`;

export function pageToReview(context: ServiceContext, page: PageArguments) {
  const { sql, values } = transactionCondition(context, reviewedDays(context));
  return transactionPage(context, { sql: `${sql} AND ${AWAITS_REVIEW}`, values }, page);
}

/**
 * The transaction id is the primary key, so `OR IGNORE` lets a repeated approval pass without
 * effect.
 */
export function approve(context: ServiceContext, transactions: { id: string }[]): void {
  const insert = context.db.prepare('INSERT OR IGNORE INTO transaction_approvals VALUES (?, ?)');
  for (const { id } of transactions) insert.run(id, requireHousehold(context));
}
