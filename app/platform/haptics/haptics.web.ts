/*
 * Does nothing on each call, so shared code needs no check.
 */
import type { Haptics } from './types';

export const haptics: Haptics = { selection() {}, impact() {}, notification() {} };
