import { resetSessionAtoms } from './resetSessionAtoms';

/** Answers the operation that a logout runs on what the multi-step flows hold. */
export const useResetAllAtoms = (): (() => void) => resetSessionAtoms;
