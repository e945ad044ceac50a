import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import { getViewerFields } from '../getViewerFields';
import { getViewerKey } from '../getViewerKey';
import type { MutationUpdaters } from '../updaters/types';

export const offerInvalidations: MutationUpdaters = {
  // Marks negotiations as stale, too, because turning off the protection of a bill cancels its
  // running negotiation.
  toggleProtection: stale('protection', 'billNegotiation', 'subscription'),

  submitVelmorLoansLead: stale('velmorLoans'),

  /**
   * The mutation links an insurance policy, which changes the user's quotes. Marks all cached
   * quotes as stale, except those that the mutation has returned.
   */
  getSearchResultsForTrellisAccount(_result, _args, cache, { variables }) {
    for (const { fieldName, fieldKey, arguments: args } of getViewerFields(cache)) {
      const isWritten =
        !args?.['waitForTrellis'] && args?.['urlTrackingParams'] === variables['urlTrackingParams'];
      if (fieldName === 'trellisQuotes' && !isWritten) {
        cache.invalidate(getViewerKey(cache), fieldKey);
      }
    }
  },
};
