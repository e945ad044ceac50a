import type { StoreApi } from 'zustand';
import { logger } from '~/utilities/logger/logger';

/**
 * Logs the names of changed fields, but never their values. Only in development, because some
 * stores change on every frame of a gesture.
 */
export function logChanges<State extends object>(
  id: string,
  store: StoreApi<State>,
  redacted: ReadonlySet<keyof State>,
): void {
  if (!__DEV__) return;
  store.subscribe((state, previous) => {
    const fields = (Object.keys(state) as (keyof State)[]).filter(
      (field) => state[field] !== previous[field] && !redacted.has(field),
    );
    if (fields.length) logger.info(`Store "${id}" changed`, { fields });
  });
}
