import { createBoundAction } from '~/api/createBoundAction';

/**
 * Forgets which hints the user has dismissed. Also shows the hints for new users, which are hidden
 * before the first sign-in.
 */
export const resetDismissables = createBoundAction('dismissables/RESET_DISMISSABLES');
