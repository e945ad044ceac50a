import { logger } from '~/utilities/logger/logger';

import type { PersistedStore } from './storeTypes';

/**
 * Returns a store's state once its stored values have been loaded. After the timeout, returns the
 * state without them.
 */
export const waitForHydration = <State>(
  store: Pick<PersistedStore<State>, 'getState' | 'persist'>,
  timeout = 5000,
): Promise<State> =>
  new Promise((resolve) => {
    const { persist, getState } = store;
    if (persist.hasHydrated()) {
      resolve(getState());
      return;
    }
    const removeListener = persist.onFinishHydration((state) => {
      clearTimeout(timer);
      removeListener();
      resolve(state);
    });
    const timer = setTimeout(() => {
      removeListener();
      logger.warn(`${persist.getName()}: waitForHydration timed out after ${timeout} ms`);
      resolve(getState());
    }, timeout);
  });
