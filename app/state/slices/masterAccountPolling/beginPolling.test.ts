/*
 * Runs the real polling code and store against a mocked query and fake timers, so that hours of
 * waiting pass at once. Each test queues the service's answers, starts the polling, moves the
 * clock, and then checks the number of requests, the cleared caches and the polling state. The
 * store is shared by all tests, which is why it is reset before each one.
 */
import { RESET_SESSION } from '~/api/sessionConstants';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager.fake';
import { clearCache } from '~/state/clearCache';
import { dispatch } from '~/state/store/dispatch';
import { getStore } from '~/state/store/getStore';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { CombinedError } from '@urql/core';
import { GraphQLError } from 'graphql';
import { beginPolling } from './beginPolling';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/state/clearCache');

const query = jest.mocked(executeGraphQLQuery);
const getPolling = () => getStore().getState().masterAccountPolling;
const reset = () => dispatch({ type: RESET_SESSION });

const answer = (fields: object) =>
  ({
    data: { viewer: { masterAccountPolling: { refreshTimeoutMs: 2000, ...fields } } },
  }) as never;
/**
 * The code in `extensions` matters: `ask` throws only errors that `parseGraphQLError` recognises,
 * and only thrown errors are retried.
 */
const failure = (code: string) =>
  ({
    error: new CombinedError({ graphQLErrors: [new GraphQLError('no', { extensions: { code } })] }),
  }) as never;

beforeEach(() => {
  jest.useFakeTimers();
  getStore();
  reset();
  // `poll` stops before its first request if there is no session ID.
  CarvolinManager.handleSessionAuthenticated('session', 'user');
  // `mockReset` also removes queued answers and the default result, so an answer that one test did
  // not use cannot reach the next.
  query.mockReset();
  jest.mocked(clearCache).mockClear();
});
afterEach(() => jest.useRealTimers());

test('the app keeps asking for new bank data until the service says that everything has arrived', async () => {
  query
    .mockResolvedValueOnce(answer({ continuePolling: true, lastUpdatedAt: 'then' }))
    .mockResolvedValueOnce(
      answer({ continuePolling: true, refreshTimeoutMs: 0, shouldRefresh: true }),
    )
    .mockResolvedValueOnce(answer({ continuePolling: false, shouldRefresh: true }));
  beginPolling();
  // The second call must not start a second chain of requests. Otherwise the count below would be
  // 2.
  beginPolling();
  // The first answer asks for a wait of 2000 ms, so one millisecond before that there is still a
  // single request.
  await jest.advanceTimersByTimeAsync(1999);
  expect(query).toHaveBeenCalledTimes(1);
  expect(clearCache).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(query.mock.calls[1]?.[1]).toEqual({ pollCount: 1, lastUpdatedAt: 'then' });
  // The second answer has a `refreshTimeoutMs` of 0, which is replaced by the default of 10,000
  // ms. After 9999 ms the third request is still due, so the cache has been cleared only once.
  await jest.advanceTimersByTimeAsync(9999);
  expect(clearCache).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(query).toHaveBeenCalledTimes(3);
  // The second answer had no `lastUpdatedAt`, so the value of the first one is sent again.
  expect(query.mock.calls[2]?.[1]).toEqual({ pollCount: 2, lastUpdatedAt: 'then' });
  // The last answer clears the cache as well, although it ends the polling.
  expect(clearCache).toHaveBeenCalledTimes(2);
  expect(getPolling().isPolling).toBe(false);
});

test('the app waits longer after each failed request for bank data, and stops after ten failures', async () => {
  query.mockResolvedValue(failure('EXTERNAL_SERVICE_ERROR'));
  beginPolling();
  // The first failure raises the wait from 10,000 to 15,000 ms before it is used.
  await jest.advanceTimersByTimeAsync(14_999);
  expect(query).toHaveBeenCalledTimes(1);
  // One more millisecond triggers the second request. Its failure raises the wait to 22,500 ms,
  // after which the third one follows.
  await jest.advanceTimersByTimeAsync(1 + 22_500);
  expect(query).toHaveBeenCalledTimes(3);
  // The nine waits between ten requests add up to about 1,123,000 ms, so this is more than enough
  // time for an eleventh request if the polling did not stop.
  await jest.advanceTimersByTimeAsync(10_000_000);
  expect(query).toHaveBeenCalledTimes(10);
  expect(getPolling().isPolling).toBe(false);

  query.mockResolvedValue(answer({ continuePolling: false }));
  beginPolling();
  await jest.advanceTimersByTimeAsync(0);
  expect(query).toHaveBeenCalledTimes(11);
  // A new start resets the error count, so the ten earlier failures do not count against it.
  expect(getPolling().errorCount).toBe(0);
});

test.each([
  ['a response without a polling status', { data: { viewer: null } } as never],
  ['a refused session', failure('GRAPHQL_REQUIRES_AUTHENTICATION')],
])('%s ends the repeated requests for new bank data', async (_, result) => {
  query.mockResolvedValue(result);
  beginPolling();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(query).toHaveBeenCalledTimes(1);
  expect(getPolling().isPolling).toBe(false);
});

test('a request for bank data that is still open at logout does not affect the next user', async () => {
  query.mockResolvedValueOnce(answer({ continuePolling: true }));
  beginPolling();
  // The first answer has arrived, and the next poll is due in another second when the user logs
  // out.
  await jest.advanceTimersByTimeAsync(1000);
  reset();
  await jest.advanceTimersByTimeAsync(600_000);
  expect(query).toHaveBeenCalledTimes(1);

  let finish: (result: never) => void = () => {};
  // This request stays open until `finish` is called, so the logout happens between the request
  // and its answer.
  query.mockReturnValueOnce(new Promise((resolve) => (finish = resolve)) as never);
  beginPolling();
  reset();
  finish(answer({ continuePolling: true, shouldRefresh: true }));
  await jest.advanceTimersByTimeAsync(600_000);
  // A `pollCount` of 0 shows that the late answer was not even dispatched.
  expect(getPolling()).toMatchObject({ isPolling: false, pollCount: 0 });
  expect(clearCache).not.toHaveBeenCalled();
});
