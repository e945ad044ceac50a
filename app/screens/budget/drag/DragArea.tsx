import { useLayoutEffect, useState } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Box, type BoxProps } from '~/component-library';
import { useKeepFinger } from './useKeepFinger';

export interface DragHandlers {
  onDragStart?: (() => void) | undefined;
  /** In px from where the finger came down; right and down are positive. */
  onDrag: (distance: { dx: number; dy: number }) => void;
  onDragEnd?: (() => void) | undefined;
}

/** One gesture for the view's life: a new one would end the drag that made the view draw again. */
function createDrag() {
  // A gesture's callbacks are built with copies of the variables around them: only an object's
  // fields can change for all of them.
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

/** A view that keeps every drag that starts on it, by finger or mouse. A tap is no drag. */
export function DragArea({ onDragStart, onDrag, onDragEnd, ...box }: DragHandlers & BoxProps) {
  const keepFinger = useKeepFinger();
  const [{ pan, tell }] = useState(createDrag);
  useLayoutEffect(() => tell({ onDragStart, onDrag, onDragEnd }));

  return (
    <GestureDetector gesture={pan}>
      <Box ref={keepFinger} collapsable={false} {...box} />
    </GestureDetector>
  );
}
