/*
 * In a browser, both calls resolve without changing the orientation.
 */
import type { Orientation } from './types';

export const orientation: Orientation = { lockPortrait: async () => {}, unlock: async () => {} };
