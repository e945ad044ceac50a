/*
 * Gives tests haptics whose methods do nothing.
 */
import { createFake } from '../testing/createFake';
import type { Haptics } from './types';

export const haptics = createFake<Haptics>(() => ({
  selection() {},
  impact() {},
  notification() {},
}));
