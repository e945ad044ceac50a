/*
 * Waits until the Redux state meets a condition, and rejects if that takes longer than `timeout`
 * milliseconds. The time starts once the store exists, and the wait itself runs through
 * `untilSessionEnds`.
 */
import { untilSessionEnds } from '~/utilities/session/untilSessionEnds';

import { getStoreAsync } from './getStoreAsync';
import type { RootState } from './RootState';

export async function waitForStoreState(
  predicate: (state: RootState) => boolean,
  timeout: number,
): Promise<void> {
  const store = await getStoreAsync();
  // A subscription only reports later changes, so a state that already fits must be noticed here.
  // Nothing can be dispatched between this check and `subscribe`, because no `await` lies between
  // them.
  if (predicate(store.getState())) return;
  const isReached = new Promise<void>((resolve, reject) => {
    const timer = setTimeout(() => {
      unsubscribe();
      reject(new Error('Timeout waiting for state'));
    }, timeout);
    const unsubscribe = store.subscribe(() => {
      if (!predicate(store.getState())) return;
      clearTimeout(timer);
      unsubscribe();
      resolve();
    });
  });
  await untilSessionEnds(isReached);
}
