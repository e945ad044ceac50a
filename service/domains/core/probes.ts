/*
 * Tells the API probes that clientMutationId holds no record id.
 */
import type { Probes } from '../../domain.ts';

export default {
  notIds: ['clientMutationId'],
} satisfies Probes;
