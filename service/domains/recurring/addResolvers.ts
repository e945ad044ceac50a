import type { SQLInputValue } from 'node:sqlite';
import {
  phoneDaysOf,
  requireHousehold,
  todayOf,
  viewerOf,
  type ServiceContext,
} from '../../context.ts';
import type {
  AddManualSubscriptionInput,
  AddTrialInput,
  Resolvers,
} from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { changeOnce } from '../../support/changeOnce.ts';
import { insertRow } from '../../support/insertRow.ts';
import { requireCents, requireDay, requireText } from '../../validation.ts';
import { requireTransactions, type TransactionRow } from '../transactions/rows.ts';
import { changeSubscription, hide, restore, unmarkPaid, write } from './changes.ts';
import { BILL_TYPES, SUBSCRIPTION_TYPES } from './monthlySums.ts';
import { accountPaying } from './assignPayments.ts';
import { type Bill, isSameBill } from './nearestBill.ts';
import { billOf, findSameBill } from './findSameBill.ts';
import { editSubscription } from './editSubscription.ts';
import { readFrequency, readService, readServiceType } from './readInput.ts';
import {
  findSubscription,
  isRemovedButCharged,
  isAtBank,
  subscriptions,
  type SubscriptionRow,
} from './subscriptions.ts';
import { usualCategory } from './usualCategory.ts';

type ChargeInput = Pick<
  AddManualSubscriptionInput,
  'service_id' | 'service_name' | 'amount' | 'frequency'
>;
type Charge = ReturnType<typeof readCharge>;

function readCharge(context: ServiceContext, input: ChargeInput, day: string) {
  const service = readService(context, input.service_id);
  return {
    service_id: service?.id ?? null,
    custom_name: requireText('service_name', input.service_name?.trim() || service?.name),
    given_amount: requireCents('amount', input.amount, { min: 1 }),
    amount_given_on: todayOf(context),
    frequency: readFrequency(input.frequency),
    anchor_date: day,
    first_due_date: day,
    due_date_given_on: todayOf(context),
  };
}

const insert = (context: ServiceContext, given: Record<string, SQLInputValue>): number =>
  insertRow(context.db, 'subscriptions', {
    user_id: requireHousehold(context),
    manual: 1,
    start_date: todayOf(context),
    ...given,
  });

/**
 * Finds the past payments of a new bill, newest first. Includes the transactions that the user
 * chose, and all others with a name that the user chose.
 */
function readTransactions(context: ServiceContext, input: AddManualSubscriptionInput) {
  const ids = input.transactionNodeIds ?? [];
  if (ids.length > 0) requireTransactions(context, ids);
  return context.db
    .prepare(
      `SELECT * FROM transactions WHERE user_id = ? AND (id IN (SELECT value FROM json_each(?))
         OR (subscription_id IS NULL AND hidden = 0
           AND clean_name IN (SELECT value FROM json_each(?))))
       ORDER BY date DESC, sequence DESC`,
    )
    .all(
      requireHousehold(context),
      JSON.stringify(ids),
      JSON.stringify(input.transactionNames ?? []),
    ) as unknown as TransactionRow[];
}

const removedBills = (context: ServiceContext): SubscriptionRow[] =>
  [...subscriptions(context).values()].filter(
    (row) => !row.visible && !row.is_draft && !row.is_income,
  );

const typedBill = (charge: Charge): Bill => ({
  company: { service: charge.service_id, names: [charge.custom_name] },
  price: charge.given_amount,
  frequency: charge.frequency,
  anchor: charge.anchor_date,
});

/**
 * Finds the removed bill that the user adds again. Recognizes the bill by the `transactions` that
 * paid it, or by its company.
 */
function findRemoved(
  context: ServiceContext,
  charge: Charge,
  transactions: TransactionRow[],
): SubscriptionRow | undefined {
  const removed = removedBills(context);
  const paid = context.db
    .prepare(
      `SELECT subscription_id FROM detached_transactions
       WHERE transaction_id IN (SELECT value FROM json_each(?))`,
    )
    .all(JSON.stringify(transactions.map(({ id }) => id)))
    .map((row) => row['subscription_id']);
  return (
    removed.find((row) => paid.includes(row._id)) ??
    findSameBill(context, removed, typedBill(charge))
  );
}

/**
 * Puts a removed bill back on the list. The price and due day that the user entered apply only if
 * no linked bank sets them.
 */
