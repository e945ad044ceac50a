/*
 * Renders the weekly review step that compares the spending of two consecutive weeks. The
 * component unwraps both transaction lists from the viewer fragment and passes them to
 * `processSpendComparisonData`. The result feeds the chart directly, while `describe` turns it
 * into the texts and screen values for the frame.
 */
import { processSpendComparisonData } from '~/models/weeklyReview/processSpendComparisonData';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { WeekVsWeekChart } from '../charts/WeekVsWeekChart';
import { AnimatedScreenTemplate } from '../frame/AnimatedScreenTemplate';
import type { StepProps } from '../StepProps';
import { SpendComparison_ViewerFragmentDoc as Document } from '../WeeklyReviewScreen.generated';

const NO_DATA = {
  heading: 'Your weekly spending comparison',
  description: 'No spending data available for comparison.',
  screenData: 'same',
  screenContext: undefined,
};

function describe({
  difference,
  spentLess,
  previousWeekTotal,
  currentWeekTotal,
}: ReturnType<typeof processSpendComparisonData>) {
  const screenContext = [previousWeekTotal, currentWeekTotal];
  // Equality has to be handled first, because `spentLess` knows only two outcomes and would label
  // equal weeks "less" or "more".
  if (difference === 0) {
    return {
      heading: 'You spent the same as the previous week',
      description: 'Your spending was the same as the previous week.',
      screenData: 'same',
      screenContext,
    };
  }
  const comparison = spentLess ? 'less' : 'more';
  return {
    heading: `You spent ${comparison} than the previous week`,
    description: `You spent ${formatCurrency({ amount: difference })} ${comparison} than the previous week.`,
    screenData: comparison,
    screenContext,
  };
}

export function SpendComparison({ viewer, ...frame }: StepProps) {
  const weeks = getFragment(Document, viewer);
  const previous = weeks.previousWeekTransactions.edges.map(({ node }) => node);
  const current = weeks.currentWeekTransactions.edges.map(({ node }) => node);
  // Both pairs of arguments run from the earlier week to the later one.
  const result = processSpendComparisonData(
    previous,
    current,
    frame.startDate.minus({ weeks: 1 }),
    frame.startDate,
  );
  // `NO_DATA` applies only if both weeks are empty. With 0 previous and 3 current transactions,
  // `describe` still writes the texts.
  return (
    <AnimatedScreenTemplate
      {...frame}
      {...(previous.length + current.length === 0 ? NO_DATA : describe(result))}
      content={<WeekVsWeekChart title="Weekly spend" data={result.chartData} />}
      screenName="spend_comparison"
    />
  );
}
