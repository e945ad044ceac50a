import { resetSessionAtoms } from './resetSessionAtoms';

/** Returns the function that a logout uses to reset the data of multi-step flows. */
export const useResetAllAtoms = (): (() => void) => resetSessionAtoms;
