/*
 * Tests the budget screens through what the user sees and presses, and some of their hooks
 * directly. `renderScreen` supplies navigation and API answers; it returns `opened`, the modals
 * opened so far, and `service`, which records requests and can be given new answers. Amounts in
 * the data are in cents, while the screens show dollars. The reports period lives in the global
 * store, so tests that depend on the month set the clock and often the period before they render.
 */
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
  waitFor,
  within,
} from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { useState, type ReactElement } from 'react';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { Toast } from '~/component-library';
import { openSavingsTargetModalContainer } from '~/components/budget/savings/openSavingsTargetModalContainer';
import { useSavingsTargetTile } from '~/components/budget/savings/useSavingsTargetTile';
import {
  AddEditCategoryBudgetSource,
  BudgetMetaCategory,
  BudgetTileLabel,
  GRAPH_HEIGHT,
} from '~/models/budget/budgetConstants';
import { PossibleSelections, type SelectionState } from '~/models/budget/amountOptions';
import type { EditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { getClientLibBudgetPlanFromBudgetPlan } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { getPastMonthChipLabel } from '~/models/budget/budgetTile';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { BudgetExperienceL2 } from '~/navigation/navigators/homeStack/BudgetExperienceL2';
import { answerAlert } from '~/testing/answerAlert';
import { setTimePeriod } from '~/state/slices/reports/setTimePeriod';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { withHeader } from '~/testing/withHeader';
import { createStandardTimePeriod } from '~/utilities/timePeriods/createStandardTimePeriod';
import { getStandardThisMonthPeriod } from '~/utilities/timePeriods/getStandardMonthPeriods';
import { BudgetMonth } from './BudgetMonth';
import { useAmountDrag } from './drag/useAmountDrag';
import { EditCategoryBudgetItemScreen } from './editors/category/EditCategoryBudgetItemScreen';
import { EditEverythingElseBudgetItemScreen } from './editors/EditEverythingElseBudgetItemScreen';
import { EditMetacategoryBudgetItemScreen } from './editors/EditMetacategoryBudgetItemScreen';
import { EditSavingsTarget } from './editors/savings/EditSavingsTarget';
import { HeaderTimePeriodSelector } from './HeaderTimePeriodSelector';
import { BudgetExperienceInfoModal } from './info/BudgetExperienceInfoModal';
import { ManageBudgetRevampWithSavingsTargetScreen } from './manage/ManageBudgetRevampWithSavingsTargetScreen';
import { AddCategoryBudget } from './manage/addCategory/AddCategoryBudget';
import { TotalSpendCard } from './manage/TotalSpendCard';
import { ManageBudgetOptionMenuContainer } from './manage/optionMenu/ManageBudgetOptionMenuContainer';
import { SetAverageMonthlyIncomeScreen } from './editors/SetAverageMonthlyIncomeScreen';
import { SavingsInBudgetExperienceContainer } from './SavingsInBudgetExperienceContainer';
import { AmountButton } from './workflow/custom/AmountButton';
import { BudgetWorkflowSelectionCustomScreen } from './workflow/custom/BudgetWorkflowSelectionCustomScreen';
import { useBudgetSelectionCards } from './workflow/amounts/useBudgetSelectionCards';
import { useAskToExit } from './workflow/frame/useAskToExit';
import {
  useBudgetWorkflowSearchState,
  useSyncSearchTransactionToState,
} from './workflow/income/useBudgetWorkflowSearchState';
import { useSearchTransactionsGraphql } from './workflow/income/useSearchTransactionsGraphql';
import { BudgetTile } from './tiles/BudgetTile';
import { EditSavingsTargetModal } from './workflow/split/EditSavingsTargetModal';
import { useSliderHandlers } from './workflow/split/useSliderHandlers';
import {
  useBillsSelectionState,
  useBudgetWorkflowIncomeState,
} from './workflow/state/workflowState';

// Replaces the navigation helpers with mocks, so the tests can read the calls to
// `navigateHomeStack` instead of following them to another screen.
jest.mock('~/navigation/helpers/navigate');

/**
 * Collects the descriptions of toasts in the order in which they were shown.
 */
const toasts: unknown[] = [];
beforeEach(() => {
  // Empties the same array in place, because the constant is also what the spy below and the tests
  // refer to.
  toasts.length = 0;
  jest.spyOn(Toast, 'show').mockImplementation(({ description }) => void toasts.push(description));
});
afterEach(() => {
  // Some tests set a fake date, which would otherwise carry over into the tests after them.
  // Restoring the mocks also removes the spies on `Toast.show` and `Gesture.Pan`.
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const { SPENDING, BILLS, EARNINGS } = BudgetTileLabel;
const ADJUST = 'Adjust My Budget';
const FINE = 'Got it, thanks!';

// The percentages sit near the borders between the messages. In a past month, 98% of the spending
// budget is under budget, 101% still counts as right on budget, 109% is slightly over and 110% is
// over. Bills and earnings have just two outcomes here, below or above. In the current month, the
// texts speak about the rest of the month instead.
test.each([
  [SPENDING, false, 40, 'Left to Spend', /\$301 left in your .* 3 days left .* \$100 a day/, FINE],
  [SPENDING, false, 99, 'Left to Spend', /reached your spending budget with 3 days left/, ADJUST],
  [SPENDING, true, 98, 'Under Budget', /under budget in December 2026/, FINE],
  [SPENDING, true, 101, 'Right on Budget', /just within .* December 2026/, FINE],
  [SPENDING, true, 109, 'Slightly Over Plan', /a smidge over .* December 2026/, ADJUST],
  [SPENDING, true, 110, 'Over Budget', /December 2026 was higher/, ADJUST],
  [BILLS, false, 102, 'Over Bills & Utilities Budget', /for the rest of the month/, ADJUST],
  [BILLS, true, 98, 'Under Bills & Utilities Budget', /less than .* December 2026/, FINE],
  [BILLS, true, 102, 'Over Bills & Utilities Budget', /more than .* December 2026/, ADJUST],
  [EARNINGS, false, 102, 'Extra Earnings!', /more than expected this month/, FINE],
  [EARNINGS, true, 98, 'Earnings were less than expected', /less .* December 2026/, ADJUST],
  [EARNINGS, true, 102, 'Extra Earnings!', /more than expected in December 2026/, FINE],
])(
  'the budget tile "%s" explains the month’s result (past month: %s, %i%% of the budget reached)',
  async (label, isPastMonth, spentPercent, title, message, button) => {
    // Noon on 28 January leaves 3 days in the month. With 30,110 cents remaining, the first row
    // therefore expects "$301 left" and $301.10 / 3, shown as "$100 a day". `advanceTimers` lets
    // the fake clock run on, so waiting still works.
    jest.useFakeTimers({ now: new Date(2027, 0, 28, 12), advanceTimers: true });
    const dateParts = isPastMonth ? { year: 2026, month: 12 } : { year: 2027, month: 1 };
    const onRequestClose = jest.fn();
    const { opened } = await renderScreen(
      () => (
        <BudgetExperienceInfoModal
          label={label}
          isPastMonth={isPastMonth}
          spentPercent={spentPercent}
          selectedTimePeriod={createStandardTimePeriod({ type: 'month', dateParts })}
          amountRemaining={30_110}
          chipText={isPastMonth ? getPastMonthChipLabel({ spentPercent }) : undefined}
          onRequestClose={onRequestClose}
        />
      ),
      { route: Route.AppModal_BudgetExperienceInfoModal },
    );
    screen.getByText(title);
    screen.getByText(message);
    await fireEvent.press(screen.getByText(button));
    // The adjust button opens one more screen, while the other button opens none and just closes
    // the modal.
    await waitFor(() => expect(opened).toHaveLength(button === ADJUST ? 1 : 0));
    // Adjusting leaves this modal open, so the test closes it itself. The count of one below also
    // proves that the adjust button did not request closing on its own.
    if (button === ADJUST) await fireEvent.press(screen.getByText('Close'));
    expect(onRequestClose).toHaveBeenCalledTimes(1);
  },
);

// The last column is anchored at both ends, so the number of days must be a text of its own, with
// "day" in the singular for 1 and in the plural for 0 and 2.
test.each([
  ['Super Saver', 1, 'more than your target', /^1 day$/],
  ['On Track', 2, 'meet your savings target', /^2 days$/],
  ['At Risk', 0, 'fall short of your savings target', /^0 days$/],
])(
  'the explanation of the savings projection "%s" includes the amounts and the days left',
  async (savingTargetState, daysRemaining, ...texts) => {
    // The screen itself is empty; it exists so that the alert has somewhere to open.
    const { opened } = await renderScreen(() => null, { route: Route.AppModal_Alert });
    await openSavingsTargetModalContainer({
      savingTargetState,
      daysRemaining,
      savingsTarget: 60_000,
      projectedSavings: 43_210,
      leftForSpending: 2431,
      thirtyDayAvg: 3499.6,
    });
    // The alert's message is a React element inside the navigation params, so the test takes it
    // out and renders it separately.
    const { message } = opened[0]!.params as { message: ReactElement };
    await render(message);
    // The amounts are rounded to whole dollars: 43,210 cents becomes $432, 2,431 becomes $24, and
    // 3,499.6 becomes $35.
    const figures = ['Projected savings: $432 of your $600 target.', '$24/day', '$35/day'];
    for (const text of [...texts, ...figures]) screen.getByText(text, { exact: false });
  },
);

/**
 * Builds a category budget whose ids and label derive from one word, so `Pets` gives
 * `budgetItem_Pets` and `category_Pets`. Each call returns new objects, so a test may change its
 * own copy. The average of 4,500 cents is the $45 that a new budget starts with in the editor
 * tests.
 */
const item = (id: string, amount: number) => ({
  id: `budgetItem_${id}`,
  amount,
  transactionCategory: {
    id: `category_${id}`,
    label: id,
    iconKey: 'travel',
    colors: { base: '#123456', faded: '#123456', light: '#123456' },
    average3MonthSpend: 4500,
    budgetsLastThreeMonthsAmountSpent: [4100, 4200, 4300],
  },
});
/**
 * The plan adds up: earnings of $5,000 equal $1,500 for bills, $600 for savings, $2,100 for
 * everything else, $300 for Travel and $500 for Pets. Spending is the sum of the last three,
 * $2,900. Many expected figures below depend on this balance, so a change to one amount needs a
 * matching change in another.
 */
const plan: EditableBudgetPlan = {
  id: 'plan_7',
  custom_income: 500_000,
  custom_bills: 150_000,
  savings_target: 60_000,
  everythingElseBudgetItem: { amount: 210_000 },
  budgetItems: [item('Travel', 30_000), item('Pets', 50_000)],
};

// The reset has two stages: the category budgets are deleted first, and the plan is reset after
// that. A failure in the first stage must prevent the second.
test('"Start Over" deletes all budgets and opens the setup, or lets the user retry after a failure', async () => {
  const { opened, service } = await renderScreen(ManageBudgetOptionMenuContainer, {
    route: Route.AppModal_ManageBudgetOptionMenu,
    api: {
      ManageBudget: { viewer: { budgetPlan: plan } },
      // Fails for Pets but succeeds for Travel, so the test covers a deletion that is only partly
      // done.
      DeleteBudgetItem: ({ input }) =>
        (input as { budgetItemId: string }).budgetItemId === 'budgetItem_Pets'
          ? new Error('Down')
          : { deleteBudgetItem: {} },
    },
  });
  await fireEvent.press(await screen.findByText('Start Over'));
  await answerAlert(opened, 'Yes, reset budget');
  await waitFor(() => expect(toasts).toEqual(['Budget reset was unsuccessful']));
  expect(service.requestsOf('ResetBudgetPlanDefault')).toEqual([]);
  // Still the one confirmation alert: the setup did not open after the failure. The same alert is
  // answered again below for the second attempt.
  expect(opened).toHaveLength(1);

  service.answer({
    DeleteBudgetItem: { deleteBudgetItem: {} },
    ResetBudgetPlanDefault: { resetBudgetPlanDefault: {} },
  });
  await answerAlert(opened, 'Yes, reset budget');
  await waitFor(() => expect(toasts[1]).toBe('Budget reset was successful'));
  expect(service.requestsOf('ResetBudgetPlanDefault')[0]?.variables.input).toMatchObject({
    budgetPlanId: 'plan_7',
    date: DateTime.now().toISODate(),
    custom_income: true,
    custom_bills: true,
  });
  expect(opened[1]).toMatchObject({
    name: Route.AppModal_Budget,
    params: { isBudgetSetUp: false },
  });
});

// The spending row is pressed first and opens no editor. The other rows are then pressed in the
// order of `lines`, and `opened` must list exactly their editors in that order.
test('each row of the budget plan shows its own amounts and opens its own editor', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 31, 12), advanceTimers: true });
  // Earnings arrive as negative amounts and are shown as positive ones, so -480,000 appears as
  // $4,800.
  const history = (amount: number) => [{ date: '2026-11-01', amount }];
  // Adds last month's spending to a category budget, which supplies the "was" amount in the row's
  // label: 31,100 cents reads "was $311 last month".
  const lastMonth = (spent: number, line: EditableBudgetPlan['budgetItems'][number]) => ({
    ...line,
    transactionCategory: { ...line.transactionCategory, amountSpentLastMonth: spent },
  });
  const { opened, service } = await renderScreen(ManageBudgetRevampWithSavingsTargetScreen, {
    route: Route.Budget_ManageBudget,
    api: {
      ManageBudget: {
        viewer: {
          budgetPlan: {
            ...plan,
            budgetItems: [
              lastMonth(31_100, plan.budgetItems[0]!),
              lastMonth(52_200, plan.budgetItems[1]!),
            ],
            earningsBudgetItem: { transactionHistory: history(-480_000) },
            billsAndUtilitiesBudgetItem: { transactionHistory: history(140_000) },
            discretionarySpendBudgetItem: { transactionHistory: history(270_000) },
            everythingElseBudgetItem: {
              amount: 210_000,
              budgetsLastThreeMonthsAmountSpent: [99_000],
            },
            savingsHistory: history(70_000),
          },
        },
      },
    },
  });
  await fireEvent.press(await screen.findByLabelText(/^Spending budgeted amount/));
  // On 31 January, last month must start on 1 December and this month must end on the 31st, so the
  // request covers both months completely.
  expect(service.requestsOf('ManageBudget')[0]?.variables).toEqual({
    startOfLastMonth: '2026-12-01',
    startOfThisMonth: '2027-01-01',
    endOfThisMonth: '2027-01-31',
  });
  const { EARNINGS: earnings, BILLS: bills } = BudgetMetaCategory;
  const lines = [
    ['Earnings', '$5,000', '$4,800', 'EditMetacategoryBudgetItem', { metaCategory: earnings }],
    [
      'Bills and utilities',
      '$1,500',
      '$1,400',
      'EditMetacategoryBudgetItem',
      { metaCategory: bills },
    ],
    ['Pets', '$500', '$522', 'EditCategoryBudgetItem', { budgetItem: { id: 'budgetItem_Pets' } }],
    [
      'Travel',
      '$300',
      '$311',
      'EditCategoryBudgetItem',
      { budgetItem: { id: 'budgetItem_Travel' } },
    ],
    ['Everything Else', '$2,100', '$990', 'EditEverythingElseBudgetItem', {}],
    ['Savings Target', '$600', '$700', 'EditSavingsTarget', { budgetPlan: { id: 'plan_7' } }],
  ] as const;
  // The label joins the budgeted amount and last month's amount, so finding it by its exact text
  // checks both figures and that they belong to this row.
  for (const [name, amount, before] of lines)
    await fireEvent.press(
      screen.getByLabelText(`${name} budgeted amount is ${amount} , was ${before} last month`),
    );
  await waitFor(() =>
    expect(opened).toMatchObject(
      lines.map(([, , , editor, params]) => ({ name: `AppModal_${editor}`, params })),
    ),
  );
});

