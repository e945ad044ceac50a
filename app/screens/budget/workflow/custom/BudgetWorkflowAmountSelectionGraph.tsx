/*
 * Draws one column per month of transactions, with a budget line across them that the user can
 * drag. Columns, line and drag share one scale, whose top is the larger of the budget and the
 * highest monthly total. A drag calls `setAmount`, and the new `budgetAmount` then comes back as a
 * prop and moves the line.
 */
import { Box, Row, Text, useMediaQueries } from '~/component-library';
import { BudgetLine, HANDLE_SIZE } from '~/screens/budget/drag/BudgetLine';
import { DragArea } from '~/screens/budget/drag/DragArea';
import { useAmountDrag } from '~/screens/budget/drag/useAmountDrag';
import {
  groupByMonth,
  type RecentBillTransaction,
  sumOfAmounts,
} from '~/models/budget/workflowRecords';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * At the top of the scale the line sits exactly this far down, which leaves half a handle of room
 * inside an area that hides its overflow.
 */
const ROOM_ABOVE = HANDLE_SIZE / 2;

/** Returns a width that leaves room next to the last column, for the handle of the budget line. */
function useColumnWidth(isIncome: boolean): number {
  // Income columns are wider than bill columns, and both shrink on a small screen: six bill
  // columns take 6 × 34 = 204 instead of 252.
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  if (isIncome) return isNarrow ? 66 : 72;
  return isNarrow ? 34 : 42;
}

interface Props {
  height: number;
  transactions: readonly RecentBillTransaction[];
  budgetAmount: number;
  setAmount: (amount: number) => void;
  isIncome: boolean;
}

export function BudgetWorkflowAmountSelectionGraph({
  height,
  transactions,
  budgetAmount,
  setAmount,
  isIncome,
}: Props) {
  const columnWidth = useColumnWidth(isIncome);
  const months = groupByMonth(transactions).map(({ month, records }) => ({
    name: formatEnglish(month, 'MMM'),
    total: sumOfAmounts(records),
  }));
  // Including the budget keeps the line inside the graph, and gives `Math.max` a value even when
  // there are no months. A budget above every month makes the columns shrink.
  const top = Math.max(budgetAmount, ...months.map(({ total }) => total));
  // Converts cents to a height in the graph. With a height of 180 and a top of 400,000, a budget
  // of 300,000 gives 135, so the line lies 45 below the top of the columns. A top of 0 would mean
  // dividing by zero, so everything is then 0 high.
  const level = (amount: number): number => (top > 0 ? (height * amount) / top : 0);
  // Takes the same top and height as `level`, so that the distance a finger moves matches the
  // scale of the columns.
  const drag = useAmountDrag({ amount: budgetAmount, span: top, height, setAmount });

  return (
    <DragArea {...drag} overflow="hidden">
      <Row justifyContent="center" style={{ paddingTop: ROOM_ABOVE }}>
        {months.map(({ name, total }) => (
          <Box
            key={name}
            width={columnWidth}
            ph={0.5}
            accessible
            accessibilityRole="image"
            accessibilityLabel={`${name} ${formatWholeAmount(total)}`}
          >
            <Box height={height} justifyContent="flex-end">
              <Box
                backgroundColor="qz-color-data-primary"
                style={{ height: level(total), borderTopLeftRadius: 12, borderTopRightRadius: 12 }}
              />
            </Box>
            <Text.CaptionRegular mt={1} align="center" color="qz-color-text-subtle">
              {name}
            </Text.CaptionRegular>
          </Box>
        ))}
      </Row>
      <BudgetLine top={ROOM_ABOVE + height - level(budgetAmount)} />
    </DragArea>
  );
}
