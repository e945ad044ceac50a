import { DateTime } from 'luxon';
import { Text } from '~/component-library';
import { GRAPH_HEIGHT } from '~/models/budget/budgetConstants';
import type { MonthAmount } from '~/models/budget/budgetHistory';
import type { SavingsTargetParams } from '~/navigation/helpers/budget/budgetParams';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { EditorSheet } from '../parts/EditorSheet';
import { HistoryBars } from '../parts/HistoryBars';
import { useEditSavingsTargetUI } from './useEditSavingsTargetUI';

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

export function EditSavingsTarget({
  transactionHistory,
  ...editor
}: SavingsTargetParams & { onRequestClose: () => void }) {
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
