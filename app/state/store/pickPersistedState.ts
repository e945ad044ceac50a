import { secureStorage } from '~/platform/secureStorage/secureStorage';
import { getCachedTokens } from '~/sso/tokenMemory';

import { getPersistedFields } from './persistedFields';
import type { RootState } from './RootState';

type StoredState = Partial<Record<keyof RootState, Record<string, unknown>>>;

/**
 * The history file's address opens it without a sign-in, so it stays in memory. So does the session
 * id, which opens everything, wherever the device has a safer place for it. Without such a place, the
 * tokens of a hosted sign-on are only in memory, and its session doesn't work without them.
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
