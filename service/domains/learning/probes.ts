/*
 * Gives a content ID, selected without reading a table, and an event type that the learning
 * mutation accepts.
 */
import type { Probes } from '../../domain.ts';

export default {
  ids: { content: { sql: `SELECT 'finEd_first-budget' AS id` } },
  values: { eventType: 'viewed' },
} satisfies Probes;
