import type { WritableAtom } from 'jotai';
import { atomWithReset, type RESET } from 'jotai/utils';

type SessionAtom = WritableAtom<unknown, [typeof RESET], void>;

export const sessionAtoms = new Set<SessionAtom>();

/** An atom whose value belongs to the signed-in user: a logout brings the initial one back. */
export function atomForSession<Value>(initialValue: Value) {
  const created = atomWithReset(initialValue);
  sessionAtoms.add(created);
  return created;
}
