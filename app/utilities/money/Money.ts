import type { Opaque } from './makeOpaque';

/** An amount in whole cents. */
export type Money = Opaque<number, 'Money'>;
