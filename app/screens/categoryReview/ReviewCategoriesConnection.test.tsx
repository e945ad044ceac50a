/*
 * Drives the category review through its buttons and gestures against a fake service, in the swipe
 * and the legacy variant, and tests the intro hook and the completion screen on their own.
 * openReview keeps the ids still to be reviewed in a set. The approve and delete handlers take ids
 * out of it, and the next review query answers with what is left, so a test can follow several
 * stacks. The helpers onTop, confirm and drag act on the front card.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { Provider } from 'react-redux';
import { ScreenReaderEnabledContext } from '~/component-library/accessibility/ScreenReaderEnabledContext';
import { useAbTest } from '~/experiments/useAbTest';
import { deleteManualTransaction } from '~/mutations/transactions/deleteManualTransaction';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { resetDismissables } from '~/state/dismissibles/resetDismissables';
import { getStore } from '~/state/store/getStore';
import { useTransactionReviewStore } from '~/state/stores/transactionReview/useTransactionReviewStore';
import { renderScreen } from '~/testing/renderScreen';
import { sleep } from '~/utilities/timing/sleep';
import { ReviewCompleteScreen } from './complete/ReviewCompleteScreen';
import { ReviewCategoriesConnection } from './ReviewCategoriesConnection';
import { useIntro } from './useIntro';

// Mocked so that openReview can choose the variant of each experiment.
jest.mock('~/experiments/useAbTest');
jest.mock('~/navigation/helpers/closeAppModal');
// Wraps the real sleep, so waits last as long as usual unless a test replaces a single one with
// its own promise.
jest.mock('~/utilities/timing/sleep', () => ({
  sleep: jest.fn(jest.requireActual<{ sleep: () => void }>('~/utilities/timing/sleep').sleep),
}));
// The real hook still builds the gestures. The mock only records its calls and results, which drag
// needs to reach the gesture of a card.
jest.mock('react-native-gesture-handler', () => {
  const actual = jest.requireActual<object & { usePanGesture: unknown }>(
    'react-native-gesture-handler',
  );
  return { ...actual, usePanGesture: jest.fn(actual.usePanGesture as never) };
});

/**
 * Two ids differ from the rest: b is pending and e has no category, which gives the first test a
 * card for each of those labels.
 */
const toTransaction = (id: string) => ({
  __typename: 'Transaction',
  id,
  shortName: `Shop ${id}`,
  longName: `SHOP ${id}`,
  merchantShortName: null,
  custom_name: null,
  pending: id === 'b',
  ignoredFrom: null,
  amount: 1234,
  date: '2027-03-04',
  account_last_4: null,
  account: null,
  service: null,
  category:
    id === 'e'
      ? null
      : {
          __typename: 'TransactionCategory',
          id: 'c',
          label: 'Groceries',
          iconKey: 'groceries',
          colors: { __typename: 'Colors', base: 'green500' },
        },
});

const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: 'u', ...fields } });
const pageInfo = (hasNextPage: boolean) => ({
  __typename: 'PageInfo',
  hasNextPage,
  endCursor: null,
});

/**
 * Opens the review. The service delivers two transactions at a time. The first approval of each
 * transaction in `failing` fails.
 */
async function openReview(isSwipey: boolean, ids: string[], failing: string[] = []) {
  // Keyed by experiment name. A name that is missing here yields undefined.
  const tests: Record<string, unknown> = {
    financialReviewSwipeyCards: isSwipey,
    categoryReviewV2: 'category-review-v2_off',
    userJourney: 'cut-waste-journey_off',
  };
  jest.mocked(useAbTest).mockImplementation((key) => tests[key] as never);
  getStore();
  dismiss('reviewedCategoriesIntro');
  // ReviewCompleteScreen reads this one: once dismissed, it skips the feedback question and shows
  // its options at once.
  dismiss('reviewedCategories');
  // A set keeps insertion order, so the cards arrive in the order of ids.
  const waiting = new Set(ids);
  const failures = new Set(failing);
  const rendered = await renderScreen(ReviewCategoriesConnection, {
    route: Route.AppModal_ReviewCategories,
    api: {
      // Being a function, it reads the set anew on each request. With a to e waiting, it delivers
      // a and b and reports a next page. With only e left, it delivers e and reports none.
      UseFinancialReviewState: () =>
        viewer({
          financialReview: {
            __typename: 'FinancialReviewItemConnection',
            pageInfo: pageInfo(waiting.size > 2),
            edges: [...waiting].slice(0, 2).map((id) => ({
              __typename: 'FinancialReviewItemEdge',
              node: {
                __typename: 'FinancialReviewItem',
                id: `review_${id}`,
                content: { __typename: 'TransactionReviewContent', transaction: toTransaction(id) },
              },
            })),
          },
        }),
      PrefetchCategoryReviewData: viewer({ transactionCategories: [] }),
      LegacyCategoriesConnection: viewer({
        transactions: {
          __typename: 'TransactionConnection',
          pageInfo: pageInfo(false),
          edges: ids.map((id) => ({ __typename: 'TransactionEdge', node: toTransaction(id) })),
        },
      }),
      ApproveTransactions({ input }) {
        const [id = ''] = (input as { transactionNodeIds: string[] }).transactionNodeIds;
        // Set.delete returns true only if the id was present. So the first approval of a failing
        // id errors and leaves it in waiting, and the second one succeeds.
        if (failures.delete(id)) return new Error('down');
        waiting.delete(id);
        return {
          approveTransactions: { __typename: 'ApproveTransactionsPayload', clientMutationId: null },
        };
      },
      DeleteManualTransaction({ input }) {
        const { transactionNodeId: deletedId } = input as { transactionNodeId: string };
        waiting.delete(deletedId);
        return {
          deleteManualTransaction: { __typename: 'DeleteManualTransactionPayload', deletedId },
        };
      },
    },
  });
  // The live set, not a copy, so a test can check at the end that nothing is left to review.
  return { ...rendered, waiting };
}

