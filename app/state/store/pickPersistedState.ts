import { secureStorage } from '~/platform/secureStorage/secureStorage';

import { getPersistedFields } from './persistedFields';
import type { RootState } from './RootState';

type StoredState = Partial<Record<keyof RootState, Record<string, unknown>>>;

/**
 * The history file's address opens it without a sign-in, so it stays in memory. So does the session
 * id, which opens everything, wherever the device has a safer place for it.
 */
function withoutSecrets(state: RootState): RootState {
  const held = state.reports.experianSubscription;
  const experianSubscription = held && { ...held, velmorHistoricalCreditDataUrl: null };
  return {
    ...state,
    reports: { ...state.reports, experianSubscription },
    session: secureStorage.isLasting ? { ...state.session, sessionId: null } : state.session,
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
