/**
 * Picks a color token for a value by its `typeof`, after singling out null and errors, which
 * `typeof` would both report as `object`.
 */
const BY_TYPE = {
  undefined: 'qz-color-text-disabled',
  number: 'qz-color-text-semantic-success',
  bigint: 'qz-color-text-semantic-success',
  string: 'qz-color-text-data',
  boolean: 'qz-color-text-premium',
  symbol: 'qz-color-text-default',
  function: 'qz-color-text-default',
  object: 'qz-color-text-default',
} as const;

/**
 * `instanceof` throws for a revoked proxy, so callers must be ready to catch.
 */
export function calculateValueColor(value: unknown) {
  if (value === null) return BY_TYPE.undefined;
  return value instanceof Error ? 'qz-color-text-brand' : BY_TYPE[typeof value];
}

export type ValueColor = ReturnType<typeof calculateValueColor>;
