/*
 * Checks that a lost response leads to a single reload, and only after the service answers again.
 * Fake timers stand in for the pauses between attempts.
 */
import { changeNetwork } from '~/platform/network/network.fake';
import { endCurrentSession } from '~/utilities/session/currentSession';
import { clearCache } from './clearCache';
import { confirmLostChange } from './confirmLostChange';

jest.mock('./clearCache');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['once the service can be reached', () => {}, 1],
  ['unless the session has ended', endCurrentSession, 0],
])('after a lost response, the app reloads all data %s', async (_case, meanwhile, times) => {
  jest.mocked(clearCache).mockClear();
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Offline'));
  confirmLostChange();
  // The second call replaces the wait of the first, so one reload is expected instead of two.
  confirmLostChange();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(fetchMock).toHaveBeenCalled();
  expect(clearCache).not.toHaveBeenCalled();

  // Runs while the service is still unreachable, so a session that ends here must cancel the
  // pending reload.
  meanwhile();
  fetchMock.mockImplementation(async () => new Response('{"data":{"__typename":"Query"}}'));
  changeNetwork(true);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(clearCache).toHaveBeenCalledTimes(times);
});
