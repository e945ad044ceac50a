/*
 * Checks where the two rows of the overflow menu lead, depending on whether the loaded plan is set
 * up. The table pairs a row with a plan and an expected screen. The test renders the menu with
 * that plan as the API response, presses the row and looks at the screens recorded in `opened`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { BudgetExperienceOverflowMenu } from './BudgetExperienceOverflowMenu';

const PLAN = {
  __typename: 'BudgetPlan',
  id: 'plan',
  savings_target: null,
  everythingElseBudgetItem: { __typename: 'EverythingElseBudgetItem', amount: 0 },
  budgetItems: [],
};
/**
 * A plan with income and bills counts as set up, even without a savings target or category
 * budgets.
 */
const kept = { ...PLAN, custom_income: 300_000, custom_bills: 100_000 };
/**
 * The plan still exists here, but both custom amounts are null, which makes the menu lead to the
 * setup.
 */
const cleared = { ...PLAN, custom_income: null, custom_bills: null };

const MANAGE = 'Manage Budget';
const ADD = 'Add a category budget';

test.each([
  [
    MANAGE,
    'the budget editor if the budget is set up',
    kept,
    Route.AppModal_Budget,
    { isBudgetSetUp: true },
  ],
  [
    MANAGE,
    'the budget setup if the budget was cleared',
    cleared,
    Route.AppModal_Budget,
    { isBudgetSetUp: false },
  ],
  [
    ADD,
    'the form for a category’s budget if the budget is set up',
    kept,
    Route.AppModal_AddCategoryBudget,
    { budgetPlan: { id: 'plan' } },
  ],
  [
    ADD,
    'the budget setup if the budget was cleared',
    cleared,
    Route.AppModal_Budget,
    { isBudgetSetUp: false },
  ],
])('in the budget menu, "%s" opens %s', async (row, _, budgetPlan, name, params) => {
  const { opened } = await renderScreen(
    () => <BudgetExperienceOverflowMenu onRequestClose={() => {}} />,
    {
      route: Route.AppModal_BudgetExperienceOverflowMenu,
      api: {
        BudgetExperienceOverflowMenu: { viewer: { __typename: 'User', id: 'me', budgetPlan } },
      },
    },
  );
  // Repeats the press, because the row opens the expected screen only once the plan has loaded.
  await waitFor(async () => {
    await fireEvent.press(screen.getByText(row));
    // Looks at the latest screen, because repeated presses can add several entries.
    expect(opened.at(-1)).toMatchObject({ name, params });
  });
});