// Without a target, savings are what the plan leaves over: $5,000 - $1,500 - $2,100 - $300 - $500
// = $600. The five extra categories have budgets of $0, so they add icons without changing that
// sum.
test('a budget plan without a savings target shows the projected savings instead', async () => {
  const { opened } = await renderScreen(
    () => <ManageBudgetRevampWithSavingsTargetScreen popAddBudgetOnLoad />,
    {
      route: Route.Budget_ManageBudget,
      api: {
        ManageBudget: {
          viewer: {
            budgetPlan: {
              ...plan,
              savings_target: null,
              budgetItems: [
                ...plan.budgetItems,
                ...['1', '2', '3', '4', '5'].map((id) => item(id, 0)),
              ],
            },
          },
        },
      },
    },
  );
  // Nothing but spaces may follow the amount. The response has no savings history, so the label
  // must not claim an amount for last month.
  await screen.findByLabelText(/^Projected Savings budgeted amount is \$600 *$/);
  expect(screen.queryByText('Savings Target')).toBeNull();
  // The "Spending" row shows the icons of five category budgets, and "+2" for the other two.
  screen.getByText('+2', { includeHiddenElements: true });
  // Because of `popAddBudgetOnLoad`, the page for adding category budgets opens without a tap.
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_AddCategoryBudget, params: { budgetPlan: { id: 'plan_7' } } },
    ]),
  );
});

