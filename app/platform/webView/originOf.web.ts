/** The origin that messages from the page at this address carry; the app's own for a bare path. */
export function originOf(url: string): string | null {
  try {
    const { origin } = new URL(url, window.location.href);
    // Pages without an origin all call it this, and are not each other for that.
    return origin === 'null' ? null : origin;
  } catch {
    return null;
  }
}
