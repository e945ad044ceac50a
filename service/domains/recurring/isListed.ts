/**
 * SQL condition for a bill on the user's list: not removed by the user, and not suspended because
 * its bank is unlinked.
 */
export const IS_LISTED = 'visible = 1 AND suspended = 0';
