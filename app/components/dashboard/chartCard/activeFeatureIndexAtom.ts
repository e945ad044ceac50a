/*
 * Shares a number for the session, with null until one is set.
 */
import { atomForSession } from '~/state/atoms/atomForSession';

export const activeFeatureIndexAtom = atomForSession<number | null>(null);