/** Returns the response with the current plan, which each editor loads when it opens. */
const asOfNow = (changes: object = {}) => ({
  EditedBudget: { plan: { __typename: 'BudgetPlan', ...plan, ...changes } },
});

// The current plan has no savings target, so the request carries the projected savings. They must
// come from the saved budgets: $5,000 - $1,500 - $2,900 = $600. If the typed $5,000 for Pets
// counted, the result would be -$3,900.
test('deleting a category’s budget ignores an amount that the user typed but did not save', async () => {
  const onRequestClose = jest.fn();
  const { opened, service } = await renderScreen(
    () => (
      <EditCategoryBudgetItemScreen
        budgetPlan={plan}
        budgetItem={plan.budgetItems[1]}
        source={AddEditCategoryBudgetSource.ManageBudget}
        onRequestClose={onRequestClose}
        navigateToCategoryScreen={jest.fn()}
      />
    ),
    { route: Route.AppModal_EditCategoryBudgetItem, api: asOfNow({ savings_target: null }) },
  );
  await fireEvent.changeText(await screen.findByLabelText('Budget amount'), '5000');
  await fireEvent.press(screen.getByText('Delete'));
  await answerAlert(opened, 'Yes, Delete Budget');
  // No answer for the deletion has been set up yet, so the first attempt fails. The editor has to
  // stay open, because the second attempt uses the same alert.
  await waitFor(() => expect(toasts).toEqual([expect.stringContaining("Pets budget wasn't")]));
  expect(onRequestClose).not.toHaveBeenCalled();

  service.answer({ DeleteBudgetItem: { deleteBudgetItem: {} } });
  await answerAlert(opened, 'Yes, Delete Budget');
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  // Index 1 is the second attempt. Its 60,000 still includes the Pets budget among the expenses,
  // so deleting the budget does not add its $500 to the savings sent.
  expect(service.requestsOf('DeleteBudgetItem')[1]?.variables.input).toMatchObject({
    budgetItemId: 'budgetItem_Pets',
    savingsTarget: 60_000,
  });
});

/**
 * An outdated plan, passed by the screen that opened the editor. The editor must load and use the
 * current `plan` instead.
 */
const known = { ...plan, custom_income: 1, custom_bills: 2, savings_target: 3, budgetItems: [] };
/**
 * The props that the editors share. Both the plan and the model derive from the outdated `known`,
 * so an editor that trusted its props would show or save visibly wrong amounts.
 */
const sheet = {
  budgetPlan: known,
  budgetModel: getClientLibBudgetPlanFromBudgetPlan({ budgetPlan: known }),
  transactionHistory: [],
  budgetsLastThreeMonthsAmountSpent: [],
  billsUtilitiesTransactionCategory: null,
  source: AddEditCategoryBudgetSource.ManageBudget,
  onRequestClose: () => {},
  navigateToCategoryScreen: () => {},
  navigateToMetaCategoryScreen: () => {},
};

/**
 * Returns the matching texts in the order in which they appear. One text can consist of several
 * children, for example a sign and a number, so these are joined first. It throws if nothing
 * matches, so it cannot prove that a text is absent.
 */
const getTexts = (within: { getAllByText: typeof screen.getAllByText }, text: RegExp) =>
  within.getAllByText(text).map(({ children }) => children.map(String).join(''));

// The expected amounts run from December to February. A month in which refunds exceed the expenses
// is drawn as $0, not as a negative bar.
test.each([
  ['earnings', ['$1k', '$2k', '$3k']],
  ['bills', ['$0', '$2k', '$3k']],
  ['a category', ['$300', '$0', '$100']],
])(
  'in the chart of %s, the link below each month opens the transactions of that month',
  async (kind, amounts) => {
    jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
    const go = { navigateToCategoryScreen: jest.fn(), navigateToMetaCategoryScreen: jest.fn() };
    const pets = item('Pets', 50_000);
    // These amounts start with the newest month, so the chart reverses them: 30,000 is December,
    // -20,000 is January and is shown as $0, and 10,000 is February.
    pets.transactionCategory.budgetsLastThreeMonthsAmountSpent = [10_000, -20_000, 30_000];
    const bills = { ...item('Rent', 0).transactionCategory, iconKey: 'bills_utilities' };
    // Earnings are negative in the transaction history and bills are positive. December stays at
    // -100,000 in both cases: it is $1k of earnings, but for bills it is a net refund, which
    // appears as $0.
    const sign = kind === 'earnings' ? -1 : 1;
    const editor = {
      ...sheet,
      ...go,
      transactionHistory: [
        { amount: -100_000, date: '2026-12-01' },
        { amount: 200_000 * sign, date: '2027-01-01' },
        { amount: 300_000 * sign, date: '2027-02-01' },
      ],
      billsUtilitiesTransactionCategory: bills,
    };
    await renderScreen(
      () =>
        kind === 'a category' ? (
          <EditCategoryBudgetItemScreen {...editor} budgetItem={pets} />
        ) : (
          <EditMetacategoryBudgetItemScreen
            {...editor}
            metaCategory={kind === 'bills' ? BudgetMetaCategory.BILLS : BudgetMetaCategory.EARNINGS}
          />
        ),
      { route: Route.AppModal_Budget, api: asOfNow() },
    );
    await screen.findByText('Save');
    // Other amounts in the editor can match the pattern too, so the test takes the last three,
    // which belong to the chart.
    expect(getTexts(screen, /^\$[\d.]+k?$/).slice(-3)).toEqual(amounts);

    const months = [];
    for (const month of ['Dec', 'Jan', 'Feb']) {
      await fireEvent.press(screen.getByText(month));
      // Pressing a month also moves the reports period. It is read after each press, because the
      // next press replaces it.
      months.push(getStore().getState().reports.timePeriod.interval.start.toISODate());
    }
    expect(months).toEqual(['2026-12-01', '2027-01-01', '2027-02-01']);
    // Merges the calls of both callbacks. An editor uses one of them, so the calls stay in the
    // order of the presses.
    const opened = Object.values(go).flatMap((open) => open.mock.calls.map(([params]) => params));
    const category = {
      earnings: {},
      bills: { transactionCategoryId: 'category_Rent', title: 'Rent', iconKey: 'bills_utilities' },
      'a category': { transactionCategoryId: 'category_Pets', title: 'Pets', iconKey: 'travel' },
    }[kind];
    // The dates cover whole months, with the last day included, and 28 February shows that the
    // length is not fixed. Earnings carry no category, because they open the page for all
    // earnings.
    expect(opened).toMatchObject([
      { ...category, dates: { from: '2026-12-01', to: '2026-12-31' } },
      { ...category, dates: { from: '2027-01-01', to: '2027-01-31' } },
      { ...category, dates: { from: '2027-02-01', to: '2027-02-28' } },
    ]);
  },
);

