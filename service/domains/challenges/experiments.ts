import type { Experiments } from '../../domain.ts';

export default {
  'challenges-2025-08': { variants: ['off', 'on', 'ctf'], users: { sam: 'on' } },
} satisfies Experiments;
