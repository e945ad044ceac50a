/*
 * Gives tests an orientation whose two methods resolve without turning anything.
 */
import { createFake } from '../testing/createFake';
import type { Orientation } from './types';

export const orientation = createFake<Orientation>(() => ({
  lockPortrait: async () => {},
  unlock: async () => {},
}));
