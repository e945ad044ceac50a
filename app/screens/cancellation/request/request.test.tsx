/*
 * Runs the watch of the automated login and the sending of a cancellation with mocked requests and
 * fake timers. `watch` renders the hook and starts a chain of checks; a test can then change what
 * the query answers, move the clock with `wait`, and compare the number of checks with the
 * navigation calls. The last test mocks the mutation and the alert instead, and lets the alert
 * press one of its own buttons.
 */
import { CombinedError } from '@urql/core';
import { act, renderHook } from '@testing-library/react-native';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { requestCancelV3 } from '~/mutations/cancellation/requestCancelV3';
import { showAlert } from '~/navigation/helpers/showAlert';
import { logger } from '~/utilities/logger/logger';
import { sendRequest } from './sendRequest';
import { useRunWatch } from './useRunWatch';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/mutations/cancellation/requestCancelV3', () => ({ requestCancelV3: jest.fn() }));
jest.mock('~/navigation/helpers/showAlert');

const poll = jest.mocked(executeGraphQLQuery);
const answer = (automationRunState: object | null) =>
  ({
    data: { node: { __typename: 'Subscription', cancellationTicket: { automationRunState } } },
  }) as never;
/**
 * The async variant lets promises settle between timers. This matters because each check sets the
 * next timer after its response has arrived.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  jest.useFakeTimers();
  // A null run state means no result yet, so the chain goes on until a test changes the answer.
  poll.mockReset().mockResolvedValue(answer(null));
});
afterEach(() => jest.useRealTimers());

async function watch() {
  const onSuccess = jest.fn();
  const leads = {
    navigateToCancelSubscriptionSuccess: onSuccess,
    navigateToCancelSubscriptionHandleMFA: jest.fn(),
    navigateToCancelSubscriptionNotCancellable: jest.fn(),
  };
  const { result, unmount } = await renderHook(() => useRunWatch(leads, null));
  await act(async () => result.current.watch({ id: 'subscription_7', _id: 7 }));
  return { result, unmount, onSuccess, leads };
}

test('a cancellation is accepted even if the automated login has no result after 26 checks', async () => {
  const { result, onSuccess } = await watch();
  await wait(60_000);
  expect(result.current.statusText).toBe('This can take up to a minute');
  await wait(60_000);
  expect([result.current.statusText, onSuccess.mock.calls]).toEqual(['Almost done...', []]);
  await wait(60_000);
  // The first check runs at once and 25 follow from timers. An exact count also shows that the
  // chain ends after success.
  expect(poll).toHaveBeenCalledTimes(26);
  expect(onSuccess.mock.calls).toEqual([[{ subscriptionId: 7 }]]);
});

test.each([
  [
    { loginResult: 'thirdPartyLogin' },
    'navigateToCancelSubscriptionNotCancellable',
    {
      subscriptionId: 7,
      type: 'unsupportedSubscriptionOrService',
      enableBackNavigation: false,
    },
  ],
  [{ prompts: [{}] }, 'navigateToCancelSubscriptionHandleMFA', { subscriptionId: 7 }],
] as const)(
  'if an automated login returns %j, the cancellation continues with `%s`',
  async (state, lead, params) => {
    const { leads, onSuccess, result } = await watch();
    await wait(70_000);
    const polls = poll.mock.calls.length;
    poll.mockResolvedValue(answer(state));
    await wait(60_000);
    expect([leads[lead].mock.calls, onSuccess.mock.calls]).toEqual([[[params]], []]);
    // One more check sees the new state, and the rest of the minute adds none.
    expect(poll).toHaveBeenCalledTimes(polls + 1);
    // When the login asks for a code, the status text returns to its first message.
    if ('prompts' in state) expect(result.current.statusText).toBe('This can take up to a minute');
  },
);

test('a cancellation is accepted even if the result of the automated login cannot be loaded', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  const { onSuccess } = await watch();
  // The query resolves with an error instead of rejecting. The first check has already succeeded,
  // so this failure happens in the second one, which was started by a timer.
  poll.mockResolvedValue({ error: new Error('offline') } as never);
  await wait(60_000);
  expect([poll.mock.calls.length, onSuccess.mock.calls.length]).toEqual([2, 1]);
});

test.each([1000, 5000])(
  'closing the cancellation screen after %s ms stops the checks of the automated login',
  async (ms) => {
    const { unmount, onSuccess } = await watch();
    // The delay of 100 ms means that a response can still be on its way when the screen closes.
    // Its `success` would open the next screen if it were not ignored.
    poll.mockImplementation(
      () =>
        new Promise((resolve) =>
          setTimeout(() => resolve(answer({ loginResult: 'success' })), 100),
        ),
    );
    await wait(ms);
    await unmount();
    const polls = poll.mock.calls.length;
    await wait(60_000);
    expect([poll.mock.calls.length, onSuccess.mock.calls]).toEqual([polls, []]);
  },
);

test('a cancellation request fails if it still conflicts with a bill negotiation after three attempts', async () => {
  const conflict = new CombinedError({
    graphQLErrors: [
      { message: 'Exists', extensions: { code: 'CONFLICTING_BILL_NEGOTIATION_EXISTS' } },
    ],
  });
  const send = jest.mocked(requestCancelV3).mockRejectedValue(conflict);
  jest.mocked(showAlert).mockImplementation(async ({ buttons }) => void buttons?.[0]?.onPress?.());
  await expect(sendRequest({ nodeId: 'subscription_7', details: {} }, 'App')).rejects.toBe(
    conflict,
  );
  // The first attempt does not stop the negotiation. The flag turns true once the user has agreed,
  // and the third conflict is thrown.
  expect(send.mock.calls.map(([input]) => input.shouldVoidConflictingNegotiations)).toEqual([
    false,
    true,
    true,
  ]);

  // `mockClear` forgets the calls but keeps the rejection, so the next request conflicts again.
  send.mockClear();
  jest.mocked(showAlert).mockImplementation(async ({ buttons }) => void buttons?.[1]?.onPress?.());
  expect(await sendRequest({ nodeId: 'subscription_7', details: {} }, 'App')).toBeNull();
  expect(send).toHaveBeenCalledTimes(1);
});
