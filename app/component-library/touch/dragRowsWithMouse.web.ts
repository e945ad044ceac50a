/** A press counts as a click if the mouse moves less than this, in px. */
const SLACK = 4;

interface Press {
  row: HTMLElement;
  /**
   * The mouse position plus the row's scroll position at the start of the press, in px. During a
   * drag, the row scrolls so that this sum stays the same.
   */
  x: number;
  startedAt: number;
}

function findRow(pressed: Element): HTMLElement | undefined {
  for (let row: Element | null = pressed; row; row = row.parentElement) {
    const scrolls = row.scrollWidth > row.clientWidth && getComputedStyle(row).overflowX === 'auto';
    if (scrolls && row instanceof HTMLElement) return row;
  }
  return undefined;
}

/**
 * Lets the mouse drag rows that scroll horizontally. Browsers support this only for fingers, and
 * most mice have no horizontal wheel. Returns a function that removes all listeners.
 */
export function dragRowsWithMouse(): () => void {
  const listening = new AbortController();
  let press: Press | undefined;
  let isDragging = false;

  const listen = <Name extends keyof WindowEventMap>(
    name: Name,
    listener: (event: WindowEventMap[Name]) => void,
  ) => window.addEventListener(name, listener, { capture: true, signal: listening.signal });

  const end = () => {
    // Turns scroll snapping on again, so that the row moves to the nearest item.
    if (isDragging) press?.row.style.removeProperty('scroll-snap-type');
    press = undefined;
  };
  listen('pointerdown', ({ pointerType, button, clientX, target }) => {
    isDragging = false;
    const isMouse = pointerType === 'mouse' && button === 0;
    if (!isMouse || !(target instanceof Element) || target.matches('input, textarea')) return;
    const row = findRow(target);
    press = row && { row, x: clientX + row.scrollLeft, startedAt: clientX };
  });
  listen('pointermove', ({ buttons, clientX }) => {
    if (!press) return;
    if (buttons === 0) {
      end();
      return;
    }
    if (!isDragging && Math.abs(clientX - press.startedAt) < SLACK) return;
    isDragging = true;
    press.row.style.scrollSnapType = 'none';
    press.row.scrollLeft = press.x - clientX;
  });
  listen('pointerup', end);
  listen('pointercancel', end);
  // Prevents the browser from selecting text or dragging a picture while the mouse drags a row.
  for (const name of ['selectstart', 'dragstart'] as const)
    listen(name, (event) => press && event.preventDefault());
  listen('keydown', () => {
    isDragging = false;
  });
  listen('click', (event) => isDragging && event.stopPropagation());
  return () => listening.abort();
}
