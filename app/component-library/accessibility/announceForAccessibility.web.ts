const HIDDEN =
  'position:absolute;width:1px;height:1px;margin:-1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';

let region: HTMLElement | undefined;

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
  setTimeout(() => {
    target.textContent = announcement;
  }, 100);
}
