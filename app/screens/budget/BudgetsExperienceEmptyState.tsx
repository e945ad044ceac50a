/*
 * Takes the place of the budget when the shown month has no active plan. In the current month it
 * invites the user to set one up. In another month it names the month and offers no button,
 * because the setup started here is for the current month.
 */
import { Box, Button, Card, Text } from '~/component-library';
import { useBudgetMonth } from '~/components/budget/useBudgetMonth';
import { isInThisMonth } from '~/models/budget/budgetPeriods';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { Route } from '~/navigation/helpers/Route';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { BudgetIcon } from './BudgetIcon';

/**
 * `isBudgetSetUp` can be fixed to false, because the button that calls this appears just for a
 * month without a plan.
 */
const startBudget = (): void =>
  navigateToManageBudget({
    entryPoint: BudgetEntryPoint.budgetScreen,
    isBudgetSetUp: false,
    skipEntry: true,
    conversionScreen: Route.HomeStack_BudgetExperienceL2,
  });

export function BudgetsExperienceEmptyState() {
  const { start } = useBudgetMonth().interval;
  const isCurrentMonth = isInThisMonth(start);
  // Gives a text such as "December 2026", used in the messages for months other than the current
  // one.
  const month = formatEnglish(start, 'MMMM yyyy');

  return (
    <Card>
      <Box p={3} gap={2}>
        <Box alignItems="center">
          <BudgetIcon />
        </Box>
        <Text.HeadingRegular>
          {isCurrentMonth
            ? 'Your budget plan hasn’t been set for this month.'
            : `${month} does not have a budget plan.`}
        </Text.HeadingRegular>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          {isCurrentMonth
            ? 'Complete budget setup to add a budget for this month.'
            : `Sorry! There's no budget information to display for ${month}. Please try a different month!`}
        </Text.ParagraphLarge>
        {isCurrentMonth && (
          <Button label="Start My Budget" width="full-width" onPress={startBudget} />
        )}
      </Box>
    </Card>
  );
}
