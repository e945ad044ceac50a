/*
 * Gives the settings route a sample address, with “any” as the key.
 */
import type { Probes } from '../../domain.ts';

export default {
  addresses: () => ({ '/events/v1/projects/any/settings': {} }),
} satisfies Probes;
