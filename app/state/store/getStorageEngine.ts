import { createStorageWriter } from '../storage/createStorageWriter';
import { readStored } from '../storage/readStored';
import { migrateLegacyStoreEntries } from '../stores/migrateLegacyStoreEntries';
import { pickPersistedState } from './pickPersistedState';
import type { RootState } from './RootState';

const STORAGE_KEY = 'cv-redux-store';

export interface StorageEngine {
  /** Rejects only when storage cannot be read; a damaged text gives an empty object. */
  load: () => Promise<unknown>;
  /** Answers whether anything had to be written. */
  save: (state: RootState) => Promise<boolean>;
}

async function reportDamage(cause: string): Promise<void> {
  const { throttledTrackEvent } = await import('~/analytics/throttledTrackEvent');
  throttledTrackEvent('Platform storage error', {
    outcome: 'Failed to parse the state from device storage',
    cause,
  });
}

/** The parser's own message quotes the text, which holds the session id. */
const describe = (error: unknown): string => (error instanceof Error ? error.name : 'Unknown');

function parse(text: string | null): unknown {
  try {
    return text === null ? {} : JSON.parse(text);
  } catch (error) {
    reportDamage(describe(error)).catch(() => undefined);
    return {};
  }
}

const write = createStorageWriter(STORAGE_KEY);

const engine: StorageEngine = {
  load: async () => {
    const stored = parse(await readStored(STORAGE_KEY));
    migrateLegacyStoreEntries(stored);
    return stored;
  },
  save: (state) => write(() => JSON.stringify(pickPersistedState(state))),
};

export const getStorageEngine = (): StorageEngine => engine;
