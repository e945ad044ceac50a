import { createStorageWriter } from '../storage/createStorageWriter';
import { readStored } from '../storage/readStored';
import { migrateLegacyStoreEntries } from '../stores/migrateLegacyStoreEntries';
import { dispatch } from './dispatch';
import { getState_UNSAFE } from './getState_UNSAFE';
import { pickPersistedState } from './pickPersistedState';
import type { RootState } from './RootState';
import { addSession, readSession, writeSession } from './sessionVault';
import { REDUX_STORAGE_LOAD } from './storageActions';

const STORAGE_KEY = 'cv-redux-store';

export interface StorageEngine {
  /**
   * Rejects only if the storage can't be read. If the stored text is damaged, returns an empty
   * object.
   */
  load: () => Promise<unknown>;
  /** Returns whether this call has changed the stored state. */
  save: (state: RootState) => Promise<boolean>;
}

async function reportDamage(cause: string): Promise<void> {
  const { throttledTrackEvent } = await import('~/analytics/throttledTrackEvent');
  throttledTrackEvent('Platform storage error', {
    outcome: 'Failed to parse the state from device storage',
    cause,
  });
}

/**
 * Returns only the error's name. Its message quotes the stored text, which may contain a session
 * id.
 */
const describe = (error: unknown): string => (error instanceof Error ? error.name : 'Unknown');

function parse(text: string | null): unknown {
  try {
    return text === null ? {} : JSON.parse(text);
  } catch (error) {
    reportDamage(describe(error)).catch(() => undefined);
    return {};
  }
}

type Stored = Partial<Record<string, Record<string, unknown>>>;

/**
 * Applies the changes that another browser tab has stored. Ignores tabs that belong to a different
 * sign-in, even one by the same user.
 */
function applyChangesOfOtherTab(text: string | null, before: string | null): void {
  const state = getState_UNSAFE();
  const [stored, known] = [parse(text), parse(before)] as [Stored, Stored];
  const isTheirs = (['userId', 'lastActivatedAt'] as const).every(
    (field) => stored['session']?.[field] === state?.session[field],
  );
  if (!state || !isTheirs) return;
  const payload: Record<string, object> = { ...state };
  for (const [slice, fields = {}] of Object.entries(stored)) {
    const isNew = ([field, value]: [string, unknown]) =>
      JSON.stringify(value) !== JSON.stringify(known[slice]?.[field]);
    const changed = Object.fromEntries(Object.entries(fields).filter(isNew));
    payload[slice] = { ...payload[slice], ...changed };
  }
  dispatch({ type: REDUX_STORAGE_LOAD, payload });
}

const write = createStorageWriter(STORAGE_KEY, { onOtherTabChange: applyChangesOfOtherTab });

const engine: StorageEngine = {
  load: async () => {
    const [text, session] = await Promise.all([readStored(STORAGE_KEY), readSession()]);
    const stored = parse(text);
    migrateLegacyStoreEntries(stored);
    return addSession(stored, session);
  },
  save: async (state) => {
    const writing = write(() => JSON.stringify(pickPersistedState(state)));
    const [didWrite] = await Promise.all([writing, writeSession(state.session)]);
    return didWrite;
  },
};

export const getStorageEngine = (): StorageEngine => engine;
