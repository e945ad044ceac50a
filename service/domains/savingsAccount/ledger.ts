import { momentOf, todayOf, type ServiceContext } from '../../context.ts';
import { toBusinessDay, toDay, toNumber } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { accounts } from '../accounts/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { pendingOf } from './figures.ts';
import { moveBalance } from './moveBalance.ts';
import { transfersOf, type PlanRow, type TransferKind, type TransferRow } from './rows.ts';

const BUSINESS_DAYS = { in: 2, out: 3 };

/** Money that the bank pays: it comes from no other account. */
const EARNINGS: Partial<Record<TransferKind, string>> = {
  interest: 'Interest Payment',
  bonus: 'Savings Bonus',
};

export function dueDayOf(direction: 'in' | 'out', day: string): string {
  let number = toNumber(day);
  for (let left = BUSINESS_DAYS[direction]; left > 0; left -= 1)
    number = toBusinessDay(number + 1, 1);
  return toDay(number);
}

interface Booking {
  direction: 'in' | 'out';
  cents: number;
  kind: TransferKind;
  /** The source can't cover it: it comes back on its due day. */
  isOverdrawn?: boolean;
  requestKey?: string | null | undefined;
}

/**
 * The only way in which a plan's money moves: one line in the ledger, a transaction on each side,
 * both balances. It checks nothing, and has to run within a database transaction. Answers the id of
 * the transaction in the savings account.
 */
export function book(
  context: ServiceContext,
  plan: PlanRow,
  { direction, cents, kind, isOverdrawn = false, requestKey }: Booking,
): string {
  const { db } = context;
  const day = todayOf(context);
  const earning = EARNINGS[kind];
  const isPending = !earning && kind !== 'return';
  const dueOn = isPending ? dueDayOf(direction, day) : day;
  const gain = direction === 'in' ? cents : -cents;
  const ownId = `transaction_${plan.id}_${transfersOf(context, plan).length + 1}`;
  const sourceId = earning ? null : `${ownId}_source`;

  const write = (
    id: string,
    accountId: string,
    change: number,
    name: string,
    pairedId: string | null,
  ) => {
    db.prepare(
      `INSERT INTO transactions (id, user_id, account_id, date, bank_date, posted_date, amount,
         bank_name, clean_name, category_id, type, pending, paired_id)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
    ).run(
      id,
      plan.user_id,
      accountId,
      day,
      day,
      dueOn,
      -change,
      name.toUpperCase(),
      name,
      categoryId(earning ? 'income' : 'savings_transfer'),
      earning ? 'deposit' : 'transfer',
      Number(isPending),
      pairedId,
    );
    moveBalance(db, accountId, day, change);
  };
  const describe = (change: number, otherId: string) => {
    if (kind === 'return') return 'Returned Deposit';
    const other = accounts(context).get(otherId)!;
    return `Transfer ${change > 0 ? 'from' : 'to'} ${other.custom_name ?? other.name}`;
  };

  if (sourceId)
    write(sourceId, plan.source_account_id!, -gain, describe(-gain, plan.account_id), ownId);
  write(ownId, plan.account_id, gain, earning ?? describe(gain, plan.source_account_id!), sourceId);
  db.prepare(
    `INSERT INTO savings_transfers (plan_id, direction, cents, kind, state, is_overdrawn, made_on,
       made_at, due_on, request_key, transaction_id, source_transaction_id)
     VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
  ).run(
    plan.id,
    direction,
    cents,
    kind,
    isPending ? 'pending' : 'settled',
    Number(isOverdrawn),
    day,
    momentOf(context),
    dueOn,
    requestKey ?? null,
    ownId,
    sourceId,
  );
  forget(context);
  return ownId;
}

function settle(context: ServiceContext, plan: PlanRow, transfer: TransferRow): void {
  const { db } = context;
  const state = transfer.is_overdrawn ? 'returned' : 'settled';
  db.prepare('UPDATE savings_transfers SET state = ? WHERE id = ?').run(state, transfer.id);
  db.prepare(
    'UPDATE transactions SET pending = 0, posted_date = ?1 WHERE id IN (?2, ?3) OR split_parent_id IN (?2, ?3)',
  ).run(transfer.due_on, transfer.transaction_id, transfer.source_transaction_id);
  forget(context);
  if (transfer.is_overdrawn)
    book(context, plan, { direction: 'out', cents: transfer.cents, kind: 'return' });
}

export function settleEarly(context: ServiceContext, plan: PlanRow, transfer: TransferRow): void {
  const today = todayOf(context);
  context.db
    .prepare('UPDATE savings_transfers SET due_on = ? WHERE id = ?')
    .run(today, transfer.id);
  settle(context, plan, { ...transfer, due_on: today });
}

export function settleDueTransfers(context: ServiceContext, plan: PlanRow): void {
  for (const transfer of pendingOf(transfersOf(context, plan))) {
    if (transfer.due_on <= todayOf(context)) settle(context, plan, transfer);
  }
}

/** For either side of a withdrawal that is still on its way. */
export function arrivalDayOf({ db }: ServiceContext, transactionId: string): string | null {
  const row = db
    .prepare(
      `SELECT due_on FROM savings_transfers
       WHERE (transaction_id = ?1 OR source_transaction_id = ?1) AND direction = 'out' AND state = 'pending'`,
    )
    .get(transactionId);
  return (row?.['due_on'] as string | undefined) ?? null;
}