/** Drags the chart's budget line up by `up`, a fraction of the chart's height. */
async function dragLine(up: number) {
  // Requires a spy on `Gesture.Pan` that was installed before the editor rendered. The last result
  // is the gesture from the latest render, which belongs to the editor that is open now.
  const pan = jest.mocked(Gesture.Pan).mock.results.at(-1)!.value as PanGesture;
  const finger = createGestureController(pan);
  const at = (y: number) => ({ absoluteX: 0, absoluteY: y });
  // The phases must come in this order for the gesture to count as a drag. Each has its own `act`,
  // so React applies the state of one phase before the next begins.
  await act(async () => finger.begin(at(0)));
  await act(async () => finger.activate(at(0)));
  // Screen coordinates grow downwards, so moving up needs a negative `y`.
  await act(async () => finger.update(at(-up * GRAPH_HEIGHT)));
  await act(async () => finger.end(at(-up * GRAPH_HEIGHT)));
}

/**
 * Fits each editor in the table below, which gets the shared props and adds its own.
 */
type Editor = (props: typeof sheet) => ReactElement;

// A row holds a name, the editor, the expected operation and input, and the summary after typing
// $700. Two optional texts replace the default toasts. The summaries show where the money goes.
// Raising savings by $100 lowers everything else to $2,000. Lowering everything else by $1,400
// raises savings to $2,000. A change to earnings or bills lands in savings, for example $700 -
// $1,500 - $2,900 = -$3,700. A category budget draws on everything else, so spending stays at
// $2,900.
test.each<[string, Editor, string, object, string, ...string[]]>([
  [
    'savings, taken from everything else',
    (props) => <EditSavingsTarget {...props} />,
    'EditBudgetPlan',
    { budgetPlanId: 'plan_7', savings_target: 70_000, everything_else_amount: 200_000 },
    'Earnings $5,000 Bills & Utilities $1,500 Spending $2,800',
    'Something went wrong, and your savings target was not updated.',
    'Successfully updated savings target.',
  ],
  [
    'everything else, taken from savings',
    (props) => <EditEverythingElseBudgetItemScreen {...props} />,
    'EditBudgetPlan',
    { budgetPlanId: 'plan_7', savings_target: 200_000, everything_else_amount: 70_000 },
    'Bills & Utilities $1,500 Spending $1,500 Savings Target $2,000',
  ],
  [
    'everything else, in a plan without a target',
    (props) => <EditEverythingElseBudgetItemScreen {...props} />,
    'EditBudgetPlan',
    { budgetPlanId: 'plan_7', savings_target: 200_000, everything_else_amount: 70_000 },
    'Bills & Utilities $1,500 Spending $1,500 Proj. Savings $2,000',
  ],
  [
    'earnings',
    (props) => (
      <EditMetacategoryBudgetItemScreen {...props} metaCategory={BudgetMetaCategory.EARNINGS} />
    ),
    'EditBudgetPlan',
    { budgetPlanId: 'plan_7', custom_income: 70_000 },
    'Bills & Utilities $1,500 Spending $2,900 Savings Target -$3,700',
  ],
  [
    'earnings, in a plan without a target',
    (props) => (
      <EditMetacategoryBudgetItemScreen {...props} metaCategory={BudgetMetaCategory.EARNINGS} />
    ),
    'EditBudgetPlan',
    { budgetPlanId: 'plan_7', custom_income: 70_000 },
    'Bills & Utilities $1,500 Spending $2,900 Proj. Savings -$3,700',
  ],
  [
    'bills',
    (props) => (
      <EditMetacategoryBudgetItemScreen {...props} metaCategory={BudgetMetaCategory.BILLS} />
    ),
    'EditBudgetPlan',
    { budgetPlanId: 'plan_7', custom_bills: 70_000 },
    'Bills & Utilities $700 Spending $2,900 Savings Target $1,400',
  ],
  [
    'a category, taken from everything else',
    (props) => <EditCategoryBudgetItemScreen {...props} budgetItem={plan.budgetItems[1]} />,
    'EditBudgetItem',
    { budgetItemId: 'budgetItem_Pets', amount: 70_000 },
    'Bills & Utilities $1,500 Spending $2,900 Savings Target $600',
  ],
  [
    'a category’s first budget, in a plan without a target',
    (props) => (
      <EditCategoryBudgetItemScreen
        {...props}
        isInitialSetup
        transactionCategory={item('Auto', 0).transactionCategory as never}
      />
    ),
    'AddBudgetItemForBudgetPlan',
    { budgetPlanId: 'plan_7', transactionCategoryId: 'category_Auto', amount: 70_000 },
    'Bills & Utilities $1,500 Spending $2,900 Proj. Savings $600',
    "Something went wrong, and your  budget wasn't created.",
    'Successfully created  budget.',
  ],
])(
  'a budget editor saves $700 for %s',
  async (
    name,
    Sheet,
    operation,
    input,
    summary,
    failed = "Something went wrong, and your  budget wasn't updated.",
    saved = 'Successfully updated  budget.',
  ) => {
    // Has to come before rendering, because `dragLine` finds the chart's gesture through this spy.
    jest.spyOn(Gesture, 'Pan');
    const { service } = await renderScreen(
      function Page() {
        // Closing the editor changes its key, so a fresh one mounts at once. This stands for a
        // user who opens the editor again after each attempt to save.
        const [times, setTimes] = useState(0);
        return <Sheet key={times} {...sheet} onRequestClose={() => setTimes(times + 1)} />;
      },
      {
        route: Route.AppModal_Budget,
        api: asOfNow(name.includes('without a target') ? { savings_target: null } : {}),
      },
    );
    await screen.findByText('Save');
    const getAmount = () => screen.getByLabelText('Budget amount').props['value'] as string;
    const type = (text: string) =>
      fireEvent.changeText(screen.getByLabelText('Budget amount'), text);
    const before = getAmount();
    // A new budget starts with the category's average spending.
    if (operation === 'AddBudgetItemForBudgetPlan') expect(before).toBe('$45');
    // A budget that exists can be deleted. The plan's own lines and a budget that is being created
    // offer no such button.
    const isKept = operation === 'EditBudgetItem';
    expect(screen.queryAllByText('Delete')).toHaveLength(isKept ? 1 : 0);
    await type('700');
    // The summary must already reflect the typed amount before anything is saved.
    expect(getTexts(within(screen.getByTestId('editor-summary')), /./).join(' ')).toBe(summary);
    await fireEvent.press(screen.getByText('Save'));
    // The operation has no answer yet, so the first attempt fails and the editor closes.
    await waitFor(() => expect(toasts).toEqual([failed]));
    await screen.findByText('Save');
    // The reopened editor shows the amount from the plan, so a failed change is not kept.
    expect(getAmount()).toBe(before);

    // From here on the operation succeeds.
    service.answer({ [operation]: {} });
    await type('600');
    // Typing $600 and dragging must together give the same $700 as before. The drag therefore has
    // to add $100 with a sixth of the chart's height, which makes the full height worth about $600
    // at this point.
    await dragLine(1 / 6);
    await fireEvent.press(screen.getByText('Save'));
    await waitFor(() => expect(toasts).toEqual([failed, saved]));
    // Both attempts must have sent the same input: the typed amount in the first, the dragged one
    // in the second.
    expect(service.requestsOf(operation).map(({ variables }) => variables.input)).toMatchObject([
      input,
      input,
    ]);
  },
);

