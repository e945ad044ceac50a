/*
 * Renders rows in real lists under one row manager and checks what swipes, presses and the buttons
 * behind a row do. Each `List` publishes its handle in `lists`, through which `swipeOpen` reaches
 * a row and opens it without a gesture. Modals and analytics are mocks, so the tests read the
 * outcome from their calls and from the number of visible rename buttons. The last tests check the
 * drag rule on its own, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type RefObject, useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { trackEvent } from '~/analytics/trackEvent';
import { ThemeProvider } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { notePlace } from '~/testing/flattening';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { getStore } from '~/state/store/getStore';
import type { TransactionRow_TransactionFragment } from '../row/TransactionRow.generated';
import { opensAfterDrag } from './opensAfterDrag';
import { SwipeableTransactionRow } from './SwipeableTransactionRow';
import type { SwipeListHandle } from './SwipeListHandle';
import { SwipeRowManagerProvider } from './SwipeRowManagerProvider';
import { OPEN_DISTANCE } from './swipeSettings';
import { useSwipeList } from './useSwipeList';

jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));
jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));

const toTransaction = (id: string, changes: object = {}) =>
  ({
    id,
    shortName: id,
    longName: id,
    amount: 1234,
    date: '2026-03-05',
    note: null,
    ignoredFrom: null,
    subscription: null,
    category: { id: 'category_1', iconKey: 'groceries', colors: { base: '#aa5500' } },
    transactionTags: [],
    transactionRuleNodeIds: [],
    ...changes,
  }) as unknown as TransactionRow_TransactionFragment;

/**
 * Filled by `List` and read by `swipeOpen`. Entries stay after a test, until a list of the same
 * name renders again.
 */
const lists: Record<string, RefObject<SwipeListHandle>> = {};

function List({ name, rows }: { name: string; rows: TransactionRow_TransactionFragment[] }) {
  const swipeListRef = useSwipeList();
  // Has no dependency array, so it runs after each render of the list and the handle is in place
  // before a test swipes.
  useEffect(() => {
    lists[name] = swipeListRef;
  });
  return rows.map((transaction) => (
    <SwipeableTransactionRow
      key={transaction.id}
      transaction={transaction}
      swipeListRef={swipeListRef}
    />
  ));
}

/**
 * One provider surrounds all lists, so a press in one list can close a row in another.
 */
const app = (shown: Record<string, TransactionRow_TransactionFragment[]>) => (
  <Provider store={getStore()}>
    <ThemeProvider theme={{ colorScheme: 'light' }}>
      <GestureHandlerRootView>
        <SwipeRowManagerProvider>
          {Object.entries(shown).map(([name, rows]) => (
            <List key={name} name={name} rows={rows} />
          ))}
        </SwipeRowManagerProvider>
      </GestureHandlerRootView>
    </ThemeProvider>
  </Provider>
);

