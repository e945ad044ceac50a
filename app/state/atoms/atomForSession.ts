import type { WritableAtom } from 'jotai';
import { atomWithReset, type RESET } from 'jotai/utils';

type SessionAtom = WritableAtom<unknown, [typeof RESET], void>;

export const sessionAtoms = new Set<SessionAtom>();

/** Creates an atom for data of the signed-in user. A logout restores its initial value. */
export function atomForSession<Value>(initialValue: Value) {
  const created = atomWithReset(initialValue);
  sessionAtoms.add(created);
  return created;
}
