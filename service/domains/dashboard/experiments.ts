/*
 * Declares the dashboard's experiments: the variants of each and, where needed, the variant that
 * everyone or a certain user gets. Other code asks for a variant by the experiment's key, as
 * `journeyOf` does with `cut-waste-journey`.
 */
import type { Experiments } from '../../domain.ts';

const onOrOff = { variants: ['off', 'on'] };
/**
 * Entries without `everyone` stay off for users who aren't named in `users`.
 */
const on = { ...onOrOff, everyone: 'on' };

/**
 * `satisfies` checks the entries but keeps their exact keys in the exported type.
 */
export default {
  'account-sync-button-frequency': onOrOff,
  // Off for all users, because this dashboard card shows made-up amounts.
  'cash-management': { variants: ['off', 'safe-to-spend', 'cash-after-bills'] },
  'complete-setup-value-prop': {
    variants: ['off', 'sheet', 'list'],
    everyone: 'sheet',
    users: { thousand: 'off' },
  },
  'credit-card-debt-paydown-plan-new-users-mar-2026': {
    variants: ['off', 'ctas-and-more-menu', 'more-menu-only', 'existing-plan-users'],
    everyone: 'ctas-and-more-menu',
  },
  'customize-dashboard-button-primary': onOrOff,
  'cut-waste-journey': { variants: ['off', 'savings', 'spend'], users: { journey: 'savings' } },
  'dark-mode': on,
  'financial-goals-user-with-no-goal-bring-your-own-account-vapor': {
    ...onOrOff,
    users: { sam: 'on' },
  },
  'income-limit-on-dashboard-spending-card': onOrOff,
  'partnership-offers-screen': on,
  'add-account-dashboard-link': onOrOff,
  'dark-mode-device': onOrOff,
  'drag-and-drop-dashboard': onOrOff,
  'hide-experiment-dashboard-cards-for-q5': onOrOff,
} satisfies Experiments;
