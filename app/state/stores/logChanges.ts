import type { StoreApi } from 'zustand';
import { logger } from '~/utilities/logger/logger';

/** Names the changed fields, never their values. Some stores change at every frame of a gesture. */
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
