/*
 * Checks when and how the polling of a bill link ends, using fake timers and a mocked query. A
 * helper queues the answers and records each callback in one mock, so a test can compare both the
 * outcome and the number of calls.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { pollLinkBillStatus, UNEXPECTED_ERROR } from './pollLinkBillStatus';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/analytics/trackEvent');
jest.mock('~/utilities/logger/logger');

const look = jest.mocked(executeGraphQLQuery);

/** Starts polling. Each request returns the next of `answers`, and null makes the request fail. */
function follow(answers: (string | null)[]) {
  jest.useFakeTimers();
  // Drops answers left in the queue by an earlier case.
  look.mockReset();
  for (const status of answers) {
    const node = { __typename: 'Subscription', linkedSubscription: { status, errors: [] } };
    look.mockResolvedValueOnce(
      (status ? { data: { node } } : { error: new Error('Offline') }) as never,
    );
  }
  const heard = jest.fn();
  const stop = pollLinkBillStatus({
    subscription: { id: '1' },
    purpose: 'bill_negotiation',
    status: { status: 'waiting', errors: [] },
    onSuccess: () => heard('ok'),
    onMFA: () => heard('mfa'),
    onError: heard,
  });
  return { heard, stop };
}

afterEach(() => jest.useRealTimers());

// In these cases the first check comes at 15 seconds, a status still in progress adds 5 and a
// failed request adds 10. The fourth case thus ends at 15 + 10 + 10 + 5 + 10 = 50. It has three
// failures but succeeds, because they are not consecutive.
test.each([
  [['ok'], 15_000, 'ok'],
  [['refreshing', 'ok'], 20_000, 'ok'],
  [[null, 'ok'], 25_000, 'ok'],
  [[null, null, 'waiting', null, 'ok'], 50_000, 'ok'],
  [[null, null, null], 40_000, UNEXPECTED_ERROR],
  [['requires_mfa', 'ok'], 25_000, 'ok'],
  [['paused'], 15_000, UNEXPECTED_ERROR],
])(
  'linking a bill whose status checks return %j ends after %i ms with "%s"',
  async (answers, ms, outcome) => {
    const { heard } = follow(answers);
    // One millisecond early nothing may have been reported, which pins the exact time.
    await jest.advanceTimersByTimeAsync(ms - 1);
    expect(heard).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(heard.mock.calls).toEqual([[outcome]]);
  },
);

test('after the app stops waiting for a bill to be linked, a late response is ignored', async () => {
  const { heard, stop } = follow(['ok']);
  // The synchronous advance does not run promise callbacks, so stop() comes before the response is
  // handled.
  jest.advanceTimersByTime(15_000);
  stop();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(look).toHaveBeenCalledTimes(1);
  expect(heard).not.toHaveBeenCalled();
});
