const HIDDEN =
  'position:absolute;width:1px;height:1px;margin:-1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';

/**
 * Time until a spoken text is removed from the page. It is long, because the screen reader may have
 * to finish another text first.
 */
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

/** Makes the screen reader speak a text now. Has no effect if no screen reader is running. */
export function announceForAccessibility({ announcement }: { announcement: string }): void {
  const target = getRegion();
  // Clears the region first, because screen readers speak only changes. The pause before the new
  // text lets them notice a region that was just added to the page.
  target.textContent = '';
  clearTimeout(leaving);
  setTimeout(() => {
    target.textContent = announcement;
    // Removes the announcement later. Otherwise a screen reader would still find it at the end of
    // the page, even after a logout.
    leaving = setTimeout(() => {
      target.textContent = '';
    }, KEPT_MS);
  }, 100);
}
