import { record, string } from 'zod/mini';
import { createStore } from '../createStore';

/** By experiment, the variant that the service last told: it goes on until there is another answer. */
export const useLastVariantsStore = createStore<{ slugs: Record<string, string> }>(
  {
    id: 'lastVariants',
    persistToDeviceStorage: true,
    schema: { slugs: record(string(), string()) },
  },
  () => ({ slugs: {} }),
);
