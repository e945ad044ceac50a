import type { Probes } from '../../domain.ts';

export default {
  notIds: ['issueId'],
} satisfies Probes;
