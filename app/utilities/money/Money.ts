import type { Opaque } from './makeOpaque';

/** Whole cents. */
export type Money = Opaque<number, 'Money'>;
