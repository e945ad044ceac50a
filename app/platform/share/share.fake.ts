/*
 * Acts in tests as if the user completes every share.
 */
import { createFake } from '../testing/createFake';
import type { Share } from './types';

export const share = createFake<Share>(() => ({
  shareText: async () => true,
  shareFile: async () => {},
}));
