/**
 * Accepts any non-primitive value, so reading a field needs a narrower type first.
 */
export type Protection = object;
