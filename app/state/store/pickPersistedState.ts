import { secureStorage } from '~/platform/secureStorage/secureStorage';
import { getCachedTokens } from '~/sso/tokenMemory';

import { getPersistedFields } from './persistedFields';
import type { RootState } from './RootState';

type StoredState = Partial<Record<keyof RootState, Record<string, unknown>>>;

/**
 * Leaves out the address of the credit history file, because it opens the file without a sign-in. Also
 * leaves out the session id if the device has a safer place for it. Where there is none, the tokens of a
 * hosted sign-on are only in memory. Its session id is left out, too, because it is useless without them.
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
