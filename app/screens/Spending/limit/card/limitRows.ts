/*
 * Builds the props of two content rows for one month: its spend limit, and its projection or final
 * result against that limit. Both builders depend only on the LimitMonth they are given and keep
 * no state, so the caller passes a fresh month whenever something changes. Presses lead to
 * navigation helpers, except that switching the projection on goes through the handler the month
 * carries.
 */
import type { ColorName, ContentRowProps, IconName } from '~/component-library';
import { SPEND_LIMIT_TYPE_LABELS, type SpendLimitType } from '~/models/spending/spendLimitType';
import { BudgetEntryPoint } from '~/navigation/helpers/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { Route } from '~/navigation/helpers/Route';
import {
  navigateToProjectedSpendDetails,
  openEditSpendLimitSheet,
} from '~/navigation/helpers/spending/spendLimitNavigation';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { contained } from '../../contained';

/**
 * The amounts must share one unit, because the limit and the spend are subtracted from each other.
 */
export interface LimitMonth {
  isCurrentMonth: boolean;
  spendLimit: number;
  spendLimitType: SpendLimitType;
  currentSpend: number;
  projectionAmount: number;
  /**
   * Checked before spendProjectionEnabled: while false, the projection row shows its waiting text
   * and has no press handler, even if projections are switched off.
   */
  isProjectionAvailable: boolean;
  spendProjectionEnabled: boolean;
  handleEnablePress: () => void;
}

const openBudget = () =>
  navigateToManageBudget({
    entryPoint: BudgetEntryPoint.spendLimitInAppActivation,
    isBudgetSetUp: true,
    conversionScreen: Route.Home_Spending,
  });

export function getSpendLimitRow(month: LimitMonth): ContentRowProps {
  const isBudget = month.spendLimitType === 'budget';
  // The type 'income' stands for no limit chosen: the row then reads "Set Up" and the number in
  // spendLimit is ignored.
  const hasASpendLimit = month.spendLimitType !== 'income';
  const color: ColorName = hasASpendLimit ? 'qz-color-text-default' : 'qz-color-text-data';
  const name: IconName = hasASpendLimit ? 'pencil' : 'chevronRight';
  return {
    icon: contained('spendLimit'),
    label: isBudget ? 'Total Budget' : 'Spend Limit',
    value: { text: hasASpendLimit ? formatWholeAmount(month.spendLimit) : 'Set Up', color },
    indicator: month.isCurrentMonth && { name, color },
    onPress: isBudget ? openBudget : openEditSpendLimitSheet,
  };
}

function getProjectionLabel(month: LimitMonth, left: number): string {
  if (month.isCurrentMonth) return 'Projected Spend';
  if (left === 0) return 'On Track';
  return `${left > 0 ? 'Under' : 'Over'} ${SPEND_LIMIT_TYPE_LABELS[month.spendLimitType]} By`;
}

/** In the running month where it will end; afterwards how it ended. */
export function getProjectionRow(month: LimitMonth): ContentRowProps {
  // Positive means money left, negative means overspent. In a finished month a limit of 2000 and a
  // spend of 2300 give -300: the label says "Over" and the value shows 300, as the sign is
  // dropped.
  const left = month.spendLimit - month.currentSpend;
  const row = { icon: contained('projection'), label: getProjectionLabel(month, left) };
  if (!month.isProjectionAvailable) {
    return { ...row, description: 'In progress, check back tomorrow' };
  }

  const isOn = month.spendProjectionEnabled;
  // The running month never gets the success colour, since its spending can still pass the limit.
  const isUnder = !month.isCurrentMonth && left > 0;
  const colorWhenOn = isUnder ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
  const color: ColorName = isOn ? colorWhenOn : 'qz-color-text-data';
  if (!month.isCurrentMonth) {
    return { ...row, value: { text: formatWholeAmount(Math.abs(left)), color } };
  }
  return {
    ...row,
    value: { text: isOn ? formatWholeAmount(month.projectionAmount) : 'Enable', color },
    indicator: { name: 'chevronRight', color },
    onPress: isOn ? navigateToProjectedSpendDetails : month.handleEnablePress,
  };
}
