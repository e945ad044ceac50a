type Length = number | string | object | null | undefined;

/**
 * Converts a number to px, and leaves a text unchanged. Returns undefined for animated values,
 * because only animated views support them.
 */
export function convertToUnits(value: Length): string | undefined {
  if (typeof value === 'number') return Number.isNaN(value) ? undefined : `${value}px`;
  return typeof value === 'string' ? value : undefined;
}

export function declareLength(name: string, value: Length): string | undefined {
  const length = convertToUnits(value);
  return length === undefined ? undefined : `${name}: ${length}`;
}

export const declare = (name: string, value: string | number | null | undefined) =>
  value == null ? undefined : `${name}: ${value}`;
