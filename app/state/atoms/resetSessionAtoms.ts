import { getDefaultStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { sessionAtoms } from './atomForSession';

export function resetSessionAtoms(): void {
  for (const atom of sessionAtoms) getDefaultStore().set(atom, RESET);
}
