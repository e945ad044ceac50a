/**
 * Picks the singular for exactly 1, so 0 takes the plural; irregular words need their own
 * `plural`.
 */
export const pluralize = (count: number, singular: string, plural = `${singular}s`): string =>
  count === 1 ? singular : plural;