// Of the six categories, Pets and Travel already have a budget in `plan`, Salary is not spending,
// and Rent does not allow a budget. Auto and Gifts remain, one in each group.
test('a new budget is offered only for spending categories that do not have one yet', async () => {
  jest.useFakeTimers({ now: new Date(2027, 2, 10, 12), advanceTimers: true });
  // Builds a category that qualifies by default. A test case switches off one flag at a time, so
  // it shows which flag excludes the category.
  const category = (id: string, flags = {}) => ({
    ...item(id, 0).transactionCategory,
    includeInSpending: true,
    canCreateBudget: true,
    ...flags,
  });
  const { opened, service } = await renderScreen(
    () => <AddCategoryBudget budgetPlan={plan} source={sheet.source} />,
    {
      route: Route.AppModal_AddCategoryBudget,
      api: {
        AddBudgetCategoryList: {
          viewer: {
            budgetPlan: plan,
            recentlyUsedCategories: [category('Pets'), category('Auto')],
            notRecentlyUsedCategories: [
              category('Salary', { includeInSpending: false }),
              category('Rent', { canCreateBudget: false }),
              category('Travel'),
              category('Gifts'),
            ],
          },
        },
      },
    },
  );
  await screen.findByText('Auto');
  // Lists categories, headings and the row for creating a category in their order on the screen,
  // so one comparison covers what is shown and where.
  const getRows = () =>
    getTexts(screen, /^(Pets|Auto|Salary|Rent|Travel|Gifts|Recently used|Other|Create .*)$/);
  expect(getRows()).toEqual(['Recently used', 'Auto', 'Other', 'Gifts']);
  // The recency period ends 30 days before 10 March, which is 8 February in a year without a leap
  // day.
  expect(service.requests[0]?.variables).toMatchObject({
    currentMonthStart: '2027-03-01',
    endOfRecencyPeriod: '2027-02-08',
  });
  // The search ignores the outer spaces and the case, so it finds Gifts. The row for a new
  // category keeps the user's own capitals, and the group headings disappear.
  await fireEvent.changeText(screen.getByLabelText('Search categories'), ' gIf ');
  await waitFor(() => expect(getRows()).toEqual(['Gifts', 'Create "gIf" category']));
  await fireEvent.press(screen.getByText('Create "gIf" category'));
  // The second press must not open a second editor.
  await fireEvent.press(screen.getByText('Gifts'));
  await fireEvent.press(screen.getByText('Gifts'));
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_SettingsNewCategory, params: { proposedLabel: 'gIf' } },
      {
        name: Route.AppModal_AddCategoryBudgetItem,
        params: { transactionCategory: { id: 'category_Gifts' }, isInitialSetup: true },
      },
    ]),
  );
});

// The clock stands at 1 April. A period that contains today turns into the current month: week 13
// runs from 29 March to 4 April, so it becomes April even though it began in March. The past
// quarter turns into its first month, October.
test.each([
  ['a past quarter', 'quarter', { year: 2026, month: 10 }, '2026-10-01', '2026-11-01'],
  [
    'a week that began last month',
    'week',
    { weekYear: 2027, weekNumber: 13 },
    '2027-04-01',
    '2027-05-01',
  ],
  ['this year', 'year', { year: 2027 }, '2027-04-01', '2027-05-01'],
] as const)(
  'opening the budget changes the period of the reports from %s to the month that the budget shows',
  async (_, type, dateParts, from, to) => {
    jest.useFakeTimers({ now: new Date(2027, 3, 1, 12), advanceTimers: true });
    // The period has to be in the store before the screen renders, because the screen takes its
    // month from it.
    await act(async () => setTimePeriod(createStandardTimePeriod({ type, dateParts })));
    const { service } = await renderScreen(
      () => <SavingsInBudgetExperienceContainer setNavigationOptions={() => {}} />,
      { route: Route.HomeStack_BudgetExperienceL2 },
    );
    const { interval } = getStore().getState().reports.timePeriod;
    // The end of an interval is exclusive, so a month ends on the first day of the next one.
    expect([interval.start.toISODate(), interval.end.toISODate()]).toEqual([from, to]);
    // The very first request must already use the converted month. The dates for the average
    // spending depend on today and not on the selected month: 30 days before 1 April is 2 March.
    expect(service.requests[0]?.variables).toEqual({
      selectedMonth: from,
      endOfSelectedMonth: to,
      thirtyDaysAgo: '2027-03-02',
      today: '2027-04-01',
    });
  },
);

/**
 * Builds a category together with what was spent in it. `amount` also holds the spent amount, so a
 * budget item has to override it with the budgeted one.
 */
const spending = (label: string, amountSpent: number, iconKey = 'travel') => ({
  amount: amountSpent,
  transactionCategory: { id: label, label, iconKey, colors: { base: '#123456' }, amountSpent },
});
/**
 * The totals agree with their parts. The budget of $4,400 is $1,500 for bills and $2,900 for
 * spending, and the $3,100 spent are $1,600 and $1,500. In everything else, $501 - $22 + $511
 * gives the $990 spent. Bills and Travel are over their budgets, while Pets is under.
 */
const standing = {
  id: 'plan_7',
  custom_income: 500_000,
  custom_bills: 150_000,
  savings_target: 60_000,
  amountBudgeted: 440_000,
  amountSpent: 310_000,
  earningsBudgetItem: { targetAmount: 500_000, actualAmount: 420_000 },
  billsAndUtilitiesBudgetItem: { targetAmount: 150_000, actualAmount: 160_000 },
  discretionarySpendBudgetItem: { targetAmount: 290_000, actualAmount: 150_000 },
  everythingElseBudgetItem: {
    amount: 210_000,
    amount_spent: 99_000,
    everythingElseCategories: [
      spending('Unnamed', 50_100, 'other'),
      spending('Gifts', -2200),
      spending('Dining', 51_100),
      ...['1', '2', '3', '4', '5', '6'].map((name) => spending(name, 0)),
    ],
  },
  budgetItems: [
    { ...spending('Travel', 34_500), id: 'item_1', amount: 30_000 },
    { ...spending('Pets', 12_300), id: 'item_2', amount: 50_000 },
  ],
};

/**
 * The components read the plan under different names in the response, so the same plan is repeated
 * under each of them.
 */
const everywhere = (budgetPlan: object) => ({
  budgetPlan,
  budgetExperienceBudgetPlan: budgetPlan,
  categoryBudgetsBudgetPlan: budgetPlan,
  handleAddBudgetBudgetPlan: budgetPlan,
});

// Both rows use the same data, so the differences come from the month alone. With 3 days left,
// spending allows $1,400 / 3, shown as $467 a day. The projection is $5,000 - $3,100 - 3 x $110 =
// $1,570, where $110 is the daily average of the past 30 days. The limit of $433 is ($4,400 -
// $3,100) / 3; the $100 by which bills exceed their plan adds nothing to it. A past month shows
// the real savings, $4,200 - $3,100.
test.each([
  [
    'the current month',
    { year: 2027, month: 1 },
    [
      'Spending, $1,400 left to spend, $1,500 spent, $2,900 budgeted',
      'Bills & Utilities, $0 left to pay, $1,600 paid',
      'Earnings, $800 to earn, $4,200 earned',
      'Earned $4,200, Spent $3,100, Saved $1,100',
      'Pets, $123 spent, $377 left to spend',
      'Travel, $345 spent, $45 over',
      'Everything Else, $990 spent, $1,110 left to spend',
    ],
    ['$467/day for 3d', '$1,570', 'Super Saver', /less than \$433\/day/],
  ],
  [
    'a past month',
    { year: 2026, month: 12 },
    [
      'Spending, $1,400 remaining, $1,500 spent, $2,900 budgeted',
      'Bills & Utilities, $100 over, $1,600 paid',
      'Earnings, $800 under, $4,200 earned',
      'Earned $4,200, Spent $3,100, Saved $1,100',
      'Pets, $123 spent, $377 under',
      'Travel, $345 spent, $45 over',
      'Everything Else, $990 spent, $1,110 under',
    ],
    ['Under Budget', '$1,100', /^Of \$600/, /^Your hard work paid off/],
  ],
])(
  'the budget of %s compares the actual amounts with the budgeted ones',
  async (_, dateParts, lines, texts) => {
    jest.useFakeTimers({ now: new Date(2027, 0, 28, 12), advanceTimers: true });
    await act(async () => setTimePeriod(createStandardTimePeriod({ type: 'month', dateParts })));
    const { opened } = await renderScreen(
      () => <SavingsInBudgetExperienceContainer setNavigationOptions={() => {}} />,
      {
        route: Route.HomeStack_BudgetExperienceL2,
        api: {
          SavingsBudgetExperienceContainer: {
            viewer: {
              past30DaysSpend: 330_000,
              billsUtilitiesTransactionCategory: spending('Bills', 0).transactionCategory,
              ...everywhere(standing),
            },
          },
        },
      },
    );
    await screen.findByText('Everything Else');
    // Collects the labels that start with a capital letter and contain a dollar amount. Comparing
    // the whole list also checks the order, in which Pets comes before Travel although the plan
    // lists them the other way round.
    const getLines = () =>
      screen
        .getAllByLabelText(/^[A-Z].*\$/)
        .map(({ props }) => props['accessibilityLabel'] as string);
    expect(getLines()).toEqual(lines);
    for (const text of texts) screen.getByText(text);

    screen.getByText('+ 2', { includeHiddenElements: true });
    // Opens the list of categories that have no budget of their own.
    await fireEvent.press(screen.getByText('Everything Else'));
    const rest = screen.getAllByText(/^(Dining|Gifts|Unnamed)$/);
    // The names follow neither the order of the response nor the amounts: Unnamed comes first in
    // the response but last here.
    expect(rest.map(({ props }) => props['children'] as string)).toEqual([
      'Dining',
      'Gifts',
      'Unnamed',
    ]);
    // More was refunded than spent on Gifts, so -2,200 cents is shown with a plus sign.
    screen.getByText('+$22');
    // The mock is shared by the whole file, so earlier calls are dropped before the presses below
    // are compared.
    jest.mocked(navigateHomeStack).mockClear();
    for (const line of [/^Spending,/, /^Bills & Utilities,/, /^Earnings,/, /^Pets,/])
      await fireEvent.press(screen.getByLabelText(line));
    await fireEvent.press(screen.getByText('Dining'));
    // Describes the expected call for a category page. The test data uses the label as the id, so
    // one word serves for both.
    const opensCategory = (transactionCategoryId: string, more = {}) => [
      Route.HomeStack_TransactionCategoryV2,
      { transactionCategoryId, title: transactionCategoryId, ...more },
    ];
    expect(jest.mocked(navigateHomeStack).mock.calls).toMatchObject([
      [Route.HomeStack_SpendingMetaCategoryV2],
      opensCategory('Bills'),
      [Route.HomeStack_EarningsMetaCategoryV2],
      opensCategory('Pets'),
      opensCategory('Dining', { isSpending: true }),
    ]);
    // The chip on the tile is a button of its own: it opens the explanation, while a press on the
    // tile opened the transactions above.
    await fireEvent.press(screen.getByLabelText('Bills & Utilities above plan'));
    await waitFor(() =>
      expect(opened).toMatchObject([
        { name: Route.AppModal_BudgetExperienceInfoModal, params: { label: BILLS } },
      ]),
    );
  },
);

