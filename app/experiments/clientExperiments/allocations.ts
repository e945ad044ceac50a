/** The percentage of devices that get each variant. The remaining devices get `off`. */
export type Allocation = Record<string, number>;

/**
 * A placeholder that no screen uses. It keeps the table and its types in use while no experiment
 * runs.
 */
export const ___NEVER_SLUG = '__never_slug__';

export const allocations: Record<string, Allocation> = {
  [___NEVER_SLUG]: { on: 0, off: 100 },
};
