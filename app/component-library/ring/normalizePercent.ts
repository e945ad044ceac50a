/** As a fraction from 0 to 1; anything that is no finite number is none. */
export const normalizePercent = (value: unknown): number =>
  typeof value === 'number' && Number.isFinite(value) ? Math.min(Math.max(value, 0), 1) : 0;