// Four tiles are rendered, but just two comparisons may appear. Bills of $947 against a budget of
// $0 are above plan, and bills of $0 are below plan. Both earnings tiles stay without a
// comparison.
test('bills are compared with the plan even if their budget is $0, but earnings are not', async () => {
  const month = createStandardTimePeriod({
    type: 'month',
    dateParts: { year: 2026, month: 3 },
  });
  await renderScreen(
    () =>
      [BILLS, EARNINGS].flatMap((label) =>
        [94_700, 0].map((amount) => (
          <BudgetTile
            key={`${label} ${amount}`}
            label={label}
            icon="wallet"
            amount={amount}
            totalAmount={0}
            selectedTimePeriod={month}
            navigateToCategoryScreen={() => {}}
          />
        )),
      ),
    { route: Route.HomeStack_BudgetExperienceL2 },
  );
  expect(
    screen.getAllByLabelText(/ plan$/).map(({ props }) => props['accessibilityLabel'] as string),
  ).toEqual([`${BILLS} above plan`, `${BILLS} below plan`]);
});

// Guards the difference between 0 and null: 0 is a target that the user chose, while null means
// that there is none.
test('a savings target of $0 is shown like any other target', async () => {
  const viewer = everywhere({ ...standing, savings_target: 0 });
  await renderScreen(() => <BudgetMonth viewer={viewer as never} />, {
    route: Route.HomeStack_BudgetExperienceL2,
  });
  expect(screen.getByText(/^Of \$0/)).toBeOnTheScreen();
});

// Walks back from January, which has no plan, through December, which has none either, to
// November, which has one. The year changes on the way.
test('a month without a budget plan offers to create one only if it is the current month', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 28, 12), advanceTimers: true });
  await act(() => setTimePeriod(getStandardThisMonthPeriod()));
  // Leaves a single category in everything else.
  const onlyGifts = {
    ...standing.everythingElseBudgetItem,
    everythingElseCategories: [spending('Gifts', 2200)],
  };
  // Holds back December's response until the test resolves it, so the screen can be examined while
  // that month loads.
  const december = Promise.withResolvers<void>();
  const { opened } = await renderScreen(
    withHeader((setNavigationOptions) => (
      <SavingsInBudgetExperienceContainer setNavigationOptions={setNavigationOptions} />
    )),
    {
      route: Route.HomeStack_BudgetExperienceL2,
      api: {
        SavingsBudgetExperienceContainer: async ({ selectedMonth }) => {
          if (selectedMonth === '2026-12-01') await december.promise;
          // November has a plan without a savings target. The other months return a plan whose
          // income and bills are null, which counts as no plan.
          const budgetPlan =
            selectedMonth === '2026-11-01'
              ? { ...standing, savings_target: null, everythingElseBudgetItem: onlyGifts }
              : { id: selectedMonth as string, custom_income: null, custom_bills: null };
          return {
            viewer: { firstBudgetPlan: { month: '2026-11-01' }, ...everywhere(budgetPlan) },
          };
        },
      },
    },
  );
  await fireEvent.press(await screen.findByText('Start My Budget'));
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_Budget, params: { isBudgetSetUp: false, skipEntry: true } },
    ]),
  );
  await fireEvent.press(screen.getByLabelText('Previous month'));
  // While December is still loading, the user can already go back to November.
  expect(screen.getByLabelText('Previous month')).toBeEnabled();
  december.resolve();
  await screen.findByText('December 2026 does not have a budget plan.');
  screen.getByText(/no budget information to display for December 2026/);
  // "Start My Budget" is a visible text and "Budget options" an accessibility label, so both ways
  // of finding them are tried.
  for (const name of ['Start My Budget', 'Budget options'])
    expect(screen.queryByText(name) ?? screen.queryByLabelText(name)).toBeNull();

  await fireEvent.press(screen.getByLabelText('Previous month'));
  await screen.findByLabelText('Pets, $123 spent, $377 under');
  // The name appears without opening the list first, because Gifts is the one category in
  // everything else.
  screen.getByText('Gifts');
  screen.getByLabelText('Budget options');
  // The plan has no target, so the tile for past savings must be missing.
  expect(screen.queryByText(/^Of .* Target$/)).toBeNull();
  // The response has no category for bills, so their transactions cannot be shown.
  await fireEvent.press(screen.getByLabelText(/^Bills & Utilities,/));
  expect(toasts).toEqual(['There was an error when retrieving your transactions']);
});

// The first attempt has no answer and fails, and the second succeeds. Both start from $5,050, so
// the expected amounts are one step of $1 above and one below it.
test('the user’s monthly income can be saved, also after a failed attempt', async () => {
  const { service } = await renderScreen(
    function Page() {
      // As the screen closes, the new key mounts a fresh one, which drops the amount from the
      // failed attempt. The second screen also gets an empty history.
      const [times, setTimes] = useState(0);
      return (
        <SetAverageMonthlyIncomeScreen
          key={times}
          earningsHistory={times ? [] : [{ amount: -512_000 }, { amount: -498_000 }]}
          customOrMedianIncome={505_000}
          onRequestClose={() => setTimes(times + 1)}
        />
      );
    },
    { route: Route.AppModal_SetAverageMonthlyIncome },
  );
  // Earnings are stored as negative amounts but listed as positive ones.
  screen.getByText('Your recent months: $5,120, $4,980');
  await fireEvent.press(screen.getByLabelText('Increase budget amount'));
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(toasts).toEqual([expect.stringMatching(/^Something went wrong/)]));
  // With an empty history the whole line is left out. Its absence also shows that the first screen
  // closed after the failure.
  expect(screen.queryByText(/^Your recent months/)).toBeNull();

  service.answer({ UpdateUserAttributes: {} });
  await fireEvent.press(screen.getByLabelText('Decrease budget amount'));
  await fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(toasts[1]).toBe('Your monthly income is updated.'));
  // 504,900 in the second request proves that the first increase was forgotten; otherwise it would
  // be 505,000.
  expect(
    service.requestsOf('UpdateUserAttributes').map(({ variables }) => variables.input),
  ).toMatchObject([{ customEarningsCents: 505_100 }, { customEarningsCents: 504_900 }]);
});

