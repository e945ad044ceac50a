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
  let handlers: DragHandlers | undefined;
  let origin = { x: 0, y: 0 };
  const follow = ({ absoluteX, absoluteY }: { absoluteX: number; absoluteY: number }) =>
    handlers?.onDrag({ dx: absoluteX - origin.x, dy: absoluteY - origin.y });

  const pan = Gesture.Pan()
    .runOnJS(true)
    .minDistance(1)
    .maxPointers(1)
    .onBegin(({ absoluteX, absoluteY }) => {
      origin = { x: absoluteX, y: absoluteY };
    })
    .onStart((event) => {
      handlers?.onDragStart?.();
      follow(event);
    })
    .onUpdate(follow)
    .onEnd(() => handlers?.onDragEnd?.());

  const tell = (latest: DragHandlers): void => {
    handlers = latest;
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
