import { createBoundAction } from '~/api/createBoundAction';

/**
 * Forgets which hints the user has dismissed. The first sign-in on a device calls this, too, to
 * show the hints for new users.
 */
export const resetDismissables = createBoundAction('dismissables/RESET_DISMISSABLES');
