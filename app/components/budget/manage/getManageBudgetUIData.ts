/*
 * Turns the queried budget plan into display texts and press handlers for a screen that manages
 * budgets. The plan is used in two forms: the editable one supplies the budgeted amounts and goes
 * to the editors, while the raw one supplies what was earned, spent or saved in the past. Targets
 * are added up first, then the projected savings follow from the spending, and the texts are built
 * last. Amounts stay in cents until they are formatted.
 */
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  type AddEditCategoryBudgetSource,
  BudgetMetaCategory,
} from '~/models/budget/budgetConstants';
import type { MonthAmount } from '~/models/budget/budgetHistory';
import { sumOfBudgetItems } from '~/models/budget/budgetPlanModel';
import { readEditableBudgetPlan } from '~/models/budget/EditableBudgetPlan';
import { getClientLibBudgetPlanFromBudgetPlan } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import { getProjectedSavings } from '~/models/budget/getProjectedSavings';
import {
  navigateToAddCategoryBudgets,
  navigateToEditCategoryBudgetItem,
  navigateToEditEverythingElseBudgetItem,
  navigateToEditMetacategoryBudgetItem,
} from '~/navigation/helpers/budget/budgetEditors';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ManageBudgetQuery } from './ManageBudget.generated';

/**
 * Counts the places in the stack, including the one for the number of hidden icons.
 */
const MOST_ICONS = 6;

/**
 * The cases have different fields, so the reader can tell them apart by which field is present.
 */
export type BottomTextProps =
  | { formattedSavings: string; formattedIncome: string }
  | { formattedOverSpend: string; formattedIncome: string }
  | { formattedIncomeForNoSaving: string };

/**
 * The sign of the savings picks the case. A shortfall is negated before formatting, so -20,000
 * cents becomes an overspend of $200.
 */
function getBottomTextProps(income: number, savings: number): BottomTextProps {
  const formattedIncome = formatWholeAmount(income);
  if (savings > 0) return { formattedSavings: formatWholeAmount(savings), formattedIncome };
  if (savings < 0) return { formattedOverSpend: formatWholeAmount(-savings), formattedIncome };
  return { formattedIncomeForNoSaving: formattedIncome };
}

/** Limits the number of icons. If there are too many, the last place shows how many are hidden. */
function getIconStack<Icon>(icons: Icon[]) {
  // Six icons are all shown. Of seven, only five are shown and two are counted as hidden, because
  // the count takes up the sixth place.
  const shown = icons.length > MOST_ICONS ? MOST_ICONS - 1 : icons.length;
  return { categoryIcons: icons.slice(0, shown), remainderCount: icons.length - shown };
}

/**
 * Relies on the history being in ascending order. A missing or empty history counts as 0.
 */
const latest = (history: readonly MonthAmount[] | undefined): number =>
  history?.at(-1)?.amount ?? 0;

const texts = (budgeted: number, lastMonth: number) => ({
  amountBudgetedText: formatWholeAmount(budgeted),
  amountLastMonthText: `${formatWholeAmount(lastMonth)} last month`,
});

