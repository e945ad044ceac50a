import type { StoreApi, UseBoundStore } from 'zustand';
import type { ZodMiniType } from 'zod/mini';

/** Checks what comes back from storage, field by field. */
export type SchemaShape<State> = { readonly [Field in keyof State]?: ZodMiniType<State[Field]> };

export interface MemoryStoreOptions<State> {
  /** A unique name in camelCase; a persisted store lies in device storage under it. */
  id: string;
  persistToDeviceStorage: false;
  /** Whether logout brings the initial state back, or for which fields it does. Default: all. */
  resetOnLogout?: boolean | readonly (keyof State)[];
  /** Fields that the log must not mention. */
  redactFromLogging?: Iterable<keyof State>;
}

export interface PersistedStoreOptions<State> extends Omit<
  MemoryStoreOptions<State>,
  'persistToDeviceStorage'
> {
  /** "partial" where the schema leaves out fields that start anew at each launch. */
  persistToDeviceStorage: true | 'partial';
  /** The fields to keep. */
  schema: SchemaShape<State>;
}

export type SmallStore<State> = UseBoundStore<StoreApi<State>>;

export interface Persistence<State> {
  getName: () => string;
  hasHydrated: () => boolean;
  /** Calls back once hydration has ended; the answer removes the listener. */
  onFinishHydration: (listener: (state: State) => void) => () => void;
}

export type PersistedStore<State> = SmallStore<State> & { persist: Persistence<State> };
