/*
 * Turns drag movements into whole positions within a range and throttles how often they are
 * reported. The drag lives in refs, so a movement causes no render and the timer reads the newest
 * position when it fires.
 */
import { useEffect, useRef } from 'react';
import type { DragHandlers } from '../../drag/DragArea';

const THROTTLE_MS = 75;

interface Options {
  min: number;
  max: number;
  value: number;
  onFirstInteraction: () => void;
  /**
   * Called with a position in px: when the drag starts, then at most every 75 ms, and when it ends.
   */
  onChange: (position: number) => void;
}

export function useSliderHandlers({
  min,
  max,
  value,
  onFirstInteraction,
  onChange,
}: Options): DragHandlers {
  const drag = useRef({ start: value, last: value, sent: value });
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  // Without this, a pending timer could still call `onChange` after unmount.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Reports the newest position and starts the timer again. With moves at 0, 20 and 50 ms, it
  // reports at 0 and at 75, the latter with the position from 50. When nothing has changed, no
  // timer is left and the next move is reported at once.
  const send = (): void => {
    clearTimeout(timer.current);
    timer.current = undefined;
    if (drag.current.last === drag.current.sent) return;
    drag.current.sent = drag.current.last;
    onChange(drag.current.last);
    timer.current = setTimeout(send, THROTTLE_MS);
  };

  return {
    onDragStart: () => {
      drag.current = { start: value, last: value, sent: value };
      onFirstInteraction();
    },
    onDrag: ({ dx }) => {
      // Counts from the start of the drag, not from `value`, which changes meanwhile. From 200, a
      // `dx` of 150.7 gives 350, limited to 327 if that is `max`.
      drag.current.last = Math.min(Math.max(drag.current.start + Math.floor(dx), min), max);
      if (!timer.current) send();
    },
    onDragEnd: send,
  };
}