test('a custom amount in the budget setup is typed in dollars and saved in cents', async () => {
  const onSave = jest.fn();
  await renderScreen(
    () => (
      <BudgetWorkflowSelectionCustomScreen
        amount={0}
        transactions={{}}
        isIncome={false}
        onSave={onSave}
        onRequestClose={() => {}}
      />
    ),
    { route: Route.AppModal_BudgetWorkflowBillSelectionCustom },
  );
  await fireEvent.press(screen.getByLabelText('Custom Amount $0'));
  // The 9 is deleted again, which leaves 250. The digits are whole dollars, so the saved amount is
  // 25,000 cents.
  for (const key of ['9', 'Backspace', '2', '5', '0'])
    await fireEvent.press(screen.getByLabelText(key));
  await fireEvent.press(screen.getByText('Set Amount'));
  await fireEvent.press(screen.getByText('Save'));
  expect(onSave).toHaveBeenCalledWith(25_000);
});

// On 21 April 9 days remain. Of the bills, $1,600 - $600 = $1,000 are still unpaid, so ($3,900 -
// $2,000 - $1,000) / 9 leaves $100 a day. The average is $1,500 / 30 = $50, and the projection is
// $5,000 - $2,000 - 9 x $50 = $2,550.
test('the amount left to spend per day excludes the money for unpaid bills', async () => {
  jest.useFakeTimers({ now: new Date(2027, 3, 21, 12) });
  const { result } = await renderHook(() =>
    useSavingsTargetTile({
      past30DaysSpend: 150_000,
      budgetPlan: {
        custom_income: 500_000,
        savings_target: 100_000,
        amountSpent: 200_000,
        amountBudgeted: 390_000,
        billsAndUtilitiesBudgetItem: { targetAmount: 160_000, actualAmount: 60_000 },
      } as never,
    }),
  );
  expect(result.current.chipProps.modalProps).toMatchObject({
    daysRemaining: 9,
    leftForSpending: 10_000,
    thirtyDayAvg: 5000,
    projectedSavings: 255_000,
    savingsTarget: 100_000,
  });
  // The budget comes from the plan's own total. Income minus the savings target would give 400,000
  // instead.
  expect(result.current.debug.amountBudgeted).toBe(390_000);
});

// The store holds February 2027, but the requested date wins when the screen opens. The next press
// has to continue from November; it must neither start from February nor return to the requested
// month.
test('the budget opens at the requested month, and the arrows still change the month', async () => {
  jest.useFakeTimers({ now: new Date(2027, 1, 28, 12), advanceTimers: true });
  await act(() => setTimePeriod(getStandardThisMonthPeriod()));
  await renderScreen(BudgetExperienceL2, {
    route: Route.HomeStack_BudgetExperienceL2,
    params: { forDate: '2026-11-15' },
  });
  await screen.findByText('November 2026');
  await fireEvent.press(screen.getByLabelText('Next month'));
  await screen.findByText('December 2026');
});

test('the budget screen does not change the period of the reports while another page covers it', async () => {
  type Page = { route: { params?: object }; navigation: { push: (...page: unknown[]) => void } };
  const route = Route.HomeStack_BudgetExperienceL2;
  let cover = () => {};
  // The same component serves both pages. The first has no params and shows the budget; the page
  // pushed on top has params and shows nothing.
  function Page({ route: { params }, navigation }: Page) {
    if (params) return null;
    // Keeps the navigation action outside the component, so the test can cover the budget after it
    // has rendered.
    cover = () => navigation.push(route, { isOnTop: true });
    return <SavingsInBudgetExperienceContainer setNavigationOptions={() => {}} />;
  }
  await renderScreen(Page, { route });
  await act(async () => cover());
  const quarter = createStandardTimePeriod({
    type: 'quarter',
    dateParts: { year: 2026, month: 10 },
  });
  await act(async () => setTimePeriod(quarter));
  // The budget screen stays mounted below the other page and still sees the change. If it reacted,
  // the quarter would be replaced by a month.
  expect(getStore().getState().reports.timePeriod.interval.equals(quarter.interval)).toBe(true);
});

test('an amount keeps changing while its button is held, and stops when it is released', async () => {
  // The clock moves just when the test advances it, which makes the number of steps exact.
  jest.useFakeTimers();
  const onStep = jest.fn();
  await renderScreen(() => <AmountButton type="increment" onStep={onStep} />, {
    route: Route.AppModal_BudgetWorkflowIncomeSelectionCustom,
  });
  const button = screen.getByLabelText('Increase amount');
  await fireEvent(button, 'longPress');
  await act(async () => jest.advanceTimersByTime(200));
  await fireEvent(button, 'pressOut');
  await act(async () => jest.advanceTimersByTime(1000));
  // Four steps belong to the 200 ms of holding. The second that passes after the release must not
  // add to them.
  expect(onStep).toHaveBeenCalledTimes(4);
});

// The start date is in the middle of December, but the whole month can still be reached. At either
// end a press changes nothing: the first press stays at the current month, and the third press
// back stays at December.
test('the month arrows stop at the first month of the budget and at the current month', async () => {
  jest.useFakeTimers({ now: new Date(2027, 1, 28, 12), advanceTimers: true });
  await act(() => setTimePeriod(getStandardThisMonthPeriod()));
  await renderScreen(
    () => <HeaderTimePeriodSelector startDate={DateTime.fromISO('2026-12-15')} />,
    { route: Route.HomeStack_BudgetExperienceL2 },
  );
  const go = (name: string) => fireEvent.press(screen.getByLabelText(name));
  const seen = [];
  for (const way of ['Next month', ...Array<string>(3).fill('Previous month'), 'Next month']) {
    await go(way);
    seen.push(screen.getByRole('header').props['children'] as string);
  }
  expect(seen).toEqual([
    'This Month',
    'Last Month',
    'December 2026',
    'December 2026',
    'Last Month',
  ]);
});

// The part that is not typed gets the rest, including the cents: $3,000.50 - $700 = $2,300.50,
// shown as $2,301. The total is shown as $3,001, so typing 3001 is accepted and stored as the
// exact total of 300,050 cents with nothing left over. With 3002 the total is exceeded, and a
// message appears instead.
test.each([
  ['savingsTarget', '700', '$2,301 for your spending budget', [230_050, 70_000]],
  ['spendingBudget', '700', '$2,301 for your savings target', [70_000, 230_050]],
  ['savingsTarget', '3001', '$0 for your spending budget', [0, 300_050]],
  ['savingsTarget', '3002', 'You have $3,001 to split.', null],
] as const)(
  'with $3,000.50 to split between savings and spending, typing a %s of $%s shows "%s"',
  async (openedWith, typed, text, split) => {
    const onDone = jest.fn();
    await renderScreen(
      () => (
        <EditSavingsTargetModal
          openedWith={openedWith}
          totalAmountToAllocateCents={300_050}
          savingsTargetCents={50_000}
          spendingBudgetCents={250_050}
          onDone={onDone}
          onRequestClose={() => {}}
        />
      ),
      { route: Route.AppModal_Budget_Workflow_EditSavingsTargetModal },
    );
    // Four deletions are enough to clear either starting amount, $500 or about $2,500, before the
    // new digits are typed.
    const keys = [...Array<string>(4).fill('Backspace'), ...Array.from(typed)];
    for (const key of keys) await fireEvent.press(screen.getByLabelText(key));
    screen.getByText(text, { exact: false });
    await fireEvent.press(screen.getByText('Set Amount'));
    // An amount above the total must not be passed on, so no call is expected in that case.
    expect(onDone.mock.calls).toEqual(
      split ? [[{ spendingBudgetCents: split[0], savingsTargetCents: split[1] }]] : [],
    );
  },
);

