/*
 * Declares two on/off experiments; the first is on for everyone.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'trellis-native-flow-intro-screen': { variants: ['off', 'on'], everyone: 'on' },
  'trellis-navigation-x-removal': { variants: ['off', 'on'] },
} satisfies Experiments;
