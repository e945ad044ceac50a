/*
 * Prints the raw inputs and results of the savings projection, to help explain the figure on the
 * savings tile. The values come from `useSavingsTargetTile`, so the card repeats that hook's
 * calculation instead of doing its own.
 */
import { Box, Card, CardTitle, Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { SavingsTargetTileFragmentFragmentDoc as Document } from '~/components/budget/savings/savingsTiles.generated';
import { useSavingsTargetTile } from '~/components/budget/savings/useSavingsTargetTile';

export function SavingTargetTileVariablesDebug({
  fragment,
}: {
  fragment: FragmentType<typeof Document>;
}) {
  const { debug } = useSavingsTargetTile(getFragment(Document, fragment));
  // Amounts are printed unformatted, in cents. The last line spells out the projection, for
  // example 500000 - 200000 - 45000 = 255000. The lines also serve as React keys, which works
  // because they start with different names.
  const lines = [
    `daysRemaining : ${debug.daysRemaining}`,
    `past30DaysSpend : ${debug.past30DaysSpend}`,
    `savingsTarget : ${debug.savingsTarget}`,
    `target_income : ${debug.targetIncome}`,
    `amountBudgeted : ${debug.amountBudgeted}`,
    `actualSpendIncludingBills: ${debug.actualSpendIncludingBills}`,
    `thirtyDayAvg : ${debug.thirtyDayAvg}`,
    `expectedSpendForRestOfMonth : ${debug.expectedSpendForRestOfMonth}`,
    `projectedSavings = targetIncome - actualSpendIncludingBills - expectedSpendForRestOfMonth =${debug.targetIncome} - ${debug.actualSpendIncludingBills} - ${debug.expectedSpendForRestOfMonth} =  ${debug.projectedSavings}`,
  ];
  return (
    <Card variant="primary" title={<CardTitle title="Savings Tile Debugging Variables" />}>
      <Box p={2}>
        {lines.map((line) => (
          <Text.CaptionRegular key={line}>{line}</Text.CaptionRegular>
        ))}
      </Box>
    </Card>
  );
}
