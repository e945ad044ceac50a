import type { DateTime } from 'luxon';

export interface WorkflowRecord {
  id: string;
  /** Counts towards the totals and goes into the plan. */
  checked: boolean;
  visible: boolean;
}

/** By id, in the order in which they were first added. */
export type Records<Entry> = Readonly<Record<string, Entry>>;

/** Its amount is never negative. */
export interface RecentBillTransaction extends WorkflowRecord {
  amount: number;
  date: DateTime;
}

export interface RecentIncomeTransaction extends RecentBillTransaction {
  pending: boolean;
  name: string;
  isInterest?: boolean;
  accountName?: string | undefined;
  /** What it was filed under when the search found it. Absent on what was income already. */
  transactionCategory?: string | undefined;
}

/** Records that are there already keep their ticks; without a new one it is the same dictionary. */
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

/** The search found it, and the plan has yet to file it. */
export const isNoIncomeYet = ({
  transactionCategory = 'income',
}: Pick<RecentIncomeTransaction, 'transactionCategory'>): boolean =>
  transactionCategory !== 'income';

/** All that is income since that day, with the ticks it had, and what the user has found besides. */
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

/** Saving the plan files the ticked ones. */
export const fileCheckedAsIncome = (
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

/** Each month that has a record, oldest first. */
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
