import { initializeEmptyTransactionListFilters } from '~/components/transactions/filters/initializeEmptyTransactionListFilters';
import type { TransactionListFilters } from '~/components/transactions/filters/TransactionListFilters';
import { getSectionsWithSpecialRows } from './getSectionsWithSpecialRows';
import { getSumVariables } from './getSumVariables';
import { toListRows } from './toListRows';

const list = (...dates: string[]) => dates.map((date, index) => ({ id: `${index}`, date }));

const plain = {
  hasWaitingAccount: false,
  showFinancialGoalsActivationFromTxns: false,
  showBulkEditEducation: false,
  isInBulkEditMode: false,
};
const everything = {
  hasWaitingAccount: true,
  showFinancialGoalsActivationFromTxns: true,
  showBulkEditEducation: true,
};

const months = list('2024-05-31', '2024-05-01', '2024-04-30');

test.each([
  ['newest first', 'reverse:date', months, plain, '2024-05-01 0 1| 2024-04-01 2|'],
  ['oldest first', 'date', months, plain, '2024-04-01 2| 2024-05-01 0 1|'],
  [
    'a month that the user has moved one to',
    'reverse:date',
    list('2024-05-31', '2024-03-01', '2024-04-30'),
    plain,
    '2024-05-01 0| 2024-04-01 2| 2024-03-01 1|',
  ],
  ['by amount', 'reverse:amount', months, plain, '0 1 2|'],
  [
    'everything to say',
    'reverse:date',
    months,
    { ...plain, ...everything },
    '2024-05-01 waitingAccountBanner bulkEditEducationBanner 0 financialGoalsFromTxnsRow 1| 2024-04-01 2|',
  ],
  [
    'while selecting',
    'amount',
    months,
    { ...everything, isInBulkEditMode: true },
    'waitingAccountBanner 0 1 2|',
  ],
  [
    'too few rows for a goal',
    'reverse:date',
    months.slice(1),
    { ...plain, showFinancialGoalsActivationFromTxns: true },
    '2024-05-01 1| 2024-04-01 2|',
  ],
  ['nothing', 'reverse:date', [], { ...plain, ...everything }, ''],
] as const)('%s', (_, sort, transactions, options, expected) => {
  const rows = toListRows(getSectionsWithSpecialRows({ transactions, sort, ...options }));
  const shown = rows.map((row) => row.id + (row.type === 'transaction' && row.isLast ? '|' : ''));
  expect(shown.join(' ')).toBe(expected);
});

test('the tutorial stands in the second row, whatever the first one is', () => {
  const getTaught = (hasWaitingAccount: boolean) =>
    toListRows(
      getSectionsWithSpecialRows({
        ...plain,
        hasWaitingAccount,
        sort: 'reverse:date',
        transactions: list('2024-05-31', '2024-04-30'),
      }),
    ).flatMap((row) => (row.type === 'transaction' && row.isSecond ? [row.id] : []));
  expect(getTaught(false)).toEqual(['1']);
  expect(getTaught(true)).toEqual(['0']);
});

const may = { gteDate: '2024-05-01', ltDate: '2024-06-01' };

test.each<[string, Partial<TransactionListFilters>, object]>([
  ['no filter', {}, { ...may, type: 'spent', accountIds: undefined }],
  [
    'some of the month',
    { dates: { from: '2024-05-10', to: '2024-05-31' } },
    { ...may, gteDate: '2024-05-10' },
  ],
  ['open at one end', { dates: { from: '', to: '2024-05-04' } }, { ...may, ltDate: '2024-05-05' }],
  ['another month', { dates: { from: '2024-07-01', to: '2024-07-31' } }, may],
  ['more than', { amount: { gteAmount: 1000 } }, { gteAmount: 1001 }],
  ['a kind of its own', { metaCategory: 'taxDeductible' }, { type: 'taxDeductible' }],
  ['money in', { transactionType: 'credit' }, { transactionFilterType: 'credit' }],
  [
    'accounts, categories and tags',
    { accountIds: ['a'], categoryIds: ['c'], transactionTagIds: ['t'] },
    { accountIds: ['a'], categoryIds: ['c'], transactionTagIds: ['t'] },
  ],
])('a month is summed up as it is listed: %s', (_, filters, expected) => {
  const all = { ...initializeEmptyTransactionListFilters(), ...filters };
  expect(getSumVariables('2024-05-17', all, 'cafe')).toMatchObject({ ...expected, query: 'cafe' });
});
