/*
 * Declares the on/off experiments for account sharing.
 */
import type { Experiments } from '../../domain.ts';

/**
 * `satisfies` checks the entries yet keeps their exact keys.
 */
export default {
  'account-sharing-settings-panel': { variants: ['off', 'on'], everyone: 'on' },
  'account-sharing-vapor': { variants: ['off', 'on'] },
} satisfies Experiments;
