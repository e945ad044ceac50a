/** The error's message when the user has simply left the bank's pages. */
export const USER_CANCELLED = 'User cancelled';
