/** For values whose type the compiler can't know. */
export const cast = <Type>(value: unknown): Type => value as Type;
