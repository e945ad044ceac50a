/**
 * Returns the origin of the page at `url`, or null if it has none. A path without a host belongs to
 * the app's own origin.
 */
export function originOf(url: string): string | null {
  try {
    const { origin } = new URL(url, window.location.href);
    // Does not return the text "null". All pages without an origin share it, so they would count as
    // the same site.
    return origin === 'null' ? null : origin;
  } catch {
    return null;
  }
}
