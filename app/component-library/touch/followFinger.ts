import type { Finger, FingerMove } from './useFinger';

/** How far a finger must move before its direction is known, in px. */
const FIRST_STEP = 5;

/** The speed of a released finger is measured over this last part of its movement, in ms. */
const LAST_MOMENT = 100;

interface Point {
  x: number;
  y: number;
  time: number;
}

function canScrollUp(from: Element, upTo: Element): boolean {
  for (let element: Element | null = from; element; element = element.parentElement) {
    if (element.scrollTop > 0) return true;
    if (element === upTo) return false;
  }
  return false;
}

const pointOf = ({ touches, timeStamp }: TouchEvent): Point => ({
  x: touches[0]!.clientX,
  y: touches[0]!.clientY,
  time: timeStamp,
});

/**
 * Follows one finger on an element. Meanwhile, the finger cannot scroll the page, unless
 * `isPassive` is true.
 */
export function followFinger(element: HTMLElement, finger: Finger, isPassive = false): () => void {
  let start: (Point & { target: Element }) | null = null;
  let origin: Point | null = null;
  let trail: Point[] = [];
  let restedMs = 0;

  const describe = (from: Point, to: Point): FingerMove => {
    const { x, y, target } = start!;
    return {
      startX: x,
      startY: y,
      dx: to.x - from.x,
      dy: to.y - from.y,
      restedMs,
      canScrollUp: () => canScrollUp(target, element),
    };
  };

  const end = ({ timeStamp }: TouchEvent) => {
    const last = trail.at(-1);
    if (origin && last) {
      // Measures only the last moment, so a finger that pauses before it is lifted has a speed of
      // 0.
      const first = trail.find(({ time }) => timeStamp - time < LAST_MOMENT) ?? last;
      const seconds = Math.max(1, timeStamp - first.time) / 1000;
      finger.onEnd?.({
        ...describe(origin, last),
        velocityX: (last.x - first.x) / seconds,
        velocityY: (last.y - first.y) / seconds,
      });
    }
    start = null;
    origin = null;
    trail = [];
  };

  const begin = (event: TouchEvent) => {
    end(event);
    // Ignores a finger in a focused text field, where it moves the caret.
    const target = event.target as Element;
    const isEditing =
      target === target.ownerDocument.activeElement && /INPUT|TEXTAREA/.test(target.tagName);
    if (isEditing || event.touches.length > 1) return;
    start = { ...pointOf(event), target };
  };

  const move = (event: TouchEvent) => {
    if (!start) return;
    const point = pointOf(event);
    if (!origin) {
      if (Math.hypot(point.x - start.x, point.y - start.y) < FIRST_STEP) return;
      restedMs = point.time - start.time;
      const isFree = isPassive || event.cancelable;
      if (!isFree || !finger.wants(describe(start, point))) {
        start = null;
        return;
      }
      origin = point;
      // Pretends that the element scrolls, because a button under the finger then cancels its
      // press.
      element.dispatchEvent(new Event('scroll'));
    }
    if (!isPassive && event.cancelable) event.preventDefault();
    trail.push(point);
    finger.onMove?.(describe(origin, point));
  };

  const listeners = { touchstart: begin, touchmove: move, touchend: end, touchcancel: end };
  const names = Object.keys(listeners) as (keyof typeof listeners)[];
  for (const name of names) {
    element.addEventListener(name, listeners[name], { passive: isPassive || name !== 'touchmove' });
  }
  return () => {
    for (const name of names) element.removeEventListener(name, listeners[name]);
  };
}
