import { useLayoutEffect, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Box, type BoxProps } from '~/component-library';
import { useTouchIsolation } from './useTouchIsolation';

export interface DragHandlers {
  onDragStart?: (() => void) | undefined;
  /** The distance in px from where the finger touched the screen. Right and down are positive. */
  onDrag: (distance: { dx: number; dy: number }) => void;
  onDragEnd?: (() => void) | undefined;
}

/**
 * Creates the gesture that a view keeps for its lifetime. A drag causes renders, and a new gesture
 * on each render would end the drag.
 */
function createDrag() {
  // The gesture's callbacks copy the variables that they use, so they would not see later changes.
  // They do see changes to the fields of an object.
  const drag: { handlers?: DragHandlers; x: number; y: number } = { x: 0, y: 0 };

  const pan = Gesture.Pan()
    .runOnJS(true)
    .minDistance(1)
    .maxPointers(1)
    .onBegin(({ absoluteX, absoluteY }) => {
      drag.x = absoluteX;
      drag.y = absoluteY;
    })
    .onStart(() => drag.handlers?.onDragStart?.())
    .onUpdate(({ absoluteX, absoluteY }) =>
      drag.handlers?.onDrag({ dx: absoluteX - drag.x, dy: absoluteY - drag.y }),
    )
    .onEnd(() => drag.handlers?.onDragEnd?.());

  const tell = (handlers: DragHandlers): void => {
    drag.handlers = handlers;
  };
  return { pan, tell };
}

/**
 * A view that handles each drag that starts on it, by finger or mouse. Taps do not count as drags.
 */
export function DragArea({ onDragStart, onDrag, onDragEnd, ...box }: DragHandlers & BoxProps) {
  const keepFinger = useTouchIsolation();
  const [{ pan, tell }] = useState(createDrag);
  useLayoutEffect(() => tell({ onDragStart, onDrag, onDragEnd }));

  return (
    <GestureDetector gesture={pan}>
      <Box ref={keepFinger} collapsable={false} {...box} />
    </GestureDetector>
  );
}
