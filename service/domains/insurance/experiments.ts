import type { Experiments } from '../../domain.ts';

export default {
  'trellis-native-flow-intro-screen': { variants: ['off', 'on'], users: { sam: 'on' } },
  'trellis-navigation-x-removal': { variants: ['off', 'on'] },
} satisfies Experiments;