beforeEach(() => {
  // With fake timers, the helpers can skip the movement of a row instead of waiting for it.
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * Opens a row through its handle. The 500 ms are longer than the 220 ms of `GLIDE_MS`, so the row
 * has come to rest afterwards. Fails if no list has registered the id.
 */
const swipeOpen = async (id: string) => {
  const list = Object.values(lists).find(({ current }) => current.rowMap.has(id))!;
  await act(() => {
    list.current.rowMap.get(id)!.openRow();
    jest.advanceTimersByTime(500);
  });
};
const press = async (id: string) => {
  await fireEvent.press(screen.getByText(id));
  await act(() => jest.advanceTimersByTime(500));
};
/**
 * Stands for the number of open rows, as each open row contributes one rename button.
 */
const countOpen = () => screen.queryAllByLabelText('Rename transaction').length;

test('a row that is swiped open closes when the user swipes another row open or presses any row', async () => {
  await render(app({ recent: [toTransaction('cafe'), toTransaction('market')] }));
  await swipeOpen('cafe');
  await swipeOpen('market');
  expect(countOpen()).toBe(1);
  expect(trackEvent).toHaveBeenCalledWith('Transaction Swipe Quick Edit Row Opened');

  // `market` is open here, so the first press on `cafe` just closes it. The second press finds no
  // open row and therefore opens the details.
  await press('cafe');
  expect(countOpen()).toBe(0);
  expect(openModal).not.toHaveBeenCalled();
  await press('cafe');
  expect(openModal).toHaveBeenCalledWith(
    Route.AppModal_TransactionDetail,
    expect.objectContaining({ transactionId: 'cafe' }),
  );
});

test('swiping a row open does not recreate its native views, because Android would end the swipe', async () => {
  await render(app({ recent: [toTransaction('cafe')] }));
  // Has to be noted before the swipe, so that the position afterwards can be compared with it.
  const isInPlace = notePlace(() => screen.getByText('cafe'));
  await swipeOpen('cafe');
  expect(countOpen()).toBe(1);
  expect(isInPlace()).toBe(true);
});

test('if a row is swiped open, pressing a row in another list only closes the open row', async () => {
  const rows = { recent: [toTransaction('cafe')], similar: [toTransaction('market')] };
  const view = await render(app(rows));
  await swipeOpen('cafe');
  // The list of `market` has no open row itself. `cafe` closes because the manager also closes the
  // row that it remembers from the other list.
  await press('market');
  expect(countOpen()).toBe(0);

  // Now the list loses its open row without the row being closed first. The press on `market` must
  // then work at once, and it is the single press in this test that opens a modal.
  await swipeOpen('cafe');
  await view.rerender(app({ ...rows, recent: [] }));
  await press('market');
  expect(openModal).toHaveBeenCalledTimes(1);
});

test.each([
  ['Rename transaction', {}, 'Rename Pressed', Route.AppModal_TransactionRename],
  ['Add note', {}, 'Add Note Pressed', Route.AppModal_TransactionNote],
  ['Edit note', { note: 'Lunch' }, 'Edit Note Pressed', Route.AppModal_TransactionNote],
  ['Ignore transaction', {}, 'Ignore Pressed', Route.AppModal_TransactionIgnore],
  [
    'Ignore transaction',
    { ignoredFrom: 'budget' },
    "Don't Ignore Pressed",
    Route.AppModal_TransactionIgnore,
  ],
  ['Add tags', {}, 'Add Tag Pressed', Route.AppModal_TransactionTagsApplicationSheet],
])(
  'the button “%s” closes the row, sends an analytics event and opens a sheet',
  async (label, changes, event, route) => {
    // Set before rendering, so that the rows already see the tags experiment as active when they
    // first render.
    await act(() =>
      setCohorts({ ...getStore().getState().abtests, transactionSwipeQuickEditTags: true }),
    );
    await render(app({ recent: [toTransaction('cafe', changes)] }));
    await swipeOpen('cafe');
    await fireEvent.press(screen.getByLabelText(label));
    await act(() => jest.advanceTimersByTime(500));
    // `trackTransactionQuickEdit` passes on its second argument even if it is missing, hence the
    // explicit `undefined`.
    expect(trackEvent).toHaveBeenCalledWith(`Transaction Swipe Quick Edit ${event}`, undefined);
    expect(openModal).toHaveBeenCalledWith(route, expect.anything());
    expect(countOpen()).toBe(0);
  },
);

// Offsets and distances are fractions of `OPEN_DISTANCE`, 235 px, and the limit is 0.2 of it, 47
// px. Dragging a closed row by -0.1 moves it 23.5 px, too little to open it, while -0.3 is 70.5 px
// and opens it. An open row starts at -235 px and closes once it is dragged back at least 47 px.
test.each([
  ['closed', 'that is dragged only a little stays closed', 0, -0.1, false],
  ['closed', 'that is dragged far enough opens', 0, -0.3, true],
  ['closed', 'that is dragged in the other direction stays closed', 0, 0.5, false],
  ['open', 'that is dragged back only a little stays open', -1, 0.1, true],
  ['open', 'that is dragged back far enough closes', -1, 0.3, false],
])('a %s row %s', (_, _drag, offset, moved, opens) => {
  expect(opensAfterDrag(offset * OPEN_DISTANCE, moved * OPEN_DISTANCE)).toBe(opens);
});
