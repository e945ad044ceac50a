/*
 * Derives the date ranges and the page size of the dashboard query from a single moment, so that
 * its parts agree on the current month. Several helpers add the variables of their own features.
 */
import type { DateTime } from 'luxon';
import { getWatchListMonthVariables } from '~/components/watchlist/getWatchListMonthVariables';
import { getDebtPaydownPlanVariables } from '~/models/debtPaydown/getDebtPaydownPlanVariables';
import { getChartDataVariables } from '~/models/spending/getChartDataVariables';
import { getSpendLimitFragmentArgs } from '~/models/spending/getSpendLimitFragmentArgs';
import { getStreaksPreviousWeekVariables } from '~/models/streaks/getStreaksPreviousWeekVariables';

const RECENT_TRANSACTIONS = 5;

/**
 * For 31 January 2026, `oneMonthAgo` is 2025-12-31, because Luxon keeps the day where it exists,
 * and `recentTransactionsLtDate` is 2026-02-01.
 */
export const getDashboardVariables = (now: DateTime<true>) => ({
  ...getChartDataVariables(now),
  oneMonthAgo: now.minus({ months: 1 }).toISODate(),
  startOfCurrentTimePeriod: now.startOf('month').toISODate(),
  endOfCurrentTimePeriod: now.endOf('month').toISODate(),
  recentTransactionsLtDate: now.plus({ days: 1 }).toISODate(),
  pageSize: RECENT_TRANSACTIONS,
  ...getSpendLimitFragmentArgs({ date: now }),
  ...getWatchListMonthVariables({ now }),
  ...getDebtPaydownPlanVariables({ now }),
  ...getStreaksPreviousWeekVariables(now),
});
