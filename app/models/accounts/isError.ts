const ERROR_STATUSES = ['error', 'disconnected', 'adminUpdatePermissions'];

/** Nothing arrives from the bank until the user does something about it. */
export const isError = ({ status }: { status: string }): boolean => ERROR_STATUSES.includes(status);
