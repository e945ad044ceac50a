const HIDDEN =
  'position:absolute;width:1px;height:1px;margin:-1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';

/** Long enough for a reader that is still busy with something else. */
const KEPT_MS = 15_000;

let region: HTMLElement | undefined;
let leaving: ReturnType<typeof setTimeout> | undefined;

function getRegion(): HTMLElement {
  if (!region?.isConnected) {
    region = document.createElement('div');
    region.setAttribute('role', 'status');
    region.setAttribute('aria-live', 'assertive');
    region.style.cssText = HIDDEN;
    document.body.append(region);
  }
  return region;
}

/** Has the screen reader speak a text now; nothing happens where none runs. */
export function announceForAccessibility({ announcement }: { announcement: string }): void {
  const target = getRegion();
  // Readers speak what changes: the same text twice has to leave in between, and a region that
  // is new on the page must have been there for a moment.
  target.textContent = '';
  clearTimeout(leaving);
  setTimeout(() => {
    target.textContent = announcement;
    // Else whoever reads on to the page's end finds it there for good, even after a logout.
    leaving = setTimeout(() => {
      target.textContent = '';
    }, KEPT_MS);
  }, 100);
}
