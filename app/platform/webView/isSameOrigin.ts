/**
 * Compares whole hosts, because "https://site.example.evil.example" also begins with
 * "https://site.example".
 */
export function isSameOrigin(one: string, other: string): boolean {
  try {
    const [a, b] = [new URL(one), new URL(other)];
    return a.host !== '' && a.protocol === b.protocol && a.host === b.host;
  } catch {
    return false;
  }
}
