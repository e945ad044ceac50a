import { createStore, getDefaultStore, Provider } from 'jotai';
import { type ComponentProps, type ReactNode, useLayoutEffect, useState } from 'react';
import { sessionAtoms } from './atomForSession';

type Store = NonNullable<ComponentProps<typeof Provider>['store']>;

/** Atoms for the session are the same everywhere. All others live here, and go with the flow. */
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

/** By the key of the page that holds the flow. */
const open = new Map<string, Store>();

interface Props {
  id: string;
  /** The page of which this is a part: a sheet belongs to the step that it lies over. */
  partOf?: string | undefined;
  children: ReactNode;
}

/** One opening of a flow. What its steps share is untouched by another opening, and ends with it. */
export function FlowScope({ id, partOf, children }: Props) {
  const [store] = useState(() => (partOf && open.get(partOf)) || createFlowStore());
  useLayoutEffect(() => {
    open.set(id, store);
    return () => void open.delete(id);
  }, [id, store]);
  return <Provider store={store}>{children}</Provider>;
}
