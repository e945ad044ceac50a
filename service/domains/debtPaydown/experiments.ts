/*
 * Defines two debt paydown experiments; one is on for everyone by default.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'debt-paydown-animated-explain-screens': { variants: ['off', 'on'], everyone: 'on' },
  'debt-paydown-plan-inline-feedback': { variants: ['off', 'on'], users: { sam: 'on' } },
} satisfies Experiments;
