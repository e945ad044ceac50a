/** Keyboards set typographic quotes by themselves; the service knows the plain ones. */
export const normalizeName = (name: string): string =>
  name.replace(/[“”]/g, '"').replace(/[‘’]/g, "'").trim();
