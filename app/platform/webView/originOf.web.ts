/**
 * Returns the origin of the page at `url`, or null if it has none. A path without a host belongs to
 * the app's own origin.
 */
export function originOf(url: string): string | null {
  try {
    const { origin } = new URL(url, window.location.href);
    // All pages without an origin report "null", but that does not make them the same origin.
    return origin === 'null' ? null : origin;
  } catch {
    return null;
  }
}
