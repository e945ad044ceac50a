/*
 * Stores the chosen timeline as given, without checking its type.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setCommitment = createBoundAction<unknown>('commitToFinances/SET_COMMITMENT');
