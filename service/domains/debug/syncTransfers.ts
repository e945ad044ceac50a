import type { ServiceContext } from '../../context.ts';
import { pendingOf } from '../savingsAccount/figures.ts';
import { keepBooks } from '../savingsAccount/keepBooks.ts';
import { settleEarly } from '../savingsAccount/ledger.ts';
import { plans, transfersOf } from '../savingsAccount/rows.ts';

/** Settles transfers that are at least an hour old, so that testers need not wait for days. */
export function syncTransfers(context: ServiceContext) {
  const anHourAgo = context.now().minus({ hours: 1 }).toUTC().toISO()!;
  const pending = [...plans(context).values()].flatMap((plan) =>
    pendingOf(transfersOf(context, plan)).map((transfer) => ({ plan, transfer })),
  );
  const ripe = pending.filter(({ transfer }) => transfer.made_at <= anHourAgo);
  for (const { plan, transfer } of ripe) settleEarly(context, plan, transfer);
  // Closes savings plans that only waited for one of these transfers.
  keepBooks(context);
  return { eligibleTransactions: pending.length, updatedTransactions: ripe.length };
}
