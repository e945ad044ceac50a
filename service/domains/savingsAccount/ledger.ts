import type { DatabaseSync } from 'node:sqlite';
import { bankCustomerKeys } from '../../banks/bankCustomerKeys.ts';
import { momentOf, todayOf, type ServiceContext } from '../../context.ts';
import { toBusinessDay, toDay, toNumber } from '../../support/days.ts';
import { forget } from '../../support/once.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { withRulesApplied } from '../transactionRules/applyRules.ts';
import { pendingOf } from './figures.ts';
import { moveBalance } from './moveBalance.ts';
import {
  readTransfers,
  transfersOf,
  type PlanRow,
  type TransferKind,
  type TransferRow,
} from './rows.ts';

const BUSINESS_DAYS = { in: 2, out: 3 };

/**
 * Names of the payments that the savings bank makes itself. These payments appear only in the
 * savings account, because the money comes from none of the user's accounts.
 */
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
  /**
   * Whether the source account cannot cover the deposit. If so, the deposit is returned on its due
   * day.
   */
  isOverdrawn?: boolean;
  requestKey?: string | null | undefined;
}

interface Side {
  id: string;
  accountId: string;
  otherId: string | null;
  pairedId: string | null;
  /** The change of the account's balance, in cents. */
  gain: number;
}

/**
 * Describes a transfer as each account sees it: the savings account, and the one that the money
 * comes from or goes to.
 */
function sidesOf(plan: PlanRow, transfer: Omit<TransferRow, 'id'>): Side[] {
  const { direction, cents, transaction_id: id, source_transaction_id: sourceId } = transfer;
  const gain = direction === 'in' ? cents : -cents;
  const [accountId, otherId] = [plan.account_id, plan.source_account_id];
  return [
    ...(sourceId && otherId
      ? [{ id: sourceId, accountId: otherId, otherId: accountId, pairedId: id, gain: -gain }]
      : []),
    { id, accountId, otherId, pairedId: sourceId, gain },
  ];
}

function write(
  db: DatabaseSync,
  plan: PlanRow,
  { kind, state, made_on: day, due_on: dueOn }: Omit<TransferRow, 'id'>,
  { id, accountId, otherId, pairedId, gain }: Side,
): void {
  const earning = EARNINGS[kind];
  const describe = () => {
    if (kind === 'return') return 'Returned Deposit';
    const other = db
      .prepare('SELECT coalesce(custom_name, name) AS name FROM accounts WHERE id = ?')
      .get(otherId)!;
    return `Transfer ${gain > 0 ? 'from' : 'to'} ${String(other['name'])}`;
  };
  const name = earning ?? describe();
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
    -gain,
    name.toUpperCase(),
    name,
    categoryId(earning ? 'income' : 'savings_transfer'),
    earning ? 'interest' : 'transfer',
    Number(state === 'pending'),
    pairedId,
  );
}

/**
 * Records a savings transfer in the ledger and in both accounts. Callers must check the amount and
 * start a database transaction first. Returns the id of the savings account's transaction.
 */
export function book(
  context: ServiceContext,
  plan: PlanRow,
  { direction, cents, kind, isOverdrawn = false, requestKey }: Booking,
): string {
  const { db } = context;
  const day = todayOf(context);
  const isEarned = kind in EARNINGS;
  const isPending = !isEarned && kind !== 'return';
  const id = `transaction_${plan.id}_${transfersOf(context, plan).length + 1}`;
  const transfer = {
    plan_id: plan.id,
    direction,
    cents,
    kind,
    state: isPending ? 'pending' : 'settled',
    is_overdrawn: Number(isOverdrawn),
    made_on: day,
    made_at: momentOf(context),
    due_on: isPending ? dueDayOf(direction, day) : day,
    request_key: requestKey ?? null,
    transaction_id: id,
    source_transaction_id: isEarned ? null : `${id}_source`,
  } as const;
  withRulesApplied(db, plan.user_id, () => {
    for (const side of sidesOf(plan, transfer)) write(db, plan, transfer, side);
  });
  for (const { accountId, gain } of sidesOf(plan, transfer)) moveBalance(db, accountId, day, gain);
  const columns = Object.keys(transfer);
  db.prepare(
    `INSERT INTO savings_transfers (${columns.join()}) VALUES (${columns.map((name) => `:${name}`).join()})`,
  ).run(transfer);
  forget(context);
  return id;
}

/**
 * Adds the missing transactions of savings transfers after a bank is linked again. Banks don't
 * deliver these transactions, although their balances include them.
 */
export function rewriteTransfers(db: DatabaseSync, userId: string): void {
  const isMissing = db.prepare(
    `SELECT 1 FROM account_balances WHERE account_id = ? AND date <= ?
     AND NOT EXISTS (SELECT 1 FROM transactions WHERE id = ?)`,
  );
  // Leaves out plans whose source account is not linked yet. Their transactions are added once its
  // bank delivers.
  const plans = db
    .prepare(
      `SELECT * FROM savings_plans WHERE user_id = ?
       AND source_account_id IN (SELECT id FROM accounts)`,
    )
    .all(userId);
  withRulesApplied(db, userId, () => {
    for (const plan of plans as unknown as PlanRow[]) {
      for (const transfer of readTransfers(db, plan.id)) {
        for (const side of sidesOf(plan, transfer)) {
          if (isMissing.get(side.accountId, transfer.made_on, side.id))
            write(db, plan, transfer, side);
        }
      }
    }
  });
}

/**
 * Removes each savings transfer's reference to its transaction at this bank. Call this before
 * `resimulateBank`, because the new transactions do not include savings transfers.
 */
export const detachTransfers = (db: DatabaseSync, bankId: string): unknown =>
  db
    .prepare(
      `UPDATE savings_transfers SET source_transaction_id = NULL WHERE plan_id IN
         (SELECT id FROM savings_plans WHERE source_account_id GLOB ?)`,
    )
    .run(bankCustomerKeys(bankId).account('*'));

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

/**
 * Returns the day on which a withdrawal from savings arrives, or null if it is not on its way.
 * Accepts the id of the withdrawal's transaction in either the savings account or the receiving
 * account.
 */
export function arrivalDayOf({ db }: ServiceContext, transactionId: string): string | null {
  const row = db
    .prepare(
      `SELECT due_on FROM savings_transfers
       WHERE (transaction_id = ?1 OR source_transaction_id = ?1) AND direction = 'out' AND state = 'pending'`,
    )
    .get(transactionId);
  return (row?.['due_on'] as string | undefined) ?? null;
}
