/*
 * Plays the swipe tutorial on a single row with fake timers, using the real store, row manager and
 * tutorial hook. Tests move time forward with `pass`, press tips and buttons by their labels, and
 * check whether the row is open and whether the tutorial is stored as done. The store outlives a
 * test, so each one starts by resetting the dismissed hints.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { Pressable, ThemeProvider } from '~/component-library';
import { dismiss } from '~/state/dismissibles/dismiss';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';
import { getStore } from '~/state/store/getStore';
import type { TransactionRow_TransactionFragment } from '~/components/transactions/row/TransactionRow.generated';
import { SwipeRowManagerProvider } from '~/components/transactions/swipeList/SwipeRowManagerProvider';
import { useSwipeRowManager } from '~/components/transactions/swipeList/useSwipeRowManager';
import { useSwipeList } from '~/components/transactions/swipeList/useSwipeList';
import { SwipeableTransactionRowWithEducation } from './SwipeableTransactionRowWithEducation';
import { useSwipeEducation } from './useSwipeEducation';

// The real tooltip waits until the row has been measured, which does not happen in this test.
jest.mock('~/components/transactions/row/SwipeEducationTooltip', () => ({
  SwipeEducationTooltip: mockTooltip,
}));

/**
 * The name must start with "mock", because Jest moves `jest.mock` above the imports and rejects
 * other outside variables in its factory. The label joins both texts without a separator, since
 * the first already ends with a space.
 */
function mockTooltip({ text, dismissableText, onDismiss }: Record<string, never>) {
  return <Pressable accessibilityLabel={`${text}${dismissableText}`} onPress={onDismiss} />;
}

const cafe = {
  id: 'cafe',
  shortName: 'Corner Cafe',
  longName: 'Corner Cafe',
  amount: 1234,
  date: '2026-03-05',
  category: { id: 'category_1', iconKey: 'groceries', colors: { base: '#aa5500' } },
  transactionTags: [],
  transactionRuleNodeIds: [],
} as unknown as TransactionRow_TransactionFragment;

/**
 * Only one row is real. The buttons for other rows call the shared row manager directly, as a
 * press or swipe on another row would.
 */
function List() {
  const swipeListRef = useSwipeList();
  const education = useSwipeEducation();
  const { checkIfPressable, onRowOpen } = useSwipeRowManager();
  const [isSelecting, setIsSelecting] = useState(false);
  return (
    <>
      <Pressable accessibilityLabel="Start bulk edit" onPress={() => setIsSelecting(true)} />
      <SwipeableTransactionRowWithEducation
        transaction={cafe}
        isSelectable_experiment={isSelecting}
        swipeListRef={swipeListRef}
        tooltipExpProps={education}
      />
      <Pressable
        accessibilityLabel="Another row"
        onPress={() => checkIfPressable(swipeListRef) && openAnotherRow()}
      />
      <Pressable
        accessibilityLabel="Swipe another row"
        onPress={() => onRowOpen('market', swipeListRef.current.rowMap)}
      />
    </>
  );
}

const openAnotherRow = jest.fn();

/**
 * Holds the listener that was registered last, so a test can act as if the app went to the
 * background.
 */
let changeAppState: (state: AppStateStatus) => void;

const show = () =>
  render(
    <Provider store={getStore()}>
      <ThemeProvider theme={{ colorScheme: 'light' }}>
        <GestureHandlerRootView>
          <SwipeRowManagerProvider>
            <NavigationContainer>
              <List />
            </NavigationContainer>
          </SwipeRowManagerProvider>
        </GestureHandlerRootView>
      </ThemeProvider>
    </Provider>,
  );

/**
 * Time passes in whole steps of 100 ms, so 250 would count as 300.
 */
const pass = async (milliseconds: number) => {
  // Advances the time in small steps, because some timers start only after React has rendered the
  // result of an earlier one.
  for (let passed = 0; passed < milliseconds; passed += 100) {
    await act(() => jest.advanceTimersByTime(100));
  }
};
/**
 * The rename action can be found only while the row is open.
 */
const isRowOpen = () => screen.queryByLabelText('Rename transaction') !== null;
const isDone = () => getStore().getState().dismissables.swipeEditTooltip;

beforeEach(async () => {
  jest.useFakeTimers();
  // Without this, a tutorial finished in one test would not start in the next.
  await act(() => resetDismissables());
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
});
afterEach(() => jest.useRealTimers());

// The step begins after 500 ms and the row opens 1000 ms later, at 1500 ms. It is therefore still
// closed at 1400 ms and open at 1600 ms.
test('the swipe tutorial first explains the actions of a row, and then its category icon', async () => {
  await show();
  await pass(1400);
  expect(isRowOpen()).toBe(false);
  await pass(200);
  expect(isRowOpen()).toBe(true);
  // The tip follows 400 ms after the row has opened.
  await pass(600);
  await fireEvent.press(screen.getByLabelText('Swipe to edit your transaction details. Got it!'));
  // Covers both delays after the press: the row closes after 100 ms, and the category tip appears
  // after 500 ms.
  await pass(600);
  expect(isRowOpen()).toBe(false);
  await fireEvent.press(screen.getByLabelText('Tap an icon to change the category. OK!'));
  await pass(100);
  expect(screen.queryByLabelText(/Tap an icon/)).toBeNull();
  expect(isDone()).toBe(true);
});

// At 200 ms the first step is still waiting for its 500 ms timer, which the dismissal cancels. The
// 3000 ms afterwards go well past the 1500 ms at which the row would open.
test('if the user leaves the app before the swipe tutorial starts, the tutorial is skipped', async () => {
  await show();
  await pass(200);
  await act(() => changeAppState('background'));
  expect(isDone()).toBe(true);
  await pass(3000);
  expect(isRowOpen()).toBe(false);
});

// At 1600 ms the row has just been opened and its tip is not visible yet. A press elsewhere must
// still count as a press, not merely close the open row.
test('the user can open a transaction even while the swipe tutorial is moving another row', async () => {
  await show();
  await pass(1600);
  await fireEvent.press(screen.getByLabelText('Another row'));
  expect(openAnotherRow).toHaveBeenCalledTimes(1);
  await pass(600);
  expect(isRowOpen()).toBe(false);
});

// The first action reports another open row to the row manager. The second makes the row
// selectable, which disables swiping.
test.each(['Swipe another row', 'Start bulk edit'])(
  'the action "%s" closes the row that the swipe tutorial has opened',
  async (action) => {
    await show();
    await pass(1600);
    await fireEvent.press(screen.getByLabelText(action));
    await pass(600);
    expect(isRowOpen()).toBe(false);
  },
);

// The dismissal comes before the first render, so the hook never schedules its first step.
test('the swipe tutorial does not start for a user who has already seen it', async () => {
  await act(() => dismiss('swipeEditTooltip'));
  await show();
  await pass(3000);
  expect(isRowOpen()).toBe(false);
});
