/**
 * Replaces typographic quotes, which keyboards insert, because the service only accepts plain ones.
 */
export const normalizeName = (name: string): string =>
  name.replace(/[“”]/g, '"').replace(/[‘’]/g, "'").trim();
