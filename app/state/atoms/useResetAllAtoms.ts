import { useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback } from 'react';

import { sessionAtoms } from './atomForSession';

/** Answers the operation that a logout runs on what the multi-step flows hold. */
export function useResetAllAtoms(): () => void {
  const store = useStore();
  return useCallback(() => {
    for (const atom of sessionAtoms) store.set(atom, RESET);
  }, [store]);
}
