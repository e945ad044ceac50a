/*
 * Checks how review requests behave while the app is in the background, with fake timers and a
 * replaced `AppState` listener.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { storeReview } from '~/platform/storeReview/storeReview.fake';
import { promptForReview } from './promptForReview';

jest.mock('~/analytics/trackEvent');

const requests = () => storeReview.calls.filter(({ method }) => method === 'requestReview').length;

afterEach(() => jest.useRealTimers());

test('a review request waits for the app to be in the foreground, and gives up after an hour', async () => {
  jest.useFakeTimers();
  Object.assign(AppState, { currentState: 'background' });
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, added) => {
    const listener = added as (state: AppStateStatus) => void;
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });

  const abandoned = promptForReview(null, 'budget_amount_set');
  await jest.advanceTimersByTimeAsync(3_600_000);
  await abandoned;
  // Giving up must also remove the listener.
  expect([requests(), listeners.size]).toEqual([0, 0]);

  // The second call finds the first one queued and returns at once. That the first can wait at all
  // shows that the abandoned request has released the queue.
  const both = Promise.all([promptForReview(null, 'in-app'), promptForReview(null, 'in-app')]);
  // One second less than the limit of an hour, so the first call is still waiting.
  await jest.advanceTimersByTimeAsync(3_599_000);
  expect(requests()).toBe(0);
  for (const listener of listeners) listener('active');
  await both;
  expect(requests()).toBe(1);
});
