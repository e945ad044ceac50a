import { resetSessionAtoms } from './resetSessionAtoms';

/** Returns a function that resets all atoms with data of the signed-in user. */
export const useResetAllAtoms = (): (() => void) => resetSessionAtoms;
