/*
 * Builds the callback that reports a loaded spending gauge, with spending and projection expressed
 * as ratios of the limit and of the earnings. The gauge calls it after rendering, so it has to be
 * cheap and safe to repeat. The time of the last event lives in a shared store, which is what
 * links separate gauges.
 */
import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import type { SpendLimitStatus } from '~/models/spending/getSpendLimitStatus';
import type { SpendLimitType } from '~/models/spending/spendLimitType';
import { getRatio } from '~/models/spending/spendLimitValues';
import { selectCanEmitSpendGaugeAnalytics } from '~/state/stores/spendLimit/selectCanEmitSpendGaugeAnalytics';
import { setLastTimeSpendGaugeAnalyticsSent } from '~/state/stores/spendLimit/setLastTimeSpendGaugeAnalyticsSent';
import { useSpendLimitStore } from '~/state/stores/spendLimit/useSpendLimitStore';

interface Gauge {
  currentSpend: number;
  monthlyEarnings: number;
  spendLimit: number;
  projectedSpend: number;
  spendLimitStatus: SpendLimitStatus;
  spendLimitType: SpendLimitType;
}

/**
 * The type `income` means that earnings stand in for a limit, so `hasLimitSet` is false for it.
 */
const trackGaugeLoaded = (gauge: Gauge): void =>
  trackEvent('Spending Gauge Loaded', {
    currentSpendToEomLimitRatio: getRatio(gauge.currentSpend, gauge.spendLimit),
    currentSpendToEarningsRatio: getRatio(gauge.currentSpend, gauge.monthlyEarnings),
    projectionToEomLimitRatio: getRatio(gauge.projectedSpend, gauge.spendLimit),
    projectionToEarningsRatio: getRatio(gauge.projectedSpend, gauge.monthlyEarnings),
    gaugePosition: gauge.spendLimitStatus,
    hasLimitSet: gauge.spendLimitType !== 'income',
  });

/**
 * Returns a function that reports a visible gauge to analytics, at most once in 24 hours for all
 * gauges together.
 */
export const useSpendGaugeAnalytics = (gauge: Gauge) => (): void => {
  // Leaves before the time is stored, so a disabled gauge does not use up the day's event.
  if (gauge.spendLimitStatus === 'NotEnabled') return;
  // Reads the store at the moment of the call, not a value kept from an earlier render.
  if (!selectCanEmitSpendGaugeAnalytics(useSpendLimitStore.getState())) return;
  trackGaugeLoaded(gauge);
  setLastTimeSpendGaugeAnalyticsSent(DateTime.now());
};
