import type { Probes } from '../../domain.ts';

export default {
  addresses: () => ({ '/www/partners/cards/t?lid=7066': {} }),
} satisfies Probes;
