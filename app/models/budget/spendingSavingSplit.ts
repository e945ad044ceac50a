import { discretizePixelsToDollars, toNearestN } from './budgetAmounts';

export const SLIDER_END_DEAD_ZONE_PX = 3;

export interface Split {
  spendingBudgetCents: number;
  savingsTargetCents: number;
}

export function splitBySpending(total: number, spending: number): Split {
  const spendingBudgetCents = Math.min(Math.max(spending, 0), total);
  return { spendingBudgetCents, savingsTargetCents: total - spendingBudgetCents };
}

export const getOpeningSplit = (total: number, savingsTargetCents: number): Split =>
  splitBySpending(total, total - toNearestN(savingsTargetCents, 500));

export const getThumbPositionPixels = (slider: {
  sliderWidth: number;
  totalAmountToAllocateCents: number;
  spendingBudgetCents: number;
}): number =>
  Math.floor(
    (slider.spendingBudgetCents / slider.totalAmountToAllocateCents) * slider.sliderWidth,
  ) || 0;

interface Position {
  position: number;
  detent: number;
  width: number;
}

/**
 * Returns the slider’s step in dollars. Steps are small near the initial position (`detent`) and at
 * both ends.
 */
function getStep({ position, detent, width }: Position): number {
  if (Math.min(position, width - position) <= SLIDER_END_DEAD_ZONE_PX) return 1;
  const distance = Math.abs(position - detent) / width;
  if (distance > 0.5) return 30;
  return distance > 0.25 ? 10 : 5;
}

/** Spending is in whole dollars. The remaining cents of the total go to savings. */
export function getSplitAtPosition(total: number, at: Position): Split {
  const most = Math.floor(total / 100);
  // At the slider’s right end, uses the maximum directly, because rounding could make the amount
  // one dollar too low.
  const dollars =
    at.position >= at.width ? most : discretizePixelsToDollars(at.position, at.width, most);
  return splitBySpending(total, Math.min(toNearestN(dollars, getStep(at)), most) * 100);
}

export function getSpendingFeedback(typical: number, current: number) {
  const difference = Math.abs(typical - current);
  const percentage = typical > 0 ? Math.floor((difference * 100) / typical) : null;
  if (difference <= Math.floor(typical / 100))
    return { slug: 'typicalMonth', difference, percentage } as const;
  return {
    slug: current < typical ? 'spendingCut' : 'spendingBuffer',
    difference,
    percentage,
  } as const;
}