function restoreRemoved(context: ServiceContext, row: SubscriptionRow, charge: Charge): number {
  restore(context, row);
  const { custom_name, service_id } = charge;
  write(context, row, {
    ...(isAtBank(row) && !row.end_date ? { custom_name } : charge),
    ...(!isAtBank(row) && row.plan_key && { amount: null, typed: null }),
    service_id: service_id ?? row.service_id,
  });
  // Marks this bill's copies at unlinked banks as `manual`. Otherwise, the bill would appear twice
  // once such a bank is linked again.
  for (const other of removedBills(context))
    if (other.suspended && isSameBill(typedBill(charge), billOf(context, other)))
      write(context, other, { manual: 1 });
  return row._id;
}

/**
 * Adds a free trial. If the user has removed a bill of the same company without ending it, turns
 * that bill into the trial. Skips bills of unlinked banks, because these return when the bank is
 * linked again.
 */
function addTrial(context: ServiceContext, input: AddTrialInput): number {
  const day = readTrialEnd(context, input.reminder_date);
  const charge = readCharge(context, input, day);
  const running = findSameBill(
    context,
    removedBills(context).filter((row) => isRemovedButCharged(row) && !row.suspended),
    typedBill(charge),
  );
  if (running) {
    write(context, running, { trial_end_date: day });
    return restoreRemoved(context, running, charge);
  }
  return insert(context, {
    ...charge,
    account_id: accountPaying(context, charge),
    service_type: 'subscription',
    category_id: usualCategory('subscription'),
    trial_end_date: day,
  });
}

function addBill(context: ServiceContext, input: AddManualSubscriptionInput): number {
  const day = requireDay('next_expected_date', input.next_expected_date);
  if (day < phoneDaysOf(context).earliest)
    refuse('next_expected_date', 'Date must not be in the past');
  const ofService = readService(context, input.service_id)?.type ?? '';
  const isCharging = [...BILL_TYPES, ...SUBSCRIPTION_TYPES].includes(ofService);
  const type = readServiceType(input.service_type ?? (isCharging ? ofService : 'bill'));

  const transactions = readTransactions(context, input);
  const [newest] = transactions;
  const today = todayOf(context);
  const charge = readCharge(context, input, day);
  const removed = findRemoved(context, charge, transactions);
  const number = removed
    ? restoreRemoved(context, removed, charge)
    : insert(context, {
        ...charge,
        service_type: type,
        category_id: newest?.category_id ?? usualCategory(type),
        account_id: newest?.account_id ?? accountPaying(context, charge),
        start_date: transactions.at(-1)?.date ?? (day < today ? day : today),
      });
  context.db
    .prepare(
      'UPDATE transactions SET subscription_id = ? WHERE id IN (SELECT value FROM json_each(?))',
    )
    .run(number, JSON.stringify(transactions.map(({ id }) => id)));
  return number;
}

/**
 * Refuses a day in the past, unless the trial already ends on that day (`current`). Accepts today,
 * because the date was still in the future if the user chose it shortly before midnight.
 */
function readTrialEnd(context: ServiceContext, day: string, current?: string): string {
  const isLater = requireDay('reminder_date', day) > phoneDaysOf(context).earliest;
  return isLater || day === current ? day : refuse('reminder_date', 'Date must be in the future');
}

/**
 * Adds a bill only once, even if the app repeats the request after a lost response. If the user has
 * corrected the form since then, the new values replace the old ones.
 */
function addOnce(context: ServiceContext, name: string, input: object, add: () => number) {
  const find = (number: number) => findSubscription(context, number);
  const { result } = changeOnce(
    context,
    name,
    input,
    add,
    (number) => Boolean(find(number)?.visible),
    (number) => hide(context, find(number)!),
  );
  return find(result);
}

const resolvers: Resolvers = {
  Mutation: {
    addManualSubscription(_, { input }, context) {
      const add = () => addBill(context, input);
      return { subscription: addOnce(context, 'addManualSubscription', input, add) };
    },
    addTrial(_, { input }, context) {
      const subscription = addOnce(context, 'addTrial', input, () => addTrial(context, input));
      return { viewer: viewerOf(context), subscription };
    },
    editTrial(_, { input }, context) {
      const { subscription } = changeSubscription(
        context,
        input.id,
        (row) => {
          if (!row.trial_end_date) refuse('id', 'This is not a free trial');
          const day = readTrialEnd(context, input.reminder_date, row.trial_end_date);
          if (day !== row.trial_end_date) unmarkPaid(context, row, day);
          const charge = readCharge(context, input, day);
          // `charge` sets the end of the trial as the due day. That would be wrong for a bill at a
          // linked bank, because the bank sets its due day.
          if (isAtBank(row)) editSubscription(context, row, input);
          else write(context, row, charge);
          write(context, row, { trial_end_date: day });
        },
        'id',
      );
      return { viewer: viewerOf(context), subscription };
    },
  },
};

export default resolvers;
