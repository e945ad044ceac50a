/*
 * Replaces the whole map of dashboard cards, dropping the entries it omits.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { DashboardState } from './dashboardReducer';

export const setUserCards = createBoundAction<DashboardState['userDashboardCardsConfig']>(
  'dashboard/SET_USER_CARDS',
);
