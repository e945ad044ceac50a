/** The percentage of devices that get each variant. The remaining devices get `off`. */
export type Allocation = Record<string, number>;

/** A placeholder in `allocations`, because no real experiment runs at the moment. */
export const ___NEVER_SLUG = '__never_slug__';

export const allocations: Record<string, Allocation> = {
  [___NEVER_SLUG]: { on: 0, off: 100 },
};
