/*
 * Compares the monthly savings of the active goals with the monthly income. The ring and the
 * sentence use the same whole percentage, so they can't disagree.
 */
import { ProgressRing, Row, Spinner, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { getShareOfIncome } from '~/models/spending/getShareOfIncome';
import { FinancialGoalsSavingsInfoDocument } from './FinancialGoalsSavingsInfo.generated';

/** Shows the share of income that goes to goals. Renders nothing if the income is unknown. */
export function AvailableMonthlySavingsInfo() {
  const [{ data, fetching }] = useQuery({ query: FinancialGoalsSavingsInfoDocument });
  const feature = data?.viewer?.financialGoalFeature;
  // The spinner is for loading; if the query ends without this data, nothing is shown.
  if (!feature)
    return !fetching ? null : (
      <Row justifyContent="center">
        <Spinner variant="primary" />
      </Row>
    );

  // Goals that are complete, paused or closing take no money and are left out. The rest count with
  // the upper end of their range.
  const total = feature.goals
    .filter((goal) => !goal.isComplete && !goal.pausedAt && !goal.markedForClosureAt)
    .reduce((sum, goal) => sum + goal.monthlySavings.maxSavingsCents, 0);
  const exact = getShareOfIncome(total, feature.financialInfo.monthlyIncomeCents ?? 0);
  // Must come before the rounding: Math.floor(null) is 0, which would show 0% instead of nothing.
  if (exact === null) return null;
  // Rounds down, so 12.9 reads 12% and fills 0.12 of the ring.
  const share = Math.floor(exact);

  return (
    <Row alignItems="center" gap={2}>
      <ProgressRing
        accessibilityLabel="Share of income saved"
        size="small"
        variant="dataPrimary"
        progress={share / 100}
      />
      <Text.ParagraphRegular
        flex={1}
      >{`You put about ${share}% of your income toward goals.`}</Text.ParagraphRegular>
    </Row>
  );
}
