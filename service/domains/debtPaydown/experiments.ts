import type { Experiments } from '../../domain.ts';

const onForSam = { variants: ['off', 'on'], users: { sam: 'on' } };

export default {
  'debt-paydown-animated-explain-screens': onForSam,
  'debt-paydown-plan-inline-feedback': onForSam,
} satisfies Experiments;
