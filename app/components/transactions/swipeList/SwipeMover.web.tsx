import { type PointerEvent, useEffect, useImperativeHandle, useState } from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { opensAfterDrag } from './opensAfterDrag';
import type { SwipeMoverHandle, SwipeMoverProps, SwipeWatcher } from './SwipeMover';
import { DRAG_START, GLIDE_MS, OPEN_DISTANCE, STOP_DISTANCE } from './swipeSettings';

const GLIDE = `transform ${GLIDE_MS}ms cubic-bezier(0.33, 1, 0.68, 1)`;

const isMotionReduced = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * Moves an element of the page, either with an animation or together with the pointer that drags
 * it.
 */
function createMover(watcher: SwipeWatcher) {
  let element: HTMLElement | null = null;
  let place = 0;
  let resting: ReturnType<typeof setTimeout> | undefined;
  let hold: AbortController | undefined;

  const put = (offset: number, transition = '') => {
    clearTimeout(resting);
    place = offset;
    if (!element) return;
    element.style.transition = transition;
    element.style.transform = offset === 0 ? '' : `translateX(${offset}px)`;
  };

  const glideTo = (offset: number) => {
    const isStill = isMotionReduced();
    put(offset, isStill ? '' : GLIDE);
    if (offset !== 0) return;
    const rest = () => {
      put(0);
      watcher.rest();
    };
    resting = setTimeout(rest, isStill ? 0 : GLIDE_MS);
  };

  const putBack = () => {
    hold?.abort();
    put(0);
  };

  /** Ends the drag and closes the row if swiping is disabled while the user drags the row. */
  const letGo = () => {
    if (!hold || hold.signal.aborted) return;
    hold.abort();
    glideTo(0);
  };

  const follow = (down: PointerEvent) => {
    // Ignores presses outside the row. React also reports presses on the row's tooltip, although it
    // is elsewhere on the page.
    const isOnRow = element?.contains(down.target as Node);
    if (!isOnRow || !down.isPrimary || down.button !== 0) return;
    hold?.abort();
    const holding = new AbortController();
    hold = holding;
    const { signal } = holding;
    let moved = 0;
    let drag: { offset: number; moved: number } | undefined;

    const move = ({ isPrimary, clientX, clientY }: globalThis.PointerEvent) => {
      if (!isPrimary) return;
      moved = clientX - down.clientX;
      if (!drag) {
        // Ignores a swipe to the right on a closed row, so that other gestures can handle the
        // swipe.
        const isForOthers = place === 0 && moved > DRAG_START;
        const upOrDown = Math.abs(clientY - down.clientY);
        const isScrolling = upOrDown > DRAG_START && upOrDown >= Math.abs(moved);
        if (isForOthers || isScrolling) holding.abort();
        // `element` is null if the list has removed the row during the swipe.
        if (!element || signal.aborted || Math.abs(moved) <= DRAG_START) return;
        // Starts from the current position, because the row may still be moving.
        const { transform } = window.getComputedStyle(element);
        drag = { offset: new DOMMatrixReadOnly(transform).m41, moved };
        watcher.startDrag();
      }
      put(Math.min(0, Math.max(-STOP_DISTANCE, drag.offset + moved - drag.moved)));
    };
    const end = ({ isPrimary }: globalThis.PointerEvent) => {
      if (!isPrimary) return;
      holding.abort();
      if (!drag) return;
      const opens = opensAfterDrag(drag.offset, moved);
      glideTo(opens ? -OPEN_DISTANCE : 0);
      watcher.endDrag(opens);
    };
    window.addEventListener('pointermove', move, { signal });
    window.addEventListener('pointerup', end, { signal });
    window.addEventListener('pointercancel', end, { signal });
  };

  const handle: SwipeMoverHandle = { glideTo, putBack };
  const setView = (view: HostInstance | null) => {
    element = view as unknown as HTMLElement | null;
  };
  const listeners: object = {
    onPointerDown: follow,
    onContextMenu: (event: Event) => event.preventDefault(),
  };
  return { handle, setView, listeners, letGo };
}

const styles = StyleSheet.create({
  // Lets vertical swipes scroll the list.
  draggable: { touchAction: 'pan-y', userSelect: 'none' } as ViewStyle,
});

/**
 * The part of a row that the user can swipe to the left. Uses only the browser's own events and
 * transitions, because few rows are ever swiped. Setting up the gesture and animation libraries
 * would take longer than rendering the row.
 */
export function SwipeMover({ ref, watcher, isEnabled, children }: SwipeMoverProps) {
  const [{ handle, setView, listeners, letGo }] = useState(() => createMover(watcher));
  useImperativeHandle(ref, () => handle, [handle]);
  useEffect(() => (isEnabled ? letGo : undefined), [isEnabled, letGo]);
  return (
    <View ref={setView} {...(isEnabled && { ...listeners, style: styles.draggable })}>
      {children}
    </View>
  );
}
