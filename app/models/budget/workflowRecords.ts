import type { DateTime } from 'luxon';

export interface WorkflowRecord {
  id: string;
  /** Whether the record counts toward the totals and the budget plan. */
  checked: boolean;
  visible: boolean;
}

/** Records by id, in the order in which they were added. */
export type Records<Entry> = Readonly<Record<string, Entry>>;

/**
 * `amount` is never negative, not even in `RecentIncomeTransaction`, although the service sends
 * income as a negative amount.
 */
export interface RecentBillTransaction extends WorkflowRecord {
  amount: number;
  date: DateTime;
}

export interface RecentIncomeTransaction extends RecentBillTransaction {
  pending: boolean;
  name: string;
  isInterest?: boolean;
  accountName?: string | undefined;
  /**
   * Only set for transactions that the user found by searching. All others are already categorized
   * as income.
   */
  transactionCategory?: string | undefined;
}

/** Skips records that are already in the dictionary, because the user may have unchecked them. */
export function addNewRecordsToDict<Entry extends WorkflowRecord>(
  dictionary: Records<Entry>,
  records: readonly Entry[],
): Records<Entry> {
  const added = records.filter(({ id }) => !Object.hasOwn(dictionary, id));
  if (added.length === 0) return dictionary;
  return { ...dictionary, ...Object.fromEntries(added.map((record) => [record.id, record])) };
}

export function toggleCheckedStateOfWorkflowRecordInDict<Entry extends WorkflowRecord>(
  dictionary: Records<Entry>,
  id: string,
): Records<Entry> {
  const record = dictionary[id];
  return record ? { ...dictionary, [id]: { ...record, checked: !record.checked } } : dictionary;
}

export function makeTransactionsOnlyVisible<Entry extends WorkflowRecord>(
  dictionary: Records<Entry>,
  records: readonly Entry[],
): Records<Entry> {
  const shown = new Set(records.map(({ id }) => id));
  if (Object.values(dictionary).every(({ id, visible }) => visible === shown.has(id)))
    return dictionary;
  return Object.fromEntries(
    Object.values(dictionary).map((record) => [
      record.id,
      { ...record, visible: shown.has(record.id) },
    ]),
  );
}

/**
 * Whether the transaction still has a category other than `income`. If the category is missing, the
 * transaction is already income.
 */
export const isNoIncomeYet = ({
  transactionCategory = 'income',
}: Pick<RecentIncomeTransaction, 'transactionCategory'>): boolean =>
  transactionCategory !== 'income';

/**
 * Returns `income` with the check marks from the previous list, `before`. Transactions of other
 * categories stay in the list if they are not older than `firstDay`, because the user has added
 * them.
 */
export const listIncome = (
  before: Records<RecentIncomeTransaction>,
  income: readonly RecentIncomeTransaction[],
  firstDay: DateTime,
): Records<RecentIncomeTransaction> =>
  Object.fromEntries(
    [
      ...Object.values(before).filter((record) => isNoIncomeYet(record) && record.date >= firstDay),
      ...income.map((record) => ({ ...record, checked: before[record.id]?.checked ?? true })),
    ].map((record) => [record.id, record]),
  );

/**
 * Notes that saving the budget plan has categorized the checked records as income. Otherwise, the
 * next save could categorize them again.
 */
export const markCheckedAsIncome = (
  records: Records<RecentIncomeTransaction>,
): Records<RecentIncomeTransaction> =>
  Object.fromEntries(
    Object.values(records).map((record) => [
      record.id,
      record.checked ? { ...record, transactionCategory: 'income' } : record,
    ]),
  );

export const checkedOf = <Entry extends WorkflowRecord>(dictionary: Records<Entry>): Entry[] =>
  Object.values(dictionary).filter(({ checked }) => checked);

export const sumOfAmounts = (records: readonly { amount: number }[]): number =>
  records.reduce((sum, { amount }) => sum + amount, 0);

/** Groups the records by month, oldest first. Skips months without records. */
export function groupByMonth<Entry extends { date: DateTime }>(records: readonly Entry[]) {
  const months = new Map<number, { month: DateTime; records: Entry[] }>();
  for (const record of [...records].sort((a, b) => a.date.toMillis() - b.date.toMillis())) {
    const month = record.date.startOf('month');
    const group = months.get(month.toMillis()) ?? { month, records: [] };
    group.records.push(record);
    months.set(month.toMillis(), group);
  }
  return [...months.values()];
}

export function castToIncomeAmountOrThrow(amount: number): number {
  if (!Number.isSafeInteger(amount) || amount < 0) throw new Error('Not an amount of income');
  return amount;
}

export const isInterest = (row: { transactionType?: { id: string } | null }): boolean =>
  row.transactionType?.id === 'type_interest';

type Optional = 'checked' | 'visible';

export const createRecentIncomeTransaction = (
  input: Omit<RecentIncomeTransaction, Optional> & Partial<Pick<WorkflowRecord, Optional>>,
): RecentIncomeTransaction => ({
  ...input,
  amount: castToIncomeAmountOrThrow(Math.abs(input.amount)),
  checked: input.checked ?? true,
  visible: input.visible ?? true,
});

export const createRecentBillTransaction = (
  input: Omit<RecentBillTransaction, Optional>,
): RecentBillTransaction => ({
  ...input,
  amount: Math.abs(input.amount),
  checked: true,
  visible: true,
});
