/** Every connection can be unlinked so far. */
export const canBeUnlinked = (_masterAccount: unknown): boolean => true;
