/**
 * Limits a fraction to the range from 0 to 1. Returns 0 for anything that is not a finite number.
 */
export const normalizePercent = (value: unknown): number =>
  typeof value === 'number' && Number.isFinite(value) ? Math.min(Math.max(value, 0), 1) : 0;
