/*
 * Stores 'pull-down' as the kind of refresh, or null for none.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { DashboardState } from './dashboardReducer';

export const setRefreshing = createBoundAction<DashboardState['refreshing']>(
  'dashboard/SET_REFRESHING',
);
