/*
 * Declares the challenges experiment with three variants and 'on' for everyone.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'challenges-2025-08': { variants: ['off', 'on', 'ctf'], everyone: 'on' },
} satisfies Experiments;