/**
 * The anchor and the trailing space tie the match to one id at the start of the label. As a find
 * query, it also waits for the card to arrive.
 */
const onTop = (id: string) => screen.findByLabelText(new RegExp(`^Transaction for Shop ${id} `));

/**
 * Waits for the card first. The button looks the same for each card, so an early press would land
 * on the one before.
 */
async function confirm(id: string) {
  await onTop(id);
  await fireEvent.press(screen.getByLabelText('Looks good!'));
}

/** Returns the color of the button's frame, which shows whether the button is highlighted. */
const getConfirmFrame = () => {
  // Relies on the frame being the first child of the button.
  const [frame] = screen.getByLabelText('Looks good!').children as { props: ViewProps }[];
  return StyleSheet.flatten(frame!.props.style)?.borderColor;
};

// Five transactions make three stacks: a and b, c and d, then e alone.
test('in the category review, neither a double press nor an error skips a transaction', async () => {
  const { service, opened, waiting } = await openReview(true, ['a', 'b', 'c', 'd', 'e'], ['b']);
  await onTop('a');
  const unlit = getConfirmFrame();
  let leave = () => {};
  // The next call of sleep now lasts until leave runs. That holds card a in place with its button
  // lit, long enough for a second press.
  jest.mocked(sleep).mockReturnValueOnce(new Promise((resolve) => (leave = resolve)));
  await confirm('a');
  expect(getConfirmFrame()).not.toBe(unlit);
  // The second press on a, which must not approve b or skip it.
  await fireEvent.press(screen.getByLabelText('Looks good!'));
  await act(async () => leave());
  await onTop('b');
  expect(getConfirmFrame()).toBe(unlit);
  screen.getByText('Mar 4, 2027 | PENDING');
  await confirm('b');
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  // One request for a and the failed one for b, so the double press sent nothing more.
  expect(service.requestsOf('ApproveTransactions')).toHaveLength(2);
  // The failure must not reload the stack either, since b has to stay where it is.
  expect(service.requestsOf('UseFinancialReviewState')).toHaveLength(1);
  await confirm('b');

  await screen.findByText('You reviewed 2 transactions!');
  // The user was asked for feedback after an earlier review, so they are not asked again.
  expect(screen.queryByText('What did you think?')).toBeNull();
  // Pressed once only. The stack with e has to follow c and d without another press.
  await fireEvent.press(screen.getByText('Keep Going'));
  for (const id of ['c', 'd']) await confirm(id);
  await onTop('e');
  // Two from the first stack plus c and d. The count runs across stacks.
  expect(screen.getByText('4 reviewed')).toBeTruthy();
  screen.getByText('Mar 4, 2027');
  screen.getByText('Uncategorized');
  await confirm('e');
  await screen.findByText('Way to Go!');
  expect(waiting.size).toBe(0);
}, 30_000);

/** Drags the top card by `translationX` px and releases it. */
async function drag(translationX: number) {
  const pans = jest.mocked(usePanGesture).mock;
  // Cards behind the front one may have called the hook later, so this looks for the last call
  // whose pan is enabled. Jest stores calls and results under the same index.
  const front = pans.calls.findLastIndex(([pan]) => (pan as { enabled: boolean }).enabled);
  const finger = createGestureController(pans.results[front]!.value);
  // Each phase gets its own act, so React handles one before the next begins.
  await act(async () => finger.begin());
  await act(async () => finger.activate({ translationX: 0, translationY: 0 }));
  await act(async () => finger.update({ translationX, translationY: 0 }));
  await act(async () => finger.end());
}

test('swiping a transaction right approves its category, and swiping it left offers other categories', async () => {
  const { service, opened } = await openReview(true, ['a', 'b']);
  await onTop('a');
  // Letting go after 20 px to either side must neither approve the card nor open anything.
  await drag(20);
  await drag(-20);
  expect([service.requestsOf('ApproveTransactions'), opened]).toEqual([[], []]);
  await drag(300);
  await onTop('b');
  expect(service.requestsOf('ApproveTransactions')[0]?.variables.input).toMatchObject({
    transactionNodeIds: ['a'],
  });
  await drag(-300);
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_ChangeTransactionCategoryBottomSheet,
        params: { transaction: { id: 'b' } },
      },
    ]),
  );
  // Still only the approval of a: swiping b left does not confirm its present category.
  expect(service.requestsOf('ApproveTransactions')).toHaveLength(1);
  const { onRequestClose } = opened[0]!.params as { onRequestClose: () => void };
  // Stands in for closing the sheet, after which b leaves the stack and the review ends.
  await act(async () => onRequestClose());
  await screen.findByText('Way to Go!');
}, 30_000);

