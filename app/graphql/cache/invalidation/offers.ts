import { cacheInvalidatingUpdateResolver as stale } from '../cacheInvalidatingUpdateResolver';
import { getViewerFields } from '../getViewerFields';
import { getViewerKey } from '../getViewerKey';
import type { MutationUpdaters } from '../updaters/types';

export const offerInvalidations: MutationUpdaters = {
  // Switching a bill off may call its negotiation off.
  toggleProtection: stale('protection', 'billNegotiation', 'subscription'),

  submitVelmorLoansLead: stale('velmorLoans'),

  /** All quotes are of the policy before, but for those that this answer has just written. */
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
