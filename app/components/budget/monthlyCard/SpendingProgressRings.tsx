/*
 * Draws the budget's progress rings in up to two rows. `getProgressRingRows` splits the list by
 * position, and `drawRing` turns each entry into a ring with a spoken label and, if flagged, a
 * badge. The order of the list is therefore the order on the screen.
 */
import { Box, ProgressRing, ProgressRingCategory, Row } from '~/component-library';
import { MAX_RINGS_PER_ROW } from '~/models/budget/progressRings';
import { OverBudgetIcon } from '../OverBudgetIcon';
import type { useActivateBudgetCard } from './useActivateBudgetCard';

export type Ring = ReturnType<typeof useActivateBudgetCard>['progressRings'][number];

/**
 * Rings past the second row are left out. If the maximum per row were 3, five rings would give
 * rows of 3 and 2.
 */
export const getProgressRingRows = (rings: readonly Ring[]) => ({
  categoryProgressRingsTop: rings.slice(0, MAX_RINGS_PER_ROW),
  categoryProgressRingsBottom: rings.slice(MAX_RINGS_PER_ROW, 2 * MAX_RINGS_PER_ROW),
});

// The badges for budgets that are exceeded. Income has a checkmark, because earning more than
// planned is good.
const EARNED_MORE = { icon: 'check', color: 'green500' } as const;
const SPENT_MORE = { color: 'qz-color-fill-semantic-metricWarning' } as const;

/**
 * `place` is the index within the row. As the key, it stays unique even if two rings have the same
 * category.
 */
function drawRing({ category, progress, color, showOverBudgetIcon }: Ring, place: number) {
  const isIncome = category === 'income';
  const name = category === 'everything' ? 'everything else' : category.replaceAll('_', ' ');
  // The percentage is not capped: a progress of 0.1075 is read as 11%, and 1.2 as 120%.
  const accessibilityLabel = `${name}, ${Math.round(progress * 100)}% of its budget`;
  return (
    <Box key={place}>
      {isIncome ? (
        <ProgressRing
          size="small"
          iconKey="moneyBag"
          accessibilityLabel={accessibilityLabel}
          progress={progress}
        />
      ) : (
        <ProgressRingCategory
          size="small"
          category={category}
          categoryColor={color}
          accessibilityLabel={accessibilityLabel}
          progress={progress}
        />
      )}
      {showOverBudgetIcon && (
        <OverBudgetIcon {...(isIncome ? EARNED_MORE : SPENT_MORE)} top={-2} right={-1} />
      )}
    </Box>
  );
}

export function SpendingProgressRings(props: { categoryProgressRings: readonly Ring[] }) {
  const rows = getProgressRingRows(props.categoryProgressRings);
  return (
    <Box justifyContent="center" gap={1}>
      <Row gap={1}>{rows.categoryProgressRingsTop.map(drawRing)}</Row>
      <Row gap={1} justifyContent="flex-end">
        {rows.categoryProgressRingsBottom.map(drawRing)}
      </Row>
    </Box>
  );
}
