/*
 * Merges the given fields into one dashboard card's stored entry.
 */
import { createBoundAction } from '~/api/createBoundAction';

import type { StoredDashboardCard } from './dashboardReducer';

export const setUserCard = createBoundAction<StoredDashboardCard>('dashboard/SET_USER_CARD');
