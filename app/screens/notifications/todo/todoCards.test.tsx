/*
 * Tests the stack of to-do cards the way a user meets it, and the lengths of the spending bars as
 * a plain calculation. Cards are built by `card` and served by a fake API through `open`, which
 * returns once the first one is visible. The tests then press labels that contain a card's ID and
 * check the visible text, the requests sent and the links opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { setFocusedScreenRoute } from '~/navigation/frames/tracking/focusedScreenRoute';
import { openLink } from '~/navigation/helpers/openLink';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { getSpendBars } from './getSpendBars';
import { TodoCards } from './TodoCards';

jest.mock('~/analytics/trackEvent');
jest.mock('~/navigation/helpers/openLink');

// 125 of 1000 is 12.5%, which rounds to 13. Earnings of 0 are lifted to the minimum of 1, and two
// equal amounts both get 100 without a division.
test.each([
  [50_000, 200_000, { spent: 25, earned: 100, isOverspent: false }],
  [200_000, 0, { spent: 100, earned: 1, isOverspent: true }],
  [0, 0, { spent: 100, earned: 100, isOverspent: false }],
  [125, 1000, { spent: 13, earned: 100, isOverspent: false }],
])(
  'the bars for %i cents spent and %i cents earned have these lengths in percent: %j',
  (spent, earned, bars) => {
    expect(getSpendBars(spent, earned)).toEqual(bars);
  },
);

/**
 * Optional fields are null unless a test sets them. `config` is spread last, so it can replace any
 * of the defaults.
 */
const card = (id: string, dismissAction: string | null, config = {}) => ({
  __typename: 'GenericTodoCard',
  id,
  type: 'generic',
  config: {
    __typename: 'TodoCardConfig',
    ...Object.fromEntries(
      ['body', 'image', 'ctaLink', 'ctaText', 'ctaAction', 'badgeText'].map((field) => [
        field,
        null,
      ]),
    ),
    title: `Card ${id}`,
    dismissText: `Put ${id} aside`,
    dismissAction,
    ...config,
  },
});

/**
 * The list needs a visible card with the ID `a`, because the wait below looks for its title.
 */
async function open(todoCards: object[]) {
  setFocusedScreenRoute(Route.AppModal_Notifications);
  const view = await renderScreen(() => <TodoCards />, {
    route: Route.AppModal_Notifications,
    api: { TodoCardsList: { viewer: { __typename: 'User', id: 'u', todoCards } } },
  });
  await screen.findByText('Card a');
  return view;
}

test('a to-do card that could not be snoozed returns to the top of the stack', async () => {
  const { service } = await open([card('a', 'snooze'), card('b', null), card('c', null)]);
  // Does nothing until the snooze request arrives and replaces it. The test must therefore wait
  // for that request before it calls `fail`.
  let fail = () => {};
  service.answer({
    SnoozeTodoCard: () => new Promise((resolve) => (fail = () => resolve(new Error('No')))),
  });
  expect(screen.queryByText('Card b')).toBeNull();

  await fireEvent.press(screen.getByLabelText('Put a aside'));
  // The counter keeps the original total of three, while the tracked total counts only the two
  // cards that are left.
  expect(screen.getByText('Card b')).toBeTruthy();
  expect(screen.getByText('2 of 3')).toBeTruthy();
  expect(trackEvent).toHaveBeenLastCalledWith('Todo Cards Viewed', {
    card_id: 'b',
    card_type: 'generic',
    total_cards_in_stack: 2,
  });

  await waitFor(() =>
    expect(service.requestsOf('SnoozeTodoCard')).toMatchObject([
      { variables: { input: { todoCardNodeId: 'a' } } },
    ]),
  );
  // Card b has no dismiss action, so it goes without a request while the one for card a is still
  // open.
  await fireEvent.press(screen.getByLabelText('Put b aside'));
  await act(async () => fail());
  await screen.findByText('We couldn’t snooze that');
  // Cards a and c remain, with a in its old place before c, so the counter again says 2 of 3.
  expect(screen.getByText('Card a')).toBeTruthy();
  expect(screen.getByText('2 of 3')).toBeTruthy();

  // The failure must also release card a for another try, which shows in the second request.
  await fireEvent.press(screen.getByLabelText('Put a aside'));
  expect(screen.getByText('Card c')).toBeTruthy();
  await waitFor(() => expect(service.requestsOf('SnoozeTodoCard')).toHaveLength(2));
});

test('after the user quickly puts all to-do cards aside, the message “all caught up” appears', async () => {
  const details = { amountSpentCents: 50_000, amountEarnedCents: 200_000 };
  const { service } = await open([
    { ...card('a', null), __typename: 'MonthlySpendReviewCard', details },
    card('b', null),
  ]);
  // `getByText` throws if the text is missing, so no `expect` is needed.
  for (const text of ['Spent $500', 'Earned $2,000']) screen.getByText(text);
  await fireEvent.press(screen.getByLabelText('Put a aside'));
  await fireEvent.press(screen.getByLabelText('Put b aside'));
  // Waits longer than the library's default of one second, so that both cards have time to leave.
  await screen.findByText(/all caught up/, {}, { timeout: 10_000 });
  // The only request is the one for the list, as neither card has a dismiss action.
  expect(service.requests).toHaveLength(1);
});

test('opening a to-do card’s link removes the card only if opening the link was the task', async () => {
  const linked = (id: string, ctaAction: string) =>
    card(id, 'dismiss', { ctaText: `See ${id}`, ctaLink: `/link/${id}`, ctaAction });
  const { service } = await open([
    linked('a', 'follow_link'),
    linked('b', 'follow_link_and_fulfill'),
    { ...card('c', null), __typename: 'CheckClearedCard', details: { transaction: null } },
  ]);
  service.answer({ DismissTodoCard: { dismissTodoCard: {} } });
  await fireEvent.press(screen.getByLabelText('See a'));
  expect(openLink).toHaveBeenLastCalledWith('/link/a');
  // Card a is still there after its link was opened. Card c is not counted, because it has no
  // transaction to show.
  expect(screen.getByText('1 of 2')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Put a aside'));
  await waitFor(() =>
    expect(service.requestsOf('DismissTodoCard')).toMatchObject([
      { variables: { input: { todoCardNodeId: 'a' } } },
    ]),
  );
  // Opening this link completes the task, so the last card goes without a press on its dismiss
  // button.
  await fireEvent.press(await screen.findByLabelText('See b'));
  expect(openLink).toHaveBeenLastCalledWith('/link/b');
  await screen.findByText(/all caught up/, {}, { timeout: 10_000 });
});

test('tapping a long list of purchases first expands it, and then opens a single purchase', async () => {
  const transactions = ['1', '2', '3', '4', '5'].map((id) => ({
    id,
    date: '2027-03-01',
    shortName: `Shop ${id}`,
    amount: Number(id) * 100,
  }));
  const details = { date: '2027-03-01', transactions };
  const { opened } = await open([
    { ...card('a', null), __typename: 'ReviewTransactionsCard', details },
  ]);
  expect(screen.queryByText('Shop 5')).toBeNull();
  // The first tap lands on a purchase but only expands the list, so nothing may have been opened
  // yet.
  await fireEvent.press(screen.getByText('Shop 2'));
  expect(opened).toEqual([]);
  await fireEvent.press(screen.getByText('Shop 5'));
  await waitFor(() =>
    expect(opened).toEqual([
      { name: Route.AppModal_TransactionDetail, params: { transactionId: '5' } },
    ]),
  );
});
