import { record, string } from 'zod/mini';
import { createStore } from '../createStore';

/** The last known variant of each experiment. It applies until the service returns another one. */
export const useLastVariantsStore = createStore<{ slugs: Record<string, string> }>(
  {
    id: 'lastVariants',
    persistToDeviceStorage: true,
    schema: { slugs: record(string(), string()) },
  },
  () => ({ slugs: {} }),
);
