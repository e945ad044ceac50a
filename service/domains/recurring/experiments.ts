import type { Experiments } from '../../domain.ts';

const onForSam = { variants: ['off', 'on'], users: { sam: 'on' } };

export default {
  'subscription-management-v2': onForSam,
  'liability-backed-credit-card-subscriptions': onForSam,
  'partnerships-inline-dismiss-survey': onForSam,
  'blurred-insights': { variants: ['off', 'recurring', 'spending', 'combined'] },
  'cancellation-active-actions-redesign': { variants: ['off', 'on'] },
} satisfies Experiments;
