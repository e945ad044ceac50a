import type { CreateFinancialEducationCenterEventInput } from '~/graphql/schema.generated';
import { getViewerKey } from '../getViewerKey';
import type { MutationUpdaters } from '../updaters/types';

export const learningInvalidations: MutationUpdaters = {
  // Only the dashboard's choice, which is asked with arguments, changes: the library stays as it is.
  createFinancialEducationCenterEvent(_, { input }, cache) {
    const viewer = getViewerKey(cache);
    const { eventType } = input as unknown as CreateFinancialEducationCenterEventInput;
    if (!viewer || (eventType !== 'completed' && eventType !== 'rated')) return;
    for (const field of cache.inspectFields(viewer)) {
      if (field.fieldName === 'financialEducationCenter' && field.arguments)
        cache.invalidate(viewer, field.fieldKey);
    }
  },
};
