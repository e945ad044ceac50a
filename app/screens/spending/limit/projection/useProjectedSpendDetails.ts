/*
 * Turns a projection from the server into the texts and chart data of the projected spending
 * screen. The viewer's fragment is read first, then the limit's fragment inside it. The three
 * parts of the breakdown are sums of lists, whereas the projected total comes from the spending
 * curve, so it is not computed by adding up those parts.
 */
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { getDaysRemaining } from '~/models/spending/getDaysRemaining';
import { getSpendLimitChartData } from '~/models/spending/getSpendLimitChartData';
import { SpendLimitBaseFragmentDoc } from '~/models/spending/SpendLimitBase.generated';
import { getSpendLimitAmountOrIncome, getSpendLimitType } from '~/models/spending/spendLimitType';
import { getProjectedSpend, getRatio } from '~/models/spending/spendLimitValues';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { UseProjectedSpendDetails_ViewerFragmentDoc as ViewerDocument } from './ProjectedSpendDetails.generated';

const formatProjectedSpendDetailsAmount = ({ amount }: { amount: number }) =>
  formatWholeAmount(amount);

/**
 * The initial value 0 makes an empty list give a formatted zero; without it, reduce would throw.
 */
const formatSum = (days: readonly { amount: number }[]) =>
  formatProjectedSpendDetailsAmount({ amount: days.reduce((sum, { amount }) => sum + amount, 0) });

/**
 * The space at the end separates this text from the sentence that follows it on the screen, since
 * JSX drops the line break between them. One remaining day gives "1 day left", while 0 and 5 give
 * "0 days left" and "5 days left".
 */
function getDecoratedHeaderText(): string {
  const days = getDaysRemaining();
  return `${days} ${days === 1 ? 'day' : 'days'} left in the month. `;
}

interface Options {
  projectedSpendDetailsViewer: FragmentType<typeof ViewerDocument> | null | undefined;
  chartHeight: number;
}

export function useProjectedSpendDetails({ projectedSpendDetailsViewer, chartHeight }: Options) {
  const spendLimit = getFragment(ViewerDocument, projectedSpendDetailsViewer)?.spendLimit;
  const projection = spendLimit?.spendProjection;
  // Also covers a viewer that has not loaded: the optional chaining makes the status undefined,
  // which differs from 'ok'.
  if (!spendLimit || projection?.status !== 'ok') return undefined;

  const { amountInCents, spendLimitType } = getFragment(SpendLimitBaseFragmentDoc, spendLimit);
  // A limit without an amount counts as 0 both in the chart and in the ratio for analytics.
  const target = amountInCents ?? 0;
  const projected = getProjectedSpend(projection.spendingCurve);
  return {
    chartData: getSpendLimitChartData({
      ...getSpendLimitAmountOrIncome({
        amountInCents: target,
        spendLimitType: getSpendLimitType(spendLimitType),
      }),
      spendData: projection.spendingCurve,
      spendProjectionEnabled: projection.spendProjectionEnabled,
      chartHeight,
      loading: false,
    }),
    formattedProjectedSpendAmount: formatProjectedSpendDetailsAmount({ amount: projected }),
    formattedCurrentSpendAmount: formatSum(projection.actualSpend),
    formattedUpcomingBillsAmount: formatSum(projection.projectedRecurringSpend),
    formattedProjectedDiscretionaryAmount: formatSum(projection.projectedNonRecurringSpend),
    decoratedHeaderText: getDecoratedHeaderText(),
    disableProjectionEventProps: {
      projectionToLimitRatio: getRatio(projected, target),
      spendLimitType,
    },
  };
}
