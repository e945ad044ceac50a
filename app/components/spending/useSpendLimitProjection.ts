/*
 * Gathers the figures behind the spend limit screens from one GraphQL fragment. The raw limit,
 * spending and curve first become amounts and a status, and these then feed the chart data, the
 * footer's texts and the analytics callback. Chart, footer and event therefore agree on the same
 * numbers. Two flags stay separate throughout: whether the user enabled the projection, and
 * whether the projection is ready.
 */
import { DateTime } from 'luxon';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getSpendLimitChartData } from '~/models/spending/getSpendLimitChartData';
import { getSpendLimitStatus } from '~/models/spending/getSpendLimitStatus';
import { SpendLimitBaseFragmentDoc } from '~/models/spending/SpendLimitBase.generated';
import {
  SpendLimitEntryPointLabels,
  type SpendLimitEntryPoint,
} from '~/models/spending/SpendLimitEntryPoint';
import {
  getSpendLimitAmountOrIncome,
  getSpendLimitType,
  isIncomeUnknown,
} from '~/models/spending/spendLimitType';
import {
  getCurrentSpend,
  getMonthlyEarnings,
  getProjectedSpend,
  getRatio,
  getSpendLimit,
} from '~/models/spending/spendLimitValues';
import {
  navigateBackToSpendTabFromSpendLimit,
  openEnableSpendProjectionModal,
} from '~/navigation/helpers/spending/spendLimitNavigation';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { useStableValue } from '~/utilities/react/useStableValue';
import { useSpendGaugeAnalytics } from './useSpendGaugeAnalytics';
import { UseSpendLimitProjection_ViewerFragmentDoc } from './UseSpendLimitProjection.generated';

interface Options {
  spendLimitViewerFragment: FragmentType<typeof UseSpendLimitProjection_ViewerFragmentDoc>;
  /**
   * Used only for the chart. If absent, it is the time of the render.
   */
  date?: DateTime | undefined;
  chartHeight: number;
  entryPoint: SpendLimitEntryPoint;
}

/**
 * Returns everything that a screen shows about a month's spend limit and its projected spending.
 */
export function useSpendLimitProjection({
  spendLimitViewerFragment,
  date = DateTime.now(),
  chartHeight,
  entryPoint,
}: Options) {
  const viewer = getFragment(UseSpendLimitProjection_ViewerFragmentDoc, spendLimitViewerFragment);
  const limit = getFragment(SpendLimitBaseFragmentDoc, viewer.spendLimit);
  // Null when there is no limit, so the values below all need a fallback.
  const projection = viewer.spendLimit?.spendProjection;

  const monthlyEarnings = getMonthlyEarnings(limit?.incomeFallbackAmountInCents ?? 0);
  // Without an amount, the earnings act as the limit. An amount of 0 is kept, because `??`
  // replaces only null and undefined.
  const spendLimit = getSpendLimit(limit?.amountInCents ?? monthlyEarnings);
  const spendLimitType = getSpendLimitType(limit?.spendLimitType);
  const spendData = projection?.spendingCurve ?? [];
  const spendProjectionEnabled = projection?.spendProjectionEnabled ?? false;
  const isProjectionAvailable = projection?.status === 'ok';
  // The curve can be the empty list from the fallback above, before there is a projection.
  const projectionAmount = getProjectedSpend(spendData);
  // A budget is compared with its own sum of this month's transactions, and the other types share
  // the second sum.
  const spent =
    spendLimitType === 'budget'
      ? viewer.curentMonthExcludeBudgetForSpendLimit
      : viewer.curentMonthSpendForSpendLimit;
  const currentSpend = getCurrentSpend(spent.transactionAmountSum);
  const { targetValue, targetDataLabelText } = getSpendLimitAmountOrIncome({
    amountInCents: spendLimit,
    spendLimitType,
  });
  // Depends on the enabled flag but not on `isProjectionAvailable`, so code that shows the status
  // has to check availability itself, as the footer does.
  const spendLimitStatus = getSpendLimitStatus({
    targetSpendLimit: spendLimit,
    projectedSpendAmount: projectionAmount,
    spendProjectionEnabled,
  });

  // Has two effects: the chart hides its limit line, and the footer names the projected amount
  // without comparing it.
  const hasNoLimit = isIncomeUnknown({ spendLimit, spendLimitType });

  // Keeps the same object until the chart's data changes, because each new object renders the chart
  // again. `useMemo` would not help, because `date` is a new object in each render.
  const chartData = useStableValue({
    ...getSpendLimitChartData({
      date,
      spendData,
      targetValue,
      chartHeight,
      loading: false,
      spendProjectionEnabled: spendProjectionEnabled && isProjectionAvailable,
      targetDataLabelText,
    }),
    showSpendLimit: !hasNoLimit,
  });

  // Only creates the callback. Nothing is sent until a gauge or a screen calls it.
  const trackGaugeAnalytics = useSpendGaugeAnalytics({
    currentSpend,
    monthlyEarnings,
    spendLimit,
    projectedSpend: projectionAmount,
    spendLimitStatus,
    spendLimitType,
  });
  const handleEnablePress = () =>
    openEnableSpendProjectionModal({
      enableProjectionEventProps: {
        spendLimitType,
        placement: SpendLimitEntryPointLabels[entryPoint],
        projectionToLimitRatio: getRatio(projectionAmount, spendLimit),
      },
    });

  // The footer gets the size and the direction of the difference separately. With a projection of
  // 2150 and a limit of 2000, the difference is 150 and `isOverLimit` is true. If both are 2000,
  // the difference is 0 and the text says "below".
  return {
    spendProjectionEnabled,
    spendLimitStatus,
    spendLimitType,
    chartData,
    footerData: {
      deltaFormattedAmount: formatScaledAmount(Math.abs(projectionAmount - spendLimit)),
      isOverLimit: projectionAmount > spendLimit,
      isProjectionAvailable,
      spendLimitFormattedAmount: formatScaledAmount(spendLimit),
      projectionFormattedAmount: formatScaledAmount(projectionAmount),
      isIncomeUnknown: hasNoLimit,
      spendLimitStatus,
      spendLimitType,
      handlePress: navigateBackToSpendTabFromSpendLimit,
      handleEnablePress,
      emitAnalyticsEvent: trackGaugeAnalytics,
    },
    projectionAmount,
    targetValue,
    spendLimit,
    currentSpend,
    handleEnablePress,
    trackGaugeAnalytics,
    isProjectionAvailable,
  };
}

/**
 * Follows the returned object, so a change to `footerData` also changes the props of the footer
 * that uses this type.
 */
export type SpendLimitProjection = ReturnType<typeof useSpendLimitProjection>;
