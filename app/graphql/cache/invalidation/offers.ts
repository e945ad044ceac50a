import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import { getViewerFields } from '../getViewerFields';
import { getViewerKey } from '../getViewerKey';
import type { MutationUpdaters } from '../updaters/types';

export const offerInvalidations: MutationUpdaters = {
  // Turning off the protection of a bill also cancels its running negotiation.
  toggleProtection: stale('protection', 'billNegotiation', 'subscription'),

  submitVelmorLoansLead: stale('velmorLoans'),

  /**
   * Marks the insurance quotes as stale, because they are based on the user's previous policy.
   * Keeps the quotes that this response has just written.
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
