/*
 * Tests the path of a split from the stored transaction through the edited rows to the API input.
 * The helpers build a whole transaction and rows with given amounts, and the tests pass them
 * through the functions that share, complete, remove and check amounts. Rows hold dollars as text
 * without a sign, while totals and saved parts are cents with a sign, so several cases use a
 * negative total.
 */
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
/**
 * `others` is spread last, so that a test can replace any default, such as the empty list of
 * parts.
 */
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
/**
 * Only the amounts differ between rows. The percentage stays `0`, because `createSplitRow` sets it
 * and nothing here calculates it.
 */
const rows = (...amounts: string[]) =>
  amounts.map((amount) => ({ ...createSplitRow(parent(0)), amount }));
const amountsOf = (split: EditedSplit[]) => split.map(({ amount }) => amount);

// The cent that can't be shared goes to the first part: 1001 cents in 4 parts are 251 + 3 × 250.
// The first part's percentage is rounded, so 334 of 1000 cents gives 33.
test.each([
  [1000, 3, ['3.34', '3.33', '3.33'], '33'],
  [-1001, 4, ['2.51', '2.50', '2.50', '2.50'], '25'],
])(
  'splitting %s cents as evenly as possible into %s parts gives the dollar amounts %j',
  (amount, count, amounts, percentage) => {
    const split = splitTransactionsEqually({
      splits: rows(...Array<string>(count).fill('')),
      parentTransaction: parent(amount),
    });
    expect(amountsOf(split)).toEqual(amounts);
    expect(split[0]?.percentage).toBe(percentage);
  },
);

// The first row is empty and receives the remainder: 2000 - 1250 = 750. For a total of -2000, `.5`
// is 50 cents and leaves 1950, and both parts become negative only when they are converted for the
// API.
test.each([
  ['12.5', 2000, [750, 1250]],
  ['.5', -2000, [-1950, -50]],
  ['7.', 2000, [1300, 700]],
  ['1,200', 200_000, [80_000, 120_000]],
])(
  'typing $%s for the second part of a %s-cent transaction saves parts of %j cents',
  (typed, total, saved) => {
    const inputs = toSplitInputs(withRemainder(rows('', typed), total), total);
    expect(inputs.map(({ amount }) => amount)).toEqual(saved);
  },
);

test('adding a part to a split transaction keeps the ids of the stored parts', () => {
  const details = { category, note: null, shortName: 'Shop', ignoredFrom: null };
  const part = { ...details, amount: 500, splitStatus: 'child_equal' as const };
  const parentTransaction = parent(1000, {
    splitTransactions: [
      { ...part, id: 'a' },
      { ...part, id: 'b' },
    ],
  });
  const splits = getInitialSplits(parentTransaction);
  // The stored rows are spread over new ones by index, so the first two keep their ids. The third
  // has no stored row and therefore no id.
  const changed = splitTransactionsEqually({ splits, increment: 1, parentTransaction });
  expect(toSplitInputs(changed, 1000).map(({ id }) => id)).toEqual(['a', 'b', undefined]);
});

// 600 + 401 cents exceed 1000, so the first row gets a zero amount instead of a negative one. The
// sum of 1001 then fails the second check too.
test('a split is invalid if its parts add up to more than the transaction', () => {
  const split = withRemainder(rows('', '6', '4.01'), 1000);
  expect([areAnySplitsZero(split), isAnyRemainderLeft(split, 1000)]).toEqual([true, false]);
});

test('`areAnySplitsZero` treats an empty amount as zero only if `isEmptyZero` is true', () => {
  const split = rows('5', '');
  expect([areAnySplitsZero(split), areAnySplitsZero(split, true)]).toEqual([false, true]);
});

test('removing a part of a split adds its amount to the first part, which can’t be removed itself', () => {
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

// The result is rounded to whole cents: 12.5% of 1004 is 125.5, which becomes 126. Empty text
// counts as 0%.
test.each([
  ['33', 1001, '3.30'],
  ['12.5', -1004, '1.26'],
  ['', 1000, '0'],
])(
  'with the percentage "%s", a part of a %s-cent transaction is $%s',
  (percentage, total, amount) => {
    expect(getShareOf(percentage, total)).toBe(amount);
  },
);

test('splitting an ignored transaction creates ignored parts, unless it is a reimbursement', () => {
  const ignored = (iconKey: string) =>
    createSplitRow(parent(100, { ignoredFrom: 'everything', category: { ...category, iconKey } }))
      .ignoredFrom;
  expect([ignored('reimbursement'), ignored('shopping')]).toEqual([null, 'everything']);
});

// The stored rows have a note that the whole transaction lacks. `add_note` stays false because
// they are compared with their own stored versions, and only the third row with the whole
// transaction.
test('a new part of a split transaction counts as edited if it differs from the whole transaction', () => {
  const stored = rows('6', '4').map((row) => ({ ...row, note: 'Gift' }));
  const added = { ...rows('1')[0]!, ignoredFrom: 'budget' as const };
  expect(didAnyFieldsOnSplitsChange(stored, [...stored, added], parent(1000))).toEqual({
    add_note: false,
    rename: false,
    change_category: false,
    ignore: true,
  });
});
