import type { StoreApi, UseBoundStore } from 'zustand';
import type { ZodMiniType } from 'zod/mini';

/** Checks the values that are loaded from storage, field by field. */
export type SchemaShape<State> = { readonly [Field in keyof State]?: ZodMiniType<State[Field]> };

export interface MemoryStoreOptions<State> {
  /**
   * A unique name in camelCase. A persisted store also uses it as the name of its entry in the
   * device's storage.
   */
  id: string;
  persistToDeviceStorage: false;
  /** Whether a logout resets the store. A list resets only the named fields. Defaults to true. */
  resetOnLogout?: boolean | readonly (keyof State)[];
  /** Fields that are hidden in the log and in the debug menu. */
  redactFromLogging?: Iterable<keyof State>;
}

export interface PersistedStoreOptions<State> extends Omit<
  MemoryStoreOptions<State>,
  'persistToDeviceStorage'
> {
  /**
   * Use "partial" if `schema` leaves out some fields. These fields have their initial values again
   * after a restart.
   */
  persistToDeviceStorage: true | 'partial';
  /** The fields to store, with a check for each value. */
  schema: SchemaShape<State>;
}

export type SmallStore<State> = UseBoundStore<StoreApi<State>>;

export interface Persistence<State> {
  getName: () => string;
  hasHydrated: () => boolean;
  /**
   * Calls the listener once the stored values have been loaded. Returns a function that removes the
   * listener.
   */
  onFinishHydration: (listener: (state: State) => void) => () => void;
}

export type PersistedStore<State> = SmallStore<State> & { persist: Persistence<State> };
