/*
 * Renders the row together with its real child components, while the modal navigation and the
 * analytics are mocked. The tests check the visible texts, the accessible names and the calls that
 * presses cause. They share one settled transaction, which each test changes through the arguments
 * of `show`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { ThemeProvider } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { TransactionRow, type TransactionRowProps } from './TransactionRow';
import type { TransactionRow_TransactionFragment } from './TransactionRow.generated';

// Jest moves these calls above the imports, so the row already gets the mocks when it is loaded.
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

/**
 * The row leaves out the current year, so a fixed year here would break the expected `March 5`
 * once that year is over.
 */
const year = new Date().getFullYear();

/**
 * The amount is in cents: 1234 is shown as $12.34. Only `longName` contains `sq`, which the search
 * tests rely on.
 */
const cafe: TransactionRow_TransactionFragment = {
  id: 'transaction_1',
  shortName: 'Corner Cafe',
  longName: 'SQ CORNERCAFE NYC',
  amount: 1234,
  date: `${year}-03-05`,
  posted_date: `${year}-03-07`,
  estimatedArrivalDate: null,
  pending: false,
  note: null,
  ignoredFrom: null,
  splitParentTransaction: null,
  subscription: null,
  category: { id: 'category_1' },
};

async function show(
  changes: Partial<TransactionRow_TransactionFragment> = {},
  props: Partial<TransactionRowProps> = {},
) {
  // `changes` comes last, so a test can replace any field, including the category with its icon
  // data.
  const transaction = {
    ...cafe,
    category: { id: 'category_1', iconKey: 'dining_drinks', colors: { base: '#aa5500' } },
    ...changes,
  };
  await render(
    <ThemeProvider theme={{ colorScheme: 'light' }}>
      <TransactionRow transaction={transaction} {...props} />
    </ThemeProvider>,
  );
  return transaction;
}

const row = () => screen.getByTestId('transaction_row');
const icon = () => screen.getByLabelText('Category');

// The mocks live as long as the module, so without this, calls from one test would count in the
// next.
beforeEach(() => jest.clearAllMocks());

/**
 * Counts in steps of 86,400,000 ms, which is one day. Negative numbers give a moment in the past.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

// A string must match the whole text of an element, so `March 5` also proves that no ` | Pending`
// follows it.
test.each([
  ['the date and the amount of a settled transaction', {}, {}, ['March 5', '$12.34']],
  ['the posted date with `usePostedDate`', {}, { usePostedDate: true }, ['March 7']],
  ['that the transaction is pending', { pending: true }, {}, ['March 5 | Pending']],
  [
    'the year if it is not the current one',
    { pending: true, date: '2020-03-05' },
    {},
    ['March 5, 2020 | Pending'],
  ],
  [
    'that overdue money should arrive soon',
    { pending: true, estimatedArrivalDate: inDays(-2) },
    {},
    ['Should arrive soon'],
  ],
  [
    'only the date of money that has arrived',
    { estimatedArrivalDate: inDays(-2) },
    {},
    ['March 5'],
  ],
  [
    'that the transaction is pending if its estimated arrival date is invalid',
    { pending: true, estimatedArrivalDate: 'soon' },
    {},
    [/Pending/],
  ],
  ['a plus sign for received money', { amount: -1234 }, {}, ['+$12.34']],
  [
    'the bank’s description if the search matches only that description',
    {},
    { searchedByName: 'sq' },
    ['March 5', 'SQ CORNERCAFE NYC'],
  ],
  [
    'the bank’s description instead of the date in the inline view',
    { pending: true, longName: 'ACME  CORP\r\nNYC' },
    { view: 'inline' as const },
    ['PENDING | ACME CORPNYC'],
  ],
])('a transaction’s row shows %s', async (_, changes, props, texts) => {
  await show(changes, props);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['pending', { pending: true }],
  ['ignored', { ignoredFrom: 'budget' }],
  ['pending and ignored', { pending: true, ignoredFrom: 'budget' }],
] as const)('a screen reader says that a transaction is %s', async (status, changes) => {
  await show(changes);
  const name = `Transaction on March 5 is ${status} for $12.34 at Corner Cafe.`;
  expect(row()).toHaveAccessibleName(name);
});

test('the row of a pending transfer shows its expected arrival date', async () => {
  // The arrival label replaces the whole date line, including its `Pending` suffix, hence the
  // second check.
  await show({ pending: true, estimatedArrivalDate: inDays(3) });
  expect(screen.getByText(/^Should arrive by [A-Z][a-z]{2} \d+$/)).toBeOnTheScreen();
  expect(screen.queryByText(/Pending/)).toBeNull();
});

test('a transaction’s row hides the bank’s description if the search matches the transaction’s name', async () => {
  // The search is trimmed and put in lower case. The resulting `cafe` is in both descriptions, so
  // the match in the name is what hides the longer one.
  await show({}, { searchedByName: 'CAFE ' });
  expect(screen.queryByText('SQ CORNERCAFE NYC')).toBeNull();
});

test('pressing a row opens the transaction, and pressing its icon opens the categories', async () => {
  const onPress = jest.fn();
  // The inline view is the reason why `showRelated` is false below, and the missing subscription
  // leaves `isIncome` undefined.
  const transaction = await show({ subscription: null }, { onPress, view: 'inline' });
  await fireEvent.press(row());
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(trackEvent).toHaveBeenCalledWith('User Selected Transaction');
  expect(openModal).toHaveBeenLastCalledWith(Route.AppModal_TransactionDetail, {
    transactionId: 'transaction_1',
    showRelated: false,
    isIncome: undefined,
  });

  await fireEvent.press(icon());
  expect(openModal).toHaveBeenLastCalledWith(Route.AppModal_ChangeTransactionCategory, {
    transaction,
    feedbackSource: 'transaction_row',
  });
  // The count is still 1, so the press on the icon has not also triggered the row.
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('pressing a row has no effect while another row is swiped open', async () => {
  const calls = { onPress: jest.fn(), onLongPress_experiment: jest.fn() };
  // The row stays pressable here. Each handler asks this function at the time of the press and
  // stops before it calls or opens anything.
  await show({}, { ...calls, checkIfPressable: () => false });
  await fireEvent.press(row());
  await fireEvent(row(), 'longPress');
  await fireEvent.press(icon());
  expect(calls.onPress).not.toHaveBeenCalled();
  expect(calls.onLongPress_experiment).not.toHaveBeenCalled();
  expect(openModal).not.toHaveBeenCalled();
});

test('pressing a read-only transaction row does nothing, but pressing its icon opens the categories', async () => {
  // `readOnly` removes only the handlers of the row itself. The icon keeps its own, because
  // `isIconPressable` is true by default.
  await show({}, { readOnly: true });
  await fireEvent.press(row());
  expect(trackEvent).not.toHaveBeenCalled();
  await fireEvent.press(icon());
  expect(openModal).toHaveBeenCalledTimes(1);
});

test('in bulk edit mode, pressing a row selects it and opens nothing', async () => {
  const onPress = jest.fn();
  await show({}, { isSelectable_experiment: true, isSelected_experiment: true, onPress });
  expect(row()).toBeChecked();
  // While rows are selectable, the icon gets no handler and therefore no pressable element with
  // this label.
  expect(screen.queryByLabelText('Category')).toBeNull();
  await fireEvent.press(row());
  // `onPress` runs before the handler returns early for selectable rows, so it is the only place
  // where the selection can be changed.
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(openModal).not.toHaveBeenCalled();
});