test('a transaction that is deleted during the category review does not count as reviewed', async () => {
  await openReview(true, ['a', 'b', 'c', 'd']);
  await onTop('a');
  // Goes through the mutation instead of a button of the review, as a deletion from elsewhere in
  // the app would.
  await act(() => deleteManualTransaction({ transactionNodeId: 'a' }));
  await onTop('b');
  // The total shrinks along with the stack: of a and b, only b is left.
  expect(screen.getByText('1 of 1')).toBeTruthy();
  await confirm('b');
  await fireEvent.press(await screen.findByText('Keep Going'));
  await onTop('c');
  // Counts b alone. The deleted a left the stack without being reviewed.
  expect(screen.getByText('1 reviewed')).toBeTruthy();
  await confirm('c');
  await confirm('d');
  await screen.findByText('Way to Go!');
}, 30_000);

test('leaving the category review updates the dashboard once the last approval is saved', async () => {
  const { service, unmount } = await openReview(true, ['a', 'b']);
  let settle = () => {};
  // Keeps the approval open until settle is called, so the screen can be left while it is still
  // under way.
  service.answer({
    ApproveTransactions: () =>
      new Promise((resolve) => {
        settle = () => resolve({ approveTransactions: { clientMutationId: null } });
      }),
  });
  await confirm('a');
  await onTop('b');
  await unmount();
  // Leaving alone must not reload, because the service does not have the approval of a yet and
  // could return a again.
  expect(service.requestsOf('UseFinancialReviewState')).toHaveLength(1);
  settle();
  await waitFor(() => expect(service.requestsOf('UseFinancialReviewState')).toHaveLength(2));
}, 30_000);

test('in the legacy category review, a transaction whose approval fails appears again', async () => {
  const { opened } = await openReview(false, ['a', 'b'], ['a']);
  await confirm('a');
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  await onTop('a');
  // The failed approval must not leave a recorded as the last reviewed transaction.
  expect(useTransactionReviewStore.getState().lastReviewedTransactionId).toBeNull();
  await confirm('a');
  await onTop('b');
  await fireEvent.press(screen.getByLabelText('Go back to the previous transaction'));
  await onTop('a');
  // Going back restores the position as well as the card, and the total stays at two.
  expect(screen.getByText('1 of 2')).toBeTruthy();
  expect(useTransactionReviewStore.getState().lastReviewedTransactionId).toBe('a');
}, 30_000);

// Each row holds whether a screen reader is on, then whether the intro is expected.
test.each([
  [false, true],
  [true, false],
])(
  'the intro about swiping appears only for users without a screen reader (screen reader: %s)',
  async (reads, isShown) => {
    getStore();
    // Clears earlier dismissals, so the screen reader setting alone decides the result.
    resetDismissables();
    const { result } = await renderHook(useIntro, {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={getStore()}>
          <ScreenReaderEnabledContext value={reads}>{children}</ScreenReaderEnabledContext>
        </Provider>
      ),
    });
    expect(result.current.showIntroScreen).toBe(isShown);
  },
);

test('after their first category review, the user can give feedback and keep reviewing', async () => {
  // The completion screen is built on delays, which the test steps through by hand. They add up to
  // 2500 ms, past the 2000 ms after which the options appear.
  jest.useFakeTimers();
  getStore();
  resetDismissables();
  const setReviewed10 = jest.fn();
  const { opened } = await renderScreen(
    () => (
      <ReviewCompleteScreen canKeepReviewing {...{ setReviewed10 }} reviewedTransactionCount={10} />
    ),
    { route: Route.AppModal_ReviewCategories },
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  screen.getByText('What did you think?');
  // A user who has not been asked before sees the question first and the options later.
  expect(screen.queryByText('Keep Going')).toBeNull();
  await fireEvent.press(screen.getByText('Loved it!'));
  // The thanks replace the question 1000 ms after the first choice.
  await pass(1000);
  await fireEvent.press(screen.getByText('Leave a Suggestion'));
  await pass(1000);
  expect(opened).toMatchObject([{ name: Route.AppModal_CannyScreen }]);
  await fireEvent.press(screen.getByText('No thanks'));
  // The card takes 500 ms to slide away and is removed after that.
  await pass(500);
  expect(screen.queryByText('Thanks for your feedback!')).toBeNull();
  await fireEvent.press(screen.getByText('Keep Going'));
  expect(setReviewed10).toHaveBeenCalledWith(true);
  expect(closeAppModal).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('I’m Done'));
  expect(closeAppModal).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
