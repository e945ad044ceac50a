/*
 * Gives one sample address for the `/www/card-help` route.
 */
import type { Probes } from '../../domain.ts';

export default {
  addresses: () => ({ '/www/card-help/en/articles/1': {} }),
} satisfies Probes;
