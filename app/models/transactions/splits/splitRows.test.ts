import { didAnyFieldsOnSplitsChange } from './didAnyFieldsOnSplitsChange';
import type { EditedSplit, SplitParent } from './EditedSplit';
import {
  areAnySplitsZero,
  createSplitRow,
  getInitialSplits,
  getShareOf,
  isAnyRemainderLeft,
  removeSplitRowForPercentAndChildSplitType,
  splitTransactionsEqually,
  toSplitInputs,
  withRemainder,
} from './splitRows';

const category = { id: 'c', iconKey: 'groceries', label: 'Groceries' };
const parent = (amount: number, others: Partial<SplitParent> = {}): SplitParent => ({
  id: 't',
  name: 'Shop',
  shortName: 'Shop',
  amount,
  category,
  note: null,
  ignoredFrom: null,
  pending: false,
  splitTransactions: [],
  ...others,
});
const rows = (...amounts: string[]) =>
  amounts.map((amount) => ({ ...createSplitRow(parent(0)), amount }));
const amountsOf = (split: EditedSplit[]) => split.map(({ amount }) => amount);

test.each([
  [1000, 3, ['3.34', '3.33', '3.33'], '33'],
  [-1001, 4, ['2.51', '2.50', '2.50', '2.50'], '25'],
])(
  '%s cents are divided into %s equal parts: %j, with %s percent for the first',
  (amount, count, amounts, percentage) => {
    const split = splitTransactionsEqually({
      splits: rows(...Array<string>(count).fill('')),
      parentTransaction: parent(amount),
    });
    expect(amountsOf(split)).toEqual(amounts);
    expect(split[0]?.percentage).toBe(percentage);
  },
);

test.each([
  ['12.5', 2000, [750, 1250]],
  ['.5', -2000, [-1950, -50]],
  ['7.', 2000, [1300, 700]],
  ['1,200', 200_000, [80_000, 120_000]],
])('a part of "%s" dollars from a total of %s cents is saved as %j', (typed, total, saved) => {
  const inputs = toSplitInputs(withRemainder(rows('', typed), total), total);
  expect(inputs.map(({ amount }) => amount)).toEqual(saved);
});

test('changing a split updates its stored parts instead of replacing them', () => {
  const details = { category, note: null, shortName: 'Shop', ignoredFrom: null };
  const part = { ...details, amount: 500, splitStatus: 'child_equal' as const };
  const parentTransaction = parent(1000, {
    splitTransactions: [
      { ...part, id: 'a' },
      { ...part, id: 'b' },
    ],
  });
  const splits = getInitialSplits(parentTransaction);
  const changed = splitTransactionsEqually({ splits, increment: 1, parentTransaction });
  expect(toSplitInputs(changed, 1000).map(({ id }) => id)).toEqual(['a', 'b', undefined]);
});

test('parts that exceed the total leave 0 for the first part and make the split invalid', () => {
  const split = withRemainder(rows('', '6', '4.01'), 1000);
  expect([areAnySplitsZero(split), isAnyRemainderLeft(split, 1000)]).toEqual([true, false]);
});

test('an empty row counts as zero only if the caller asks for it', () => {
  const split = rows('5', '');
  expect([areAnySplitsZero(split), areAnySplitsZero(split, true)]).toEqual([false, true]);
});

test('the amount of a removed row goes to the first row, which cannot be removed itself', () => {
  const remove = (index: number) =>
    amountsOf(
      removeSplitRowForPercentAndChildSplitType({
        editedSplitTransactions: rows('5.00', '4.00', '1'),
        index,
        parentTransactionAmount: 1000,
      }),
    );
  expect([remove(0), remove(1)]).toEqual([
    ['5.00', '4.00', '1'],
    ['9.00', '1'],
  ]);
});

test.each([
  ['33', 1001, '3.30'],
  ['12.5', -1004, '1.26'],
  ['', 1000, '0'],
])('%s percent of %s cents are %s dollars', (percentage, total, amount) => {
  expect(getShareOf(percentage, total)).toBe(amount);
});

test('the parts of an ignored reimbursement are not ignored, unlike those of other transactions', () => {
  const ignored = (iconKey: string) =>
    createSplitRow(parent(100, { ignoredFrom: 'everything', category: { ...category, iconKey } }))
      .ignoredFrom;
  expect([ignored('reimbursement'), ignored('shopping')]).toEqual([null, 'everything']);
});

test('stored parts are compared with their old values, and new parts with the whole transaction', () => {
  const stored = rows('6', '4').map((row) => ({ ...row, note: 'Gift' }));
  const added = { ...rows('1')[0]!, ignoredFrom: 'budget' as const };
  expect(didAnyFieldsOnSplitsChange(stored, [...stored, added], parent(1000))).toEqual({
    add_note: false,
    rename: false,
    change_category: false,
    ignore: true,
  });
});
