/*
 * Lists the experiments for editing transactions with their variants. Four name the variant `on`
 * for everyone, and the last names none.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'bulk-edit': { variants: ['off', 'on', 'date'], everyone: 'on' },
  'bulk-edit-undo-action': { variants: ['off', 'on'], everyone: 'on' },
  'transaction-swipe-quick-edit-tags': { variants: ['off', 'on'], everyone: 'on' },
  'manual-transaction-account-selection': { variants: ['off', 'on'], everyone: 'on' },
  'transaction-swipe-quick-edit-reset-education-button': { variants: ['off', 'on'] },
} satisfies Experiments;
