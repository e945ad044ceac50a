import type { Probes } from '../../domain.ts';

export default {
  values: { outcome: 'completed' },
  words: {
    'MarkDismissibleInput.stepName': ['checking_requirement'],
    'MarkDismissibleInput.outcome': ['skipped', 'dismissed'],
  },
} satisfies Probes;
