/*
 * Renders the weekly review step with the week's total, the daily average and a chart of the
 * spending per day. The component passes the transaction nodes to `processTotalSpendData` and
 * builds the heading and description from the result.
 */
import { formatDayList, processTotalSpendData } from '~/models/weeklyReview/processTotalSpendData';
import { NO_DATA } from '~/models/weeklyReview/spending';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { DailySpendChart } from '../charts/DailySpendChart';
import { AnimatedScreenTemplate } from '../frame/AnimatedScreenTemplate';
import type { StepProps } from '../StepProps';
import { TotalSpend_ViewerFragmentDoc as Document } from '../WeeklyReviewScreen.generated';

export function TotalSpend({ viewer, ...frame }: StepProps) {
  const { edges } = getFragment(Document, viewer).totalSpendTransactions;
  const {
    totalSpend,
    averageDailySpend,
    highestSpendDayNames: days,
    chartData,
  } = processTotalSpendData(edges.map(({ node }) => node));
  // With one day the clause ends in "day", with two in "days". Without days it is empty, so the
  // sentence ends after the average.
  const highest =
    days.length > 0
      ? `, with ${formatDayList(days)} being your highest spend ${days.length === 1 ? 'day' : 'days'}`
      : '';
  // The choice depends on the number of transactions, so a week whose transactions add up to 0
  // still shows amounts.
  const texts =
    edges.length === 0
      ? { heading: 'Your total spending', description: NO_DATA }
      : {
          heading: `You spent a total of ${formatWholeAmount(totalSpend)}`,
          description: `You spent an average of ${formatCurrency({ amount: averageDailySpend })}/day${highest}.`,
        };
  return (
    <AnimatedScreenTemplate
      {...frame}
      {...texts}
      content={<DailySpendChart title="Spend per day" data={chartData} />}
      screenName="total_spend"
      screenData={totalSpend}
      screenContext={days}
    />
  );
}
