/** A mouse that moves less than this is clicking, in px. */
const SLACK = 4;

interface Press {
  row: HTMLElement;
  /** Where the mouse would be if the row stood at its start. */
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
 * Browsers let fingers drag a row that scrolls sideways, but not the mouse, and an ordinary one has no
 * wheel for it. Answers how to end this.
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
    // Now it comes to rest on one of its pages again.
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
  // The browser's own dragging, of texts and pictures, would take the mouse away.
  for (const name of ['selectstart', 'dragstart'] as const)
    listen(name, (event) => press && event.preventDefault());
  listen('keydown', () => {
    isDragging = false;
  });
  listen('click', (event) => isDragging && event.stopPropagation());
  return () => listening.abort();
}