/** Returns the texts of the budget plan, and the functions that open the editors of its items. */
export function getManageBudgetUIData(
  viewer: ManageBudgetQuery['viewer'] | undefined,
  source: AddEditCategoryBudgetSource,
) {
  const plan = viewer?.budgetPlan;
  const budgetPlan = readEditableBudgetPlan(plan);
  // Both forms of the plan are needed below, so there is no partial result if either is missing.
  if (!plan || !budgetPlan) return undefined;

  const budgetModel = getClientLibBudgetPlanFromBudgetPlan({ budgetPlan });
  const { earningTarget: income, billsAndUtilitiesTarget: bills } = budgetModel;
  // The budgets of single categories plus the one for everything else, such as 80,000 + 90,000 =
  // 170,000 cents. Bills are not included and are added separately for the total.
  const spending = sumOfBudgetItems(budgetModel) + budgetModel.everythingElseTarget;
  const savings = getProjectedSavings({ budgetPlan, spendingBudgeted: spending });
  const savingsTarget = budgetPlan.savings_target;
  // Only null means that there is no savings target. A target of 0 still counts as one.
  const isSavingsInBudgetsBudget = savingsTarget !== null;
  // The arguments that several editors have in common.
  const opened = { budgetPlan, source, isSavingsInBudgetsBudget };

  const earningsHistory = plan.earningsBudgetItem?.transactionHistory ?? [];
  const billsHistory = plan.billsAndUtilitiesBudgetItem?.transactionHistory ?? [];
  // Unlike the monthly histories, this list is read from its front: its first entry is shown as
  // last month.
  const restHistory = plan.everythingElseBudgetItem?.budgetsLastThreeMonthsAmountSpent ?? [];

  // Returns a handler, so nothing opens until it is called. The editor receives the same history
  // from which the text for last month was taken.
  const editMetaCategory = (metaCategory: BudgetMetaCategory, history: MonthAmount[]) => () =>
    navigateToEditMetacategoryBudgetItem({
      ...opened,
      metaCategory,
      transactionHistory: history,
      billsUtilitiesTransactionCategory: viewer.billsUtilitiesTransactionCategory,
    });

  // The amount spent last month exists only in the raw plan and is looked up by index, so both
  // lists must have the same order. For that reason, sorting comes after the mapping. It reorders
  // only the new array and leaves the plan as it is.
  const spendingBudgets = budgetPlan.budgetItems
    .map((budgetItem, index) => ({
      id: budgetItem.id,
      iconType: budgetItem.transactionCategory.iconKey,
      iconColor: budgetItem.transactionCategory.colors.base,
      label: budgetItem.transactionCategory.label,
      ...texts(
        budgetItem.amount,
        plan.budgetItems[index]?.transactionCategory.amountSpentLastMonth ?? 0,
      ),
      handleEditCategoryBudget: () => navigateToEditCategoryBudgetItem({ ...opened, budgetItem }),
    }))
    .sort((a, b) => a.label.localeCompare(b.label));

  // Earnings are negative in the history, so they are negated to show as a positive amount. The
  // icon stack follows the alphabetical order of the budgets, which decides which icons are
  // hidden. Without a savings target, the texts show an amount of 0, but the outer `savingsTarget`
  // stays null, so that callers can tell the two apart.
  return {
    totalSpendCardProps: {
      middleHeadingText: formatWholeAmount(bills + spending),
      bottomTextProps: getBottomTextProps(income, savings),
    },
    earningsData: {
      ...texts(income, -latest(earningsHistory)),
      handleEditEarningsBudget: editMetaCategory(BudgetMetaCategory.EARNINGS, earningsHistory),
    },
    billsData: {
      ...texts(bills, latest(billsHistory)),
      handleEditBillsBudget: editMetaCategory(BudgetMetaCategory.BILLS, billsHistory),
    },
    spendingData: {
      ...texts(spending, latest(plan.discretionarySpendBudgetItem?.transactionHistory)),
      spendingBudgets,
      iconStackData: getIconStack(
        spendingBudgets.map(({ iconType, iconColor }) => ({ iconType, iconColor })),
      ),
      everythingElse: {
        ...texts(budgetModel.everythingElseTarget, restHistory[0] ?? 0),
        handleEditEverythingElseBudget: () =>
          navigateToEditEverythingElseBudgetItem({
            budgetModel,
            budgetsLastThreeMonthsAmountSpent: restHistory,
            isSavingsInBudgetsBudget,
          }),
      },
      handleAddCategoryBudget: () => void navigateToAddCategoryBudgets({ budgetPlan, source }),
    },
    savingsTargetData: {
      savingsTarget: savingsTarget ?? 0,
      formattedSavingsTarget: formatWholeAmount(savingsTarget ?? 0),
      amountLastMonthText: texts(0, latest(plan.savingsHistory)).amountLastMonthText,
      // Passes on the history as it was queried, without replacing a missing one by an empty list.
      handleEditSavingsTarget: () =>
        void openModal(Route.AppModal_EditSavingsTarget, {
          budgetPlan,
          transactionHistory: plan.savingsHistory,
        }),
    },
    totalBudgetText: formatWholeAmount(bills + spending),
    totalSavingsText: formatWholeAmount(savings),
    projectedSavings: formatWholeAmount(savings),
    savingsTarget,
    isSavingsInBudgetsBudget,
  };
}

/**
 * Derived from the function, so the type follows when a field is added. It leaves out the
 * undefined result for a missing plan.
 */
export type ManageBudgetUIData = NonNullable<ReturnType<typeof getManageBudgetUIData>>;
