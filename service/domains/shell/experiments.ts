import type { Experiments } from '../../domain.ts';

export default {
  'cash-management': { variants: ['off', 'safe-to-spend'], everyone: 'safe-to-spend' },
  'partnerships-screen-naming': { variants: ['off', 'perks'], everyone: 'perks' },
} satisfies Experiments;
