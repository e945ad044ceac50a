/**
 * Returns the origin of the messages that the page at this address sends. A path without a host
 * belongs to the app's own origin.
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
