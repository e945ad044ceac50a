import { secureStorage } from '~/platform/secureStorage/secureStorage';
import { getCachedTokens } from '~/sso/tokenMemory';

import { getPersistedFields } from './persistedFields';
import type { RootState } from './RootState';

type StoredState = Partial<Record<keyof RootState, Record<string, unknown>>>;

/**
 * Removes secrets from the state before it is stored. For example, anybody who has the URL of the
 * credit history can open it without a sign-in.
 */
function withoutSecrets(state: RootState): RootState {
  const held = state.reports.experianSubscription;
  const experianSubscription = held && { ...held, velmorHistoricalCreditDataUrl: null };
  // Keeps the session id only if there is no secure storage for it. An id from a single sign-on is
  // removed even then, because a restart loses its access tokens.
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
