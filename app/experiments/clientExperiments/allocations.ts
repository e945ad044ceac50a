/** Per cent of the devices that get each variant. "off" gets what the others leave. */
export type Allocation = Record<string, number>;

/** Keeps the table, its types and its readers in use while no experiment runs. */
export const ___NEVER_SLUG = '__never_slug__';

export const allocations: Record<string, Allocation> = {
  [___NEVER_SLUG]: { on: 0, off: 100 },
};
