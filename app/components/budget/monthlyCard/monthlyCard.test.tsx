/*
 * Renders the monthly card's container with a fixed budget, once for this month and once for last
 * month. It presses the card and checks the navigation, then the caption, the amount left and the
 * order and wording of the rings' labels. The navigation helper is mocked here, so a press only
 * records the call.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { ActivatedBudgetCardMonthContainer } from './ActivatedBudgetCardMonthContainer';

jest.mock('~/navigation/helpers/navigate');

const line = (targetAmount: number, actualAmount: number) => ({ targetAmount, actualAmount });
const item = (iconKey: string, amount: number, amountSpent: number) => ({
  id: iconKey,
  amount,
  amountSpent,
  transactionCategory: { id: iconKey, iconKey, colors: null },
});
/**
 * Amounts are in cents. Spending leaves 90,000 - 27,000 = 63,000, hence "$630", and groceries
 * reach 2,150 / 20,000 = 10.75%, which is rounded to 11%.
 */
const viewer = {
  budgetPlan: {
    id: 'plan',
    custom_income: 400_000,
    earningsBudgetItem: line(400_000, 100_000),
    billsAndUtilitiesBudgetItem: line(100_000, 50_000),
    everythingElseBudgetItem: line(50_000, 40_000),
    discretionarySpendBudgetItem: line(90_000, 27_000),
    budgetItems: [item('groceries', 20_000, 2150), item('pets', 10_000, 12_000)],
  },
};

test.each([
  [0, 'Left For Spending'],
  [1, 'Under Spending Budget'],
])('the budget card of %i months ago has the caption "%s"', async (months, caption) => {
  // For 0 months this equals the start of the current month, which the hook does not count as
  // past. For 1 month it is earlier, which selects the other caption.
  const date = DateTime.now().startOf('month').minus({ months });
  await renderScreen(
    () => (
      <ActivatedBudgetCardMonthContainer
        viewer={viewer as never}
        date={date}
        entryPoint="Dashboard"
      />
    ),
    { route: Route.Home_Spending },
  );
  await fireEvent.press(screen.getByText(`${date.toFormat('MMMM')} Budget`));
  expect(navigateHomeStack).toHaveBeenLastCalledWith(Route.HomeStack_BudgetExperienceL2, {
    forDate: date.toISO(),
    forPeriod: 'month',
  });
  expect(screen.getByText(caption)).toBeOnTheScreen();
  expect(screen.getByText('$630')).toBeOnTheScreen();
  // The pattern matches the labels of the rings but not that of the spending bar, "Spending budget
  // used".
  const rings = screen.getAllByLabelText(/ of its budget$/);
  expect(rings.map(({ props }) => props['accessibilityLabel'] as string)).toEqual([
    'income, 25% of its budget',
    'bills utilities, 50% of its budget',
    'groceries, 11% of its budget',
    'pets, 120% of its budget',
    'everything else, 80% of its budget',
  ]);
});
