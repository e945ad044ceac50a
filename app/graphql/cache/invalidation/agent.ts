import { getViewerKey } from '../getViewerKey';
import { invalidateWithParts } from '../invalidateWithParts';
import type { MutationUpdaters } from '../updaters/types';

export const agentInvalidations: MutationUpdaters = {
  // Enrolling accepts the agent's terms. The response does not show that, so the user's products
  // must load again.
  aiAgentEnrollUser(_, __, cache) {
    const viewer = getViewerKey(cache);
    if (viewer) invalidateWithParts(cache, viewer, 'products');
  },
};
