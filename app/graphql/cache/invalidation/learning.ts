import type { Cache } from '@urql/exchange-graphcache';
import type { CreateFinancialEducationCenterEventInput } from '~/graphql/schema.generated';
import { getViewerKey } from '../getViewerKey';
import type { MutationUpdaters } from '../updaters/types';

/**
 * Marks the articles on the dashboard as stale. Skips the article library, which is the same for
 * all users and whose query has no arguments.
 */
function invalidateDashboardChoice(cache: Cache): void {
  const viewer = getViewerKey(cache);
  if (!viewer) return;
  for (const field of cache.inspectFields(viewer)) {
    if (field.fieldName === 'financialEducationCenter' && field.arguments)
      cache.invalidate(viewer, field.fieldKey);
  }
}

export const learningInvalidations: MutationUpdaters = {
  createFinancialEducationCenterEvent(_, { input }, cache) {
    const { eventType } = input as unknown as CreateFinancialEducationCenterEventInput;
    if (eventType === 'completed' || eventType === 'rated') invalidateDashboardChoice(cache);
  },
  overrideUserContentSet: (_, __, cache) => invalidateDashboardChoice(cache),
  resetViewedContentEvents: (_, __, cache) => invalidateDashboardChoice(cache),
};
