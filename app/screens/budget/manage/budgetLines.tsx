/*
 * Provides the earnings, bills and savings lines of the budget plan. Earnings and bills share a
 * card that can be pressed anywhere, the savings target uses a row whose pencil alone is
 * pressable, and projected savings cannot be edited. Each line passes its amounts through
 * useAccessibleBudgetLabel, directly or within PencilRow, so that screen readers hear them.
 */
import { Card, CardClickable, ContentRow, type IconName } from '~/component-library';
import type { ManageBudgetUIData as UIData } from '~/components/budget/manage/getManageBudgetUIData';
import { PencilRow } from './PencilRow';
import { useAccessibleBudgetLabel } from './useAccessibleBudgetLabel';

interface LineProps {
  icon: IconName;
  label: string;
  /**
   * Kept apart from label so that a screen reader gets words where the screen shows a sign: "Bills
   * and utilities" for "Bills & Utilities".
   */
  spokenName: string;
  amountBudgetedText: string;
  amountLastMonthText: string;
  onEdit: () => void;
}

/**
 * The card takes the press and the spoken label, so the pencil inside is only a picture without a
 * handler of its own.
 */
const EditableCard = ({ icon, label, spokenName, onEdit, ...texts }: LineProps) => (
  <CardClickable
    {...useAccessibleBudgetLabel(spokenName, texts.amountBudgetedText, texts.amountLastMonthText)}
    onPress={onEdit}
  >
    <ContentRow
      icon={icon}
      label={label}
      value={texts.amountBudgetedText}
      description={texts.amountLastMonthText}
      indicator="pencil"
    />
  </CardClickable>
);

export const Earnings = ({ earningsData }: Pick<UIData, 'earningsData'>) => (
  <EditableCard
    {...earningsData}
    icon="moneyBag"
    label="Earnings"
    spokenName="Earnings"
    onEdit={earningsData.handleEditEarningsBudget}
  />
);

export const BillsUtilities = ({ billsData }: Pick<UIData, 'billsData'>) => (
  <EditableCard
    {...billsData}
    icon="billsUtilities"
    label="Bills & Utilities"
    spokenName="Bills and utilities"
    onEdit={billsData.handleEditBillsBudget}
  />
);

/**
 * A target below zero is coloured as a warning: -50 is, 0 is not.
 */
export const SavingsTarget = ({ data }: { data: UIData['savingsTargetData'] }) => (
  <Card>
    <PencilRow
      icon="piggyBank"
      label="Savings Target"
      amountBudgetedText={data.formattedSavingsTarget}
      amountLastMonthText={data.amountLastMonthText}
      isWarning={data.savingsTarget < 0}
      onEdit={data.handleEditSavingsTarget}
    />
  </Card>
);

/**
 * Calculated rather than set by the user, so there is no pencil and no amount for last month.
 */
export function ProjectedSavings({ projectedSavings }: Pick<UIData, 'projectedSavings'>) {
  const { accessibilityLabel } = useAccessibleBudgetLabel('Projected Savings', projectedSavings);
  return (
    <Card>
      <ContentRow
        icon="piggyBank"
        label="Projected Savings"
        value={projectedSavings}
        accessibilityLabel={accessibilityLabel}
      />
    </Card>
  );
}
