import { secureStorage } from '~/platform/secureStorage/secureStorage';
import { getCachedTokens } from '~/sso/tokenMemory';

import { getPersistedFields } from './persistedFields';
import type { RootState } from './RootState';

type StoredState = Partial<Record<keyof RootState, Record<string, unknown>>>;

/**
 * Removes the URL of the credit history file, because it gives access without signing in. Also
 * removes the session id, unless the device has no secure storage and the user signed in with a
 * password. After a single sign-on, the session is useless without the tokens, which are then only
 * in memory.
 */
function withoutSecrets(state: RootState): RootState {
  const held = state.reports.experianSubscription;
  const experianSubscription = held && { ...held, velmorHistoricalCreditDataUrl: null };
  const isKept = !secureStorage.isLasting && !getCachedTokens();
  return {
    ...state,
    reports: { ...state.reports, experianSubscription },
    session: isKept ? state.session : { ...state.session, sessionId: null },
  };
}

export function pickPersistedState(held: RootState, preserveAll?: boolean): StoredState {
  const state = withoutSecrets(held);
  return Object.fromEntries(
    getPersistedFields(state, preserveAll).map(([slice, fields]) => {
      const values = state[slice] as unknown as Record<string, unknown>;
      return [slice, Object.fromEntries(fields.map((field) => [field, values[field]]))];
    }),
  );
}
