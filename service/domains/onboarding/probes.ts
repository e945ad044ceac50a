import type { Probes } from '../../domain.ts';

export default {
  notIds: ['goals.id'],
} satisfies Probes;
