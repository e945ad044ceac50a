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
])('%s cents are shared among %s rows to the cent', (amount, count, amounts, percentage) => {
  const split = splitTransactionsEqually({
    splits: rows(...Array<string>(count).fill('')),
    parentTransaction: parent(amount),
  });
  expect(amountsOf(split)).toEqual(amounts);
  expect(split[0]?.percentage).toBe(percentage);
});

test.each([
  ['12.5', 2000, [750, 1250]],
  ['.5', -2000, [-1950, -50]],
  ['7.', 2000, [1300, 700]],
  ['1,200', 200_000, [80_000, 120_000]],
])('"%s" out of %s cents is saved as %j', (typed, total, saved) => {
  const inputs = toSplitInputs(withRemainder(rows('', typed), total), total);
  expect(inputs.map(({ amount }) => amount)).toEqual(saved);
});

test('a stored part is changed, not replaced by a new one', () => {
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

test('rows beyond the whole leave the top row nothing, and do not fit', () => {
  const split = withRemainder(rows('', '6', '4.01'), 1000);
  expect([areAnySplitsZero(split), isAnyRemainderLeft(split, 1000)]).toEqual([true, false]);
});

test('a row that nobody has filled in yet counts as nothing only where that is asked', () => {
  const split = rows('5', '');
  expect([areAnySplitsZero(split), areAnySplitsZero(split, true)]).toEqual([false, true]);
});

test('a removed row goes back to the top one, which itself stays', () => {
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
])('%s percent of %s cents are %s', (percentage, total, amount) => {
  expect(getShareOf(percentage, total)).toBe(amount);
});

test('the parts of an ignored reimbursement count again, those of anything else do not', () => {
  const ignored = (iconKey: string) =>
    createSplitRow(parent(100, { ignoredFrom: 'everything', category: { ...category, iconKey } }))
      .ignoredFrom;
  expect([ignored('reimbursement'), ignored('shopping')]).toEqual([null, 'everything']);
});

test('stored rows are compared with themselves, added ones with the whole', () => {
  const stored = rows('6', '4').map((row) => ({ ...row, note: 'Gift' }));
  const added = { ...rows('1')[0]!, ignoredFrom: 'budget' as const };
  expect(didAnyFieldsOnSplitsChange(stored, [...stored, added], parent(1000))).toEqual({
    add_note: false,
    rename: false,
    change_category: false,
    ignore: true,
  });
});
