/** Currently, the user can unlink any bank connection. */
export const canBeUnlinked = (_masterAccount: unknown): boolean => true;
