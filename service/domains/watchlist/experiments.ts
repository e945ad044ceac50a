/*
 * Declares three watch list experiments, two of which set everyone to `on`.
 */
import type { Experiments } from '../../domain.ts';

export default {
  'watch-lists-rc1': { variants: ['off', 'on'], everyone: 'on' },
  'watchlist-reorder': { variants: ['off', 'on'], everyone: 'on' },
  'hide-watch-list-dashboard-card': { variants: ['off', 'on'] },
} satisfies Experiments;
