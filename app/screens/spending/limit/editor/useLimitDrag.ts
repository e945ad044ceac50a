import { useLayoutEffect, useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { hapticFeedback } from '~/component-library';
import { getDraggedLimit } from '~/models/spending/spendLimitEditing';

interface Graph {
  spendLimit: number;
  historyMaximum: number;
  chartHeight: number;
  setLocalSpendLimit: (cents: number) => void;
}

/**
 * Changes the limit while the user drags it. The gesture is created only once, so its callbacks
 * read the latest limit from this object.
 */
class LimitDrag {
  private graph: Graph;
  private start = { y: 0, base: 0 };

  constructor(graph: Graph) {
    this.graph = graph;
  }

  follow(graph: Graph): void {
    this.graph = graph;
  }

  begin = ({ absoluteY }: { absoluteY: number }): void => {
    this.start = { y: absoluteY, base: this.graph.spendLimit };
  };

  move = ({ absoluteY }: { absoluteY: number }): void => {
    const { graph, start } = this;
    const value = getDraggedLimit({ ...graph, base: start.base, dy: absoluteY - start.y });
    if (value === graph.spendLimit) return;
    graph.setLocalSpendLimit(value);
    if (value > 0) hapticFeedback('selection');
  };
}

/** Returns the gesture with which the user drags the limit's line up or down. */
export function useLimitDrag(graph: Graph) {
  const [drag] = useState(() => new LimitDrag(graph));
  useLayoutEffect(() => drag.follow(graph));
  return useMemo(
    // Recognizes a drag after only 2 pixels, before the page around the graph starts to scroll. A
    // press without a movement does not change the limit.
    () => Gesture.Pan().runOnJS(true).minDistance(2).onBegin(drag.begin).onUpdate(drag.move),
    [drag],
  );
}
