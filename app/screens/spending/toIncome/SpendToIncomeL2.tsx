/*
 * Compares this month's spending with last month's and with the user's income. One query supplies
 * everything: `getChartData` turns its fragment into totals, and the screen picks the income and
 * passes both on to the chart and to the `Difference` card. The button hands the same income to
 * the modal where it can be changed.
 */
import {
  Box,
  Button,
  Card,
  ContentRow,
  ScreenLoader,
  ScrollBoxIfNeeded,
  Text,
} from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { GetChartData_ViewerFragmentDoc } from '~/models/spending/GetChartData.generated';
import { getChartData } from '~/models/spending/getChartData';
import { getChartDataVariables } from '~/models/spending/getChartDataVariables';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { toContainedIcon } from '../toContainedIcon';
import { SpendToIncomeChart } from './SpendToIncomeChart';
import {
  SpendToIncomeL2_ViewerFragmentDoc,
  SpendToIncomeL2Document,
} from './SpendToIncomeL2.generated';

/**
 * `more` is this month's total minus last month's up to the same day, in cents. The sign becomes a
 * word, so -6,000 reads "$60 less than this time last month".
 */
function compareWithLastMonth(more: number): string {
  if (more === 0) return 'Same as this time last month';
  const amount = formatWholeAmount(Math.abs(more));
  return `${amount} ${more > 0 ? 'more' : 'less'} than this time last month`;
}

/**
 * Amounts are in cents. `isOwnWord` tells an income the user entered from the calculated median,
 * and changes only the description.
 */
interface Amounts {
  income: number;
  isOwnWord: boolean;
  spent: number;
}

function Difference({ income, isOwnWord, spent }: Amounts) {
  // Spending exactly the income is not over it, so that case shows nothing left to spend in the
  // success color.
  const isOver = spent > income;
  return (
    <Card variant="secondary">
      <ContentRow
        border
        icon={toContainedIcon('moneyBag')}
        label="Usual income"
        description={isOwnWord ? 'Entered by you' : 'Median of 3 months'}
        value={formatWholeAmount(income)}
      />
      <ContentRow
        icon={toContainedIcon('moneyStack')}
        label="Spent so far"
        value={formatWholeAmount(spent)}
      />
      <Box height={2} backgroundColor="qz-color-border-bold" />
      <ContentRow
        icon={toContainedIcon('circleEqual')}
        label={isOver ? 'Over income by' : 'Left to spend'}
        value={{
          text: formatWholeAmount(Math.abs(income - spent)),
          color: isOver ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-semantic-success',
        }}
      />
    </Card>
  );
}

export function SpendToIncomeL2() {
  const [{ data }] = useQuery({
    query: SpendToIncomeL2Document,
    variables: getChartDataVariables(),
    isEssential: true,
  });
  const fragment = getFragment(SpendToIncomeL2_ViewerFragmentDoc, data?.viewer);
  // Also covers the time before the first answer, when `data` is undefined. Everything below can
  // rely on the fragment.
  if (!fragment) return <ScreenLoader loading />;

  const month = getChartData({ fragment });
  const { customEarningsCents } = fragment.attributes;
  // `??` and not `||`, because an entered income of 0 is a valid choice and must not be replaced
  // by the median.
  const income = customEarningsCents ?? month.medianMonthlyIncome;
  // The earnings belong to the nested chart fragment, so they have to be unwrapped from it
  // separately.
  const { earningsHistory } = getFragment(GetChartData_ViewerFragmentDoc, fragment);
  const editIncome = () =>
    void openModal(Route.AppModal_SetAverageMonthlyIncome, {
      earningsHistory,
      customOrMedianIncome: income,
    });
  // The comparison appears for a positive income, or for any income the user entered, even 0. With
  // nothing entered and a median of 0 there is nothing to compare with, so a sentence explains
  // that instead. The chart is shown either way and leaves out its income line at 0.
  return (
    <ScrollBoxIfNeeded safeBottom p={3} gap={3}>
      <Box gap={0.5}>
        <Text.CaptionRegular color="qz-color-text-subtle">
          Current spend this month
        </Text.CaptionRegular>
        <Text.HeadingXLarge>{formatWholeAmount(month.currentTotal)}</Text.HeadingXLarge>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {compareWithLastMonth(month.currentTotal - month.previousCompareTotal)}
        </Text.ParagraphRegular>
      </Box>
      <SpendToIncomeChart data={month} income={income} />
      {income > 0 || customEarningsCents !== null ? (
        <Difference
          income={income}
          isOwnWord={customEarningsCents !== null}
          spent={month.currentTotal}
        />
      ) : (
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          We haven’t found a regular income in the last 3 months to compare your spending with.
        </Text.ParagraphRegular>
      )}
      <Button label="Set monthly income" variant="secondary" onPress={editIncome} />
    </ScrollBoxIfNeeded>
  );
}
