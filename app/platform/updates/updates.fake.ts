/*
 * Gives tests an `Updates` without updates, whose `reload` restarts nothing.
 */
import { createFake } from '../testing/createFake';
import type { Updates } from './types';
import { withoutUpdates } from './withoutUpdates';

export const updates = createFake<Updates>(() => ({ ...withoutUpdates, reload: async () => {} }));
