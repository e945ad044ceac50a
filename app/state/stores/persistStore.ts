/*
 * Keeps the `schema` fields of a Zustand store in step with one storage entry. It swaps the
 * store's `setState` for one that also saves, and starts reading at once. Until the entry is
 * known, changes apply in memory and wait in `changes`; `applyStoredText` then replays them over
 * the loaded values and saves. A failed read still counts as hydrated, and the next change tries
 * again.
 */
import type { StoreApi } from 'zustand';
import { logger } from '~/utilities/logger/logger';

import { createStorageWriter } from '../storage/createStorageWriter';
import { readStored } from '../storage/readStored';
import { parseStoredFields } from './parseStoredFields';
import type { Persistence, SchemaShape } from './storeTypes';

/**
 * A function may run a second time, on the loaded values, so it must not have side effects.
 */
type Change<State> = Partial<State> | ((state: State) => Partial<State>);

/**
 * Stores the fields listed in `schema` on the device, and loads them at the next start. Changes
 * made during the load are not lost.
 */
export function persistStore<State extends object>(
  id: string,
  store: StoreApi<State>,
  schema: SchemaShape<State>,
): Persistence<State> {
  const fields = Object.keys(schema) as (keyof State)[];
  const listeners = new Set<(state: State) => void>();
  const write = createStorageWriter(id, { onOtherTabChange: (text) => applyStoredText(text) });
  const setInMemory = store.setState;

  let changes: Change<State>[] = [];
  let isEntryKnown = false;
  let isReading = false;
  let hasHydrated = false;

  const pick = (state: State): Partial<State> =>
    Object.fromEntries(fields.map((field) => [field, state[field]])) as Partial<State>;

  const save = (): void => {
    write(() => JSON.stringify(pick(store.getState()))).catch((error: unknown) =>
      logger.error('A small store could not be saved', { id, error }),
    );
  };

  // Also takes text from another tab. With no waiting changes it doesn't save, so tabs don't echo
  // each other's writes.
  const applyStoredText = (text: string | null): void => {
    const { valid, invalid } = parseStoredFields(text, schema);
    if (invalid.length) logger.warn('Dropped stored values that do not fit', { id, invalid });
    const made = changes;
    changes = [];
    isEntryKnown = true;
    const apply = (state: State, change: Change<State>): State => ({
      ...state,
      ...(typeof change === 'function' ? change(state) : change),
    });
    // Goes back to the initial values, because `getState()` already contains the waiting changes.
    // Otherwise an `n + 1` on an unstored 0 would count twice and give 2.
    const stored = { ...store.getState(), ...pick(store.getInitialState()), ...valid };
    setInMemory(pick(made.reduce(apply, stored)));
    if (made.length) save();
  };

  const hydrate = async (): Promise<void> => {
    if (isReading) return;
    isReading = true;
    try {
      const text = await readStored(id);
      // Ignores the stored text if a reset during the load has already replaced it.
      if (!isEntryKnown) applyStoredText(text);
    } catch (error) {
      logger.error('A small store could not be read', { id, error });
    }
    isReading = false;
    if (hasHydrated) return;
    hasHydrated = true;
    for (const listener of listeners) listener(store.getState());
    listeners.clear();
  };

  store.setState = (change: State | Change<State>, replace?: boolean): void => {
    if (replace) {
      // A full replacement makes the stored text irrelevant, so it is saved without waiting for
      // the read.
      setInMemory(change as State, true);
      isEntryKnown = true;
      changes = [];
    } else {
      setInMemory(change);
      if (!isEntryKnown) changes.push(change);
    }
    if (isEntryKnown) save();
    // If the storage could not be read at the start, each change tries to read it again.
    else void hydrate();
  };

  void hydrate();

  return {
    getName: () => id,
    hasHydrated: () => hasHydrated,
    // A listener added after hydration is not called, so check `hasHydrated()` first, as
    // `waitForHydration` does.
    onFinishHydration: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
