/*
 * Decides what the two rows below the chart say, how they are colored and where a press leads.
 * Each hook turns a month into row props, and the matching component adds a fixed icon.
 */
import {
  ContentRow,
  type ColorName,
  type ContentRowProps,
  type IconName,
} from '~/component-library';
import { isIncomeUnknown, SPEND_LIMIT_TYPE_LABELS } from '~/models/spending/spendLimitType';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { Route } from '~/navigation/helpers/Route';
import {
  navigateToProjectedSpendDetails,
  openEditSpendLimitSheet,
} from '~/navigation/helpers/spending/spendLimitNavigation';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { toContainedIcon } from '../../toContainedIcon';
import type { LimitMonth } from './LimitMonth';

/**
 * Leaves out the icon, because the row components supply it and a second one in the spread props
 * would replace it.
 */
type Row = Omit<ContentRowProps, 'icon'>;

/**
 * isBudgetSetUp can be fixed at true, because a row uses this handler only if the user has a
 * budget today.
 */
const openBudget = () =>
  navigateToManageBudget({
    entryPoint: BudgetEntryPoint.spendLimitInAppActivation,
    isBudgetSetUp: true,
    conversionScreen: Route.Home_Spending,
  });

/**
 * Label and amount follow the type of the month shown, while the press and the word for a missing
 * limit follow what the user has today. A past month can thus show its old limit and still open
 * the budget. Every type except “income” counts as having an amount of its own, including a
 * budget.
 */
export function useSpendLimitCardSpendLimitRow(month: LimitMonth): Row {
  const isBudget = month.spendLimitType === 'budget';
  const unset = month.isBudgetNow ? 'None' : 'Set Up';
  const hasASpendLimit = month.spendLimitType !== 'income';
  const color: ColorName = hasASpendLimit ? 'qz-color-text-default' : 'qz-color-text-data';
  const name: IconName = hasASpendLimit ? 'pencil' : 'chevronRight';
  return {
    label: isBudget ? 'Total Budget' : 'Spend Limit',
    value: { text: hasASpendLimit ? formatWholeAmount(month.spendLimit) : unset, color },
    indicator: month.isCurrentMonth && { name, color },
    onPress: month.isBudgetNow ? openBudget : openEditSpendLimitSheet,
  };
}

/**
 * The second argument is the limit minus the spending and matters only for a past month. For a
 * limit, 100,000 − 88,000 = 12,000 gives “Under Limit By”; for an income, 80,000 − 88,000 = −8,000
 * gives “Over Income By”.
 */
function getProjectionLabel(month: LimitMonth, left: number): string {
  if (month.isCurrentMonth) return 'Projected Spend';
  if (left === 0) return 'On Track';
  return `${left > 0 ? 'Under' : 'Over'} ${SPEND_LIMIT_TYPE_LABELS[month.spendLimitType]} By`;
}

/**
 * Returns a row with the projected spending. For a past month, the row shows how far the spending
 * was above or below the limit. Returns null for a past month without a limit or known income.
 */
export function useSpendLimitCardProjectionRow(month: LimitMonth): Row | null {
  // The current month keeps its row in this case, because a projection can be shown without
  // anything to compare it with.
  if (!month.isCurrentMonth && isIncomeUnknown(month)) return null;
  const left = month.spendLimit - month.currentSpend;
  const row = { label: getProjectionLabel(month, left) };
  // Comes before the check whether projections are enabled, so in the current month this text
  // takes the place of “Enable” while data is lacking.
  if (!month.isProjectionAvailable) {
    return { ...row, description: 'In progress, check back tomorrow' };
  }

  const isOn = month.spendProjectionEnabled;
  // Spending exactly the limit does not count as under it and keeps the default color.
  const isUnder = !month.isCurrentMonth && left > 0;
  const colorWhenOn = isUnder ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
  const color: ColorName = isOn ? colorWhenOn : 'qz-color-text-data';
  // The label already says “Under” or “Over”, so the amount drops its sign: −8,000 is shown as
  // $80.
  if (!month.isCurrentMonth) {
    return { ...row, value: { text: formatWholeAmount(Math.abs(left)), color } };
  }
  // While projections are off, the row serves as the way to turn them on: its value reads
  // “Enable”, and a press calls the month's handler instead of opening the details.
  return {
    ...row,
    value: { text: isOn ? formatWholeAmount(month.projectionAmount) : 'Enable', color },
    indicator: { name: 'chevronRight', color },
    onPress: isOn ? navigateToProjectedSpendDetails : month.handleEnablePress,
  };
}

export const SpendLimitCardSpendLimitRow = (row: Row) => (
  <ContentRow icon={toContainedIcon('spendLimit')} {...row} />
);

export const SpendLimitCardProjectionRow = (row: Row) => (
  <ContentRow icon={toContainedIcon('projection')} {...row} />
);
