/** Keyboards insert typographic quotes, but the service only accepts plain ones. */
export const normalizeName = (name: string): string =>
  name.replace(/[“”]/g, '"').replace(/[‘’]/g, "'").trim();
