/*
 * Runs the two pure steps behind the transaction list without rendering anything. Transactions, a
 * sort order and hint flags go through `getSectionsWithSpecialRows` and then `toListRows`, and the
 * flat rows are compared as one short string of ids. Filters go through `getSumVariables`, and the
 * resulting request variables are compared field by field.
 */
import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getSectionsWithSpecialRows } from './getSectionsWithSpecialRows';
import { getSumVariables } from './getSumVariables';
import { toListRows } from './toListRows';

/**
 * The id is the position in the arguments, so an expected string shows where each input ended up
 * after grouping.
 */
const list = (...dates: string[]) => dates.map((date, index) => ({ id: `${index}`, date }));

const plain = {
  hasWaitingAccount: false,
  showFinancialGoalsActivationFromTxns: false,
  showBulkEditEducation: false,
  isInBulkEditMode: false,
};
/**
 * Leaves out `isInBulkEditMode`, so each case has to set it, either directly or by spreading
 * `plain` first.
 */
const everything = {
  hasWaitingAccount: true,
  showFinancialGoalsActivationFromTxns: true,
  showBulkEditEducation: true,
};

/**
 * Uses the first and last days of a month, where a date shifted by one day would land in the wrong
 * section.
 */
const months = list('2024-05-31', '2024-05-01', '2024-04-30');

// In the expected strings, a date is the id of a month's header, a number is a transaction, a word
// is a hint, and "|" follows the last transaction of a section. With the sort "date", only the
// months change places: transactions 0 and 1 keep the order in which they were passed.
test.each([
  [
    'transactions are grouped by month, newest first',
    'reverse:date',
    months,
    plain,
    '2024-05-01 0 1| 2024-04-01 2|',
  ],
  [
    'transactions are grouped by month, oldest first',
    'date',
    months,
    plain,
    '2024-04-01 2| 2024-05-01 0 1|',
  ],
  [
    'a transaction that the user moved to another month appears in that month',
    'reverse:date',
    list('2024-05-31', '2024-03-01', '2024-04-30'),
    plain,
    '2024-05-01 0| 2024-04-01 2| 2024-03-01 1|',
  ],
  [
    'transactions sorted by amount are not grouped by month',
    'reverse:amount',
    months,
    plain,
    '0 1 2|',
  ],
  [
    'all hints and suggestions appear in the first section',
    'reverse:date',
    months,
    { ...plain, ...everything },
    '2024-05-01 waitingAccountBanner bulkEditEducationBanner 0 financialGoalsFromTxnsRow 1| 2024-04-01 2|',
  ],
  [
    'during bulk edit, the only hint is that a bank has not delivered all data yet',
    'amount',
    months,
    { ...everything, isInBulkEditMode: true },
    'waitingAccountBanner 0 1 2|',
  ],
  [
    'a savings goal is not suggested if there are too few rows',
    'reverse:date',
    months.slice(1),
    { ...plain, showFinancialGoalsActivationFromTxns: true },
    '2024-05-01 1| 2024-04-01 2|',
  ],
  [
    'an empty list has no hints or suggestions',
    'reverse:date',
    [],
    { ...plain, ...everything },
    '',
  ],
] as const)('hints between transactions: %s', (_, sort, transactions, options, expected) => {
  const rows = toListRows(getSectionsWithSpecialRows({ transactions, sort, ...options }));
  // `toListRows` sets `isLast` only on a transaction at the last index of its section, so a
  // section that ended with a hint would show no "|".
  const shown = rows.map((row) => row.id + (row.type === 'transaction' && row.isLast ? '|' : ''));
  expect(shown.join(' ')).toBe(expected);
});

// Headers do not count towards the position, and counting continues across sections. Without the
// banner, transaction 1 is second although it is the first of April. With the banner at position
// 0, transaction 0 moves to position 1.
test('the swipe tutorial uses the second row of the transaction list, even if the first is a hint', () => {
  const getTutorialRowIds = (hasWaitingAccount: boolean) =>
    toListRows(
      getSectionsWithSpecialRows({
        ...plain,
        hasWaitingAccount,
        sort: 'reverse:date',
        transactions: list('2024-05-31', '2024-04-30'),
      }),
    ).flatMap((row) => (row.type === 'transaction' && row.isSecond ? [row.id] : []));
  expect(getTutorialRowIds(false)).toEqual(['1']);
  expect(getTutorialRowIds(true)).toEqual(['0']);
});

/**
 * `ltDate` is exclusive, so 1 June still includes all of 31 May.
 */
const may = { gteDate: '2024-05-01', ltDate: '2024-06-01' };

// Each case names only the fields it is about, because `toMatchObject` ignores the others. An end
// date of 4 May becomes an `ltDate` of 5 May. For the July filter, the start 2024-07-01 is after
// the end 2024-06-01, so the range falls back to the whole of May.
test.each<[string, Partial<TransactionListFilters>, object]>([
  [
    'covers the whole month if the list has no filter',
    {},
    { ...may, type: 'spent', accountIds: undefined },
  ],
  [
    'covers only the dates of the filter if they are within the month',
    { dates: { from: '2024-05-10', to: '2024-05-31' } },
    { ...may, gteDate: '2024-05-10' },
  ],
  [
    'ends on the end date of the filter, even if there is no start date',
    { dates: { from: '', to: '2024-05-04' } },
    { ...may, ltDate: '2024-05-05' },
  ],
  [
    'ignores a date filter for another month',
    { dates: { from: '2024-07-01', to: '2024-07-31' } },
    may,
  ],
  [
    'leaves out transactions of exactly the minimum amount in the filter',
    { amount: { gteAmount: 1000 } },
    { gteAmount: 1001 },
  ],
  [
    'includes only tax-deductible transactions if the list is filtered by them',
    { metaCategory: 'taxDeductible' },
    { type: 'taxDeductible' },
  ],
  [
    'includes only money in if the list shows only money in',
    { transactionType: 'credit' },
    { transactionFilterType: 'credit' },
  ],
  [
    'includes only the accounts, categories and tags of the filter',
    { accountIds: ['a'], categoryIds: ['c'], transactionTagIds: ['t'] },
    { accountIds: ['a'], categoryIds: ['c'], transactionTagIds: ['t'] },
  ],
])('a month’s total in the transaction list %s', (_, filters, expected) => {
  // The spread is shallow: a case that sets `dates` or `amount` replaces that whole object.
  const all = { ...initializeEmptyTransactionListFilters(), ...filters };
  // A day in the middle of the month shows that the range starts on the 1st, not on the given day.
  expect(getSumVariables('2024-05-17', all, 'cafe')).toMatchObject({ ...expected, query: 'cafe' });
});
