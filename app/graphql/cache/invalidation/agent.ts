import { getViewerKey } from '../getViewerKey';
import { invalidateWithParts } from '../invalidateWithParts';
import type { MutationUpdaters } from '../updaters/types';

export const agentInvalidations: MutationUpdaters = {
  // Enrolling also accepts the AI agent's terms. `products` shows whether the user has accepted
  // them, so this field must load again.
  aiAgentEnrollUser(_, __, cache) {
    const viewer = getViewerKey(cache);
    if (viewer) invalidateWithParts(cache, viewer, 'products');
  },
};
