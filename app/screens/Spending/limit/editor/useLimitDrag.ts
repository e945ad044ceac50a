import { useLayoutEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { hapticFeedback } from '~/component-library';
import { getDraggedLimit } from '~/models/spending/spendLimitEditing';

interface Graph {
  spendLimit: number;
  historyMaximum: number;
  chartHeight: number;
  setLocalSpendLimit: (cents: number) => void;
}

function createDrag(graph: Graph) {
  let latest = graph;
  let start = { y: 0, base: 0 };
  const gesture = Gesture.Pan()
    .runOnJS(true)
    // Sooner than anything around it would scroll, but a press alone changes nothing.
    .minDistance(2)
    .onBegin(({ absoluteY }) => {
      start = { y: absoluteY, base: latest.spendLimit };
    })
    .onUpdate(({ absoluteY }) => {
      const value = getDraggedLimit({ ...latest, base: start.base, dy: absoluteY - start.y });
      if (value === latest.spendLimit) return;
      latest.setLocalSpendLimit(value);
      if (value > 0) hapticFeedback('selection');
    });
  const follow = (next: Graph) => {
    latest = next;
  };
  return { gesture, follow };
}

/** Moves the limit with a finger or a mouse, from the value that is shown when it comes down. */
export function useLimitDrag(graph: Graph) {
  const [drag] = useState(() => createDrag(graph));
  useLayoutEffect(() => drag.follow(graph));
  return drag.gesture;
}
