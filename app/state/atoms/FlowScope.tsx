import { createStore, getDefaultStore, Provider } from 'jotai';
import { type ComponentProps, type ReactNode, useLayoutEffect, useState } from 'react';
import { sessionAtoms } from './atomForSession';

type Store = NonNullable<ComponentProps<typeof Provider>['store']>;

/**
 * Creates the store for one open flow. Atoms of the session are in the default store instead, so
 * that all flows share them.
 */
function createFlowStore(): Store {
  const own = createStore();
  const storeOf = (atom: unknown): Store =>
    (sessionAtoms as ReadonlySet<unknown>).has(atom) ? getDefaultStore() : own;
  return {
    get: (atom) => storeOf(atom).get(atom),
    set: (atom, ...args) => storeOf(atom).set(atom, ...args),
    sub: (atom, listener) => storeOf(atom).sub(atom, listener),
  };
}

/** The atom stores of the open pages, sheets and alerts, by their id. */
const open = new Map<string, Store>();

interface Props {
  id: string;
  /** For a sheet or alert, the id of the page below it, so that both share their atoms. */
  partOf?: string | undefined;
  children: ReactNode;
}

/**
 * Gives each open flow its own atoms, which all of its steps share. The atoms' values are lost when
 * the flow closes.
 */
export function FlowScope({ id, partOf, children }: Props) {
  const [store] = useState(() => (partOf && open.get(partOf)) || createFlowStore());
  useLayoutEffect(() => {
    open.set(id, store);
    return () => void open.delete(id);
  }, [id, store]);
  return <Provider store={store}>{children}</Provider>;
}
