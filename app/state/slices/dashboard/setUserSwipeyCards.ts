/*
 * Replaces the whole map of swipeable cards, so entries it omits are dropped.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { DashboardState } from './dashboardReducer';

export const setUserSwipeyCards = createBoundAction<DashboardState['userSwipeyCardsConfig']>(
  'dashboard/SET_USER_SWIPEY_CARDS',
);
