/*
 * Lists experiments with their possible variants. Two set 'on' for everyone, one sets it for a
 * single user, and two only name their variants.
 */
import type { Experiments } from '../../domain.ts';

const on = { variants: ['off', 'on'], everyone: 'on' };

export default {
  'subscription-management-v2': on,
  'liability-backed-credit-card-subscriptions': on,
  'partnerships-inline-dismiss-survey': { variants: ['off', 'on'], users: { sam: 'on' } },
  'blurred-insights': { variants: ['off', 'recurring', 'spending', 'combined'] },
  'cancellation-active-actions-redesign': { variants: ['off', 'on'] },
} satisfies Experiments;
