/*
 * Shows the editor for the savings target, with the savings of past months as bars.
 * `EditSavingsTarget` gets the plan through `EditedBudget`, `SavingsTargetEditor` runs the hook on
 * it, and `EditorSheet` lays out the result.
 */
import { DateTime } from 'luxon';
import { Text } from '~/component-library';
import { GRAPH_HEIGHT } from '~/models/budget/budgetConstants';
import type { MonthAmount } from '~/models/budget/budgetHistory';
import type { BudgetFigures } from '~/models/budget/getClientLibBudgetPlanFromBudgetPlan';
import type { SavingsTargetParams } from '~/navigation/helpers/budget/budgetParams';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { EditedBudget } from '../EditedBudget';
import { EditorSheet } from '../parts/EditorSheet';
import { HistoryBars } from '../parts/HistoryBars';
import { useEditSavingsTargetUI } from './useEditSavingsTargetUI';

/**
 * The month names are plain text here, not links. Amounts are passed on unchanged, so a month with
 * negative savings gets a bar below the zero line.
 */
const EditSavingsTargetGraph = (graph: {
  transactionHistory: readonly MonthAmount[];
  budgetAmount: number;
  setLocalBudgetAmount: (amount: number) => void;
}) => (
  <HistoryBars
    months={graph.transactionHistory}
    renderName={({ date }) => (
      <Text.LabelSmall color="qz-color-text-subtle">
        {formatEnglish(DateTime.fromISO(date), 'MMM')}
      </Text.LabelSmall>
    )}
    amount={graph.budgetAmount}
    setAmount={graph.setLocalBudgetAmount}
    height={GRAPH_HEIGHT}
    color="qz-color-data-primary"
  />
);

interface Props extends SavingsTargetParams {
  onRequestClose: () => void;
}

/**
 * This is a component of its own because its hook needs the plan, which is known only inside the
 * callback of `EditedBudget`.
 */
function SavingsTargetEditor({
  transactionHistory,
  ...editor
}: Omit<Props, 'budgetPlan'> & { budgetPlan: BudgetFigures }) {
  // The graph gets the same `target` and setter as the amount field, so dragging obeys the same
  // limits as typing. The rest goes to the sheet unchanged.
  const { target, setTarget, ...sheet } = useEditSavingsTargetUI(editor);
  return (
    <EditorSheet
      {...sheet}
      headerProps={{ label: 'Savings Target' }}
      graph={
        <EditSavingsTargetGraph
          transactionHistory={transactionHistory}
          budgetAmount={target}
          setLocalBudgetAmount={setTarget}
        />
      }
    />
  );
}

/**
 * The plan from the parameters is used whenever `EditedBudget` passes `undefined` to the callback.
 */
export const EditSavingsTarget = ({ budgetPlan, ...editor }: Props) => (
  <EditedBudget planId={budgetPlan.id}>
    {(current = budgetPlan) => <SavingsTargetEditor {...editor} budgetPlan={current} />}
  </EditedBudget>
);
