import type { Probes } from '../domain.ts';

export default {
  addresses: () => ({ '/static/fonts/none.ttf': {} }),
} satisfies Probes;