// At the start, 100 units of height stand for 40,000 cents, so one unit is 400. Moving up by 10
// gives 30,000 + 4,000 = 34,000.
test('dragging changes a budget amount in steps of $5, even if the scale of the chart changes', async () => {
  const setAmount = jest.fn();
  const { result, rerender } = await renderHook(
    ({ amount, span }: { amount: number; span: number }) =>
      useAmountDrag({ amount, span, height: 100, setAmount }),
    { initialProps: { amount: 30_000, span: 40_000 } },
  );
  const drag = (dy: number) => result.current.onDrag({ dx: 0, dy });
  result.current.onDragStart?.();
  drag(-10);
  // The chart changes its scale in the middle of the drag. The drag must keep the amount and the
  // scale that it started with, or the line would jump under the finger.
  await rerender({ amount: 34_000, span: 80_000 });
  // Distances count from the start of the drag. Repeating -10 changes nothing, and -10.5 gives
  // 34,200, which rounds back to 34,000, so neither reports an amount. Moving down by 25 gives
  // 30,000 - 10,000 = 20,000.
  for (const dy of [-10, -10.5, 25]) drag(dy);
  // A new drag picks up the current props: 34,000 plus 10 x 800 gives 42,000.
  result.current.onDragStart?.();
  drag(-10);
  expect(setAmount.mock.calls).toEqual([[34_000], [20_000], [42_000]]);
});

// Limits how often the rest of the screen recalculates during a drag without losing the final
// position.
test('the slider reports its first position at once, others every 75 ms, and the last on release', async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const { result } = await renderHook(() =>
    useSliderHandlers({ min: 0, max: 300, value: 100, onFirstInteraction: jest.fn(), onChange }),
  );
  const { onDragStart, onDrag, onDragEnd } = result.current;
  onDragStart?.();
  // The distances are measured from the start, so they stand for 110, 120 and 130. The first is
  // reported at once, 120 is replaced before its turn, and 130 follows after 75 ms.
  for (const dx of [10, 20, 30]) onDrag({ dx, dy: 0 });
  expect(onChange.mock.calls).toEqual([[110]]);
  await act(() => jest.advanceTimersByTime(75));
  // 100 + 500 exceeds the maximum, so the value is limited to 300. It waits for its turn until the
  // release reports it early.
  onDrag({ dx: 500, dy: 0 });
  expect(onChange.mock.calls).toEqual([[110], [130]]);
  onDragEnd?.();
  // The report on release must replace the waiting one; otherwise 300 would arrive twice.
  await act(() => jest.advanceTimersByTime(1000));
  expect(onChange.mock.calls).toEqual([[110], [130], [300]]);
});

// The three sets of props stand for a budget below the income, above it and equal to it. Which
// sentence appears depends on the props that are present, since the card receives formatted texts
// and no numbers to compare.
test.each([
  [{ formattedIncome: '$5,000', formattedSavings: '$1,800' }, /\$5,000 you’ll be saving \$1,800/],
  [{ formattedIncome: '$3,000', formattedOverSpend: '$200' }, /\$200 .*over .*income of \$3,000/],
  [{ formattedIncomeForNoSaving: '$3,200' }, /break even with your set income of \$3,200/],
])(
  'the card with the total budget explains how the budget compares with the income (%j)',
  async (bottomTextProps, text) => {
    await renderScreen(
      () => <TotalSpendCard middleHeadingText="$3,200" bottomTextProps={bottomTextProps} />,
      { route: Route.AppModal_Budget },
    );
    screen.getByText(text);
  },
);

// Of the three deposits found, `known` is excluded by its id and `pay` by its category, which
// leaves `sale`.
test('the income search omits deposits that are already listed or categorized as income', async () => {
  const found = (id: string, iconKey: string) => ({ node: { id, category: { iconKey } } });
  let page!: ReturnType<typeof useSearchTransactionsGraphql>;
  const known = { known: true };
  await renderScreen(
    function Page() {
      // The hook runs inside a screen, and the assignment hands its latest result to the test.
      page = useSearchTransactionsGraphql({ searchTerm: '', excludedTransactionIdsDict: known });
      return null;
    },
    {
      route: Route.AppModal_Budget,
      api: {
        BudgetWorkflowSearchIncomeAccounts: { viewer: { accounts: { edges: [{ node: {} }] } } },
        BudgetWorkflowSearchIncome: {
          viewer: {
            transactions: {
              edges: [found('known', 'gifts'), found('pay', 'income'), found('sale', 'gifts')],
            },
          },
        },
      },
    },
  );
  await waitFor(() => expect(page.transactions.map(({ id }) => id)).toEqual(['sale']));
});

// Three pieces of state work together: the search results, the deposits chosen as income, and the
// selection for bills. A checked deposit must survive a new search, but not leaving the setup.
test('in the budget setup, a deposit that the user selected is saved even if a new search hides it', async () => {
  const found = (...ids: string[]) =>
    ids.map((id) => ({
      id,
      checked: false,
      visible: true,
      amount: 1000,
      date: DateTime.now(),
      pending: false,
      name: id,
    }));
  const usePage = () => {
    const [results, setResults] = useState(() => found('a', 'b'));
    // Copies new results into the search state, as the search page would when its query answers.
    useSyncSearchTransactionToState(results);
    const exit = useAskToExit();
    const { transactions } = useBudgetWorkflowIncomeState();
    const bills = useBillsSelectionState();
    return { setResults, exit, transactions, bills, ...useBudgetWorkflowSearchState() };
  };
  let page!: ReturnType<typeof usePage>;
  const { opened } = await renderScreen(
    function Page() {
      page = usePage();
      return null;
    },
    { route: Route.AppModal_Budget },
  );
  const income = () => Object.values(page.transactions).map(({ id, visible }) => [id, visible]);
  await act(async () => page.toggleTransaction('b'));
  // The new results contain just `c`, so `b` is checked but no longer found.
  await act(async () => page.setResults(found('c')));
  await act(async () => page.saveCheckedTransactions());
  // `a` and `c` were not checked and are left out. `b` is saved as visible, although the latest
  // search had hidden it.
  expect(income()).toEqual([['b', true]]);
  // Leaving the setup clears the search and the chosen amounts.
  const own = { selection: PossibleSelections.CUSTOM, amount: 5000, customAmount: 5000 };
  await act(async () => page.bills.setState(own));
  // Asks first: the state is cleared after the user confirms in the alert.
  page.exit();
  await answerAlert(opened, 'Yes, Exit Setup');
  await waitFor(() => expect(page.searchTransactions).toEqual({}));
  expect(page.bills.selection).toBeNull();
});

// Choosing "Custom" opens a page for the amount. Until the user has saved one, the former choice
// stays selected, so leaving that page without saving changes nothing.
test('in the budget setup, choosing “Custom” again offers the amount that the user saved before', async () => {
  const { CUSTOM, AVERAGE } = PossibleSelections;
  const options = [
    { key: AVERAGE, amount: 300_000 },
    { key: CUSTOM, amount: 0 },
  ] as never;
  let page!: ReturnType<typeof useBudgetSelectionCards> & { state: SelectionState };
  const { opened } = await renderScreen(
    function Page() {
      const [state, setState] = useState<SelectionState>({
        selection: AVERAGE,
        amount: 300_000,
        customAmount: 0,
      });
      const customRoute = Route.AppModal_BudgetWorkflowIncomeSelectionCustom;
      const reportedAs = 'incomeBudgetSelected';
      page = {
        state,
        ...useBudgetSelectionCards({ options, state, setState, customRoute, reportedAs }),
      };
      return null;
    },
    { route: Route.AppModal_Budget },
  );
  // Chooses "Custom", waits for the page to open and returns its params. The number of pages is
  // noted before the press, because the test calls this twice.
  const openOwn = async () => {
    const { length } = opened;
    await act(async () => page.onSelect(CUSTOM));
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    return opened.at(-1)!.params as { amount: number; onSave: (amount: number) => void };
  };
  const { amount, onSave } = await openOwn();
  // No custom amount exists yet, so the page starts with the current $3,000 instead of $0, and
  // "Average" remains selected.
  expect([amount, page.selection]).toEqual([300_000, AVERAGE]);
  await act(async () => onSave(250_050));
  expect(page.state).toMatchObject({ selection: CUSTOM, customAmount: 250_050 });
  // Returning to the average changes the active amount but must keep the custom one for later.
  await act(async () => page.onSelect(AVERAGE));
  expect(page.state).toMatchObject({ selection: AVERAGE, amount: 300_000 });
  expect((await openOwn()).amount).toBe(250_050);
  // This time a custom amount is known, so "Custom" is selected at once, without saving again.
  expect(page.selection).toBe(CUSTOM);
});
