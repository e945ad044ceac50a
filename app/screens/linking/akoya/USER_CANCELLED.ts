/** The error message if the user has left the bank's pages without a result. */
export const USER_CANCELLED = 'User cancelled';
