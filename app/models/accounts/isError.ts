const ERROR_STATUSES = ['error', 'disconnected', 'adminUpdatePermissions'];

/** Whether the bank delivers no data until the user acts, for example by signing in again. */
export const isError = ({ status }: { status: string }): boolean => ERROR_STATUSES.includes(status);
