import { useRef } from 'react';
import { hapticFeedback } from '~/component-library';
import { toNearestN } from '~/models/budget/budgetAmounts';
import type { DragHandlers } from './DragArea';

const STEP = 500;
/** An empty chart still has to lead somewhere. */
const LEAST_SPAN = 10_000;

interface Options {
  amount: number;
  /** The cents that `height` stands for. */
  span: number;
  height: number;
  /** Gets amounts without limits. */
  setAmount: (amount: number) => void;
}

/** Turns a drag up or down into an amount in steps of five dollars, on the scale it began with. */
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
