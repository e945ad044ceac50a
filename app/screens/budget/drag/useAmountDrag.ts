import { useRef } from 'react';
import { hapticFeedback } from '~/component-library';
import { toNearestN } from '~/models/budget/budgetAmounts';
import type { DragHandlers } from './DragArea';

const STEP = 500;
/** In cents. Replaces the `span` of an empty chart, where a drag would otherwise change nothing. */
const LEAST_SPAN = 10_000;

interface Options {
  amount: number;
  /** The amount in cents that the full `height` represents. */
  span: number;
  height: number;
  /** Must limit the amount, because a drag can make it negative or too high. */
  setAmount: (amount: number) => void;
}

/**
 * Turns a drag up or down into an amount, in steps of $5. Ignores changes of `span` during a drag,
 * because they would make the amount jump.
 */
export function useAmountDrag({ amount, span, height, setAmount }: Options): DragHandlers {
  const drag = useRef({ reference: amount, span, last: amount });
  return {
    onDragStart: () => {
      drag.current = { reference: amount, span: span || LEAST_SPAN, last: amount };
    },
    onDrag: ({ dy }) => {
      const { reference, span: scale, last } = drag.current;
      const next = toNearestN(Math.round(reference - (scale * dy) / height), STEP);
      if (next === last) return;
      drag.current.last = next;
      if (next > 0) hapticFeedback('selection');
      setAmount(next);
    },
  };
}
