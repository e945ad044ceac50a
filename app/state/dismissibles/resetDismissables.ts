import { createBoundAction } from '~/api/createBoundAction';

/**
 * Makes dismissed hints appear again. The first sign-in on a device also calls this, to show the
 * hints for new users.
 */
export const resetDismissables = createBoundAction('dismissables/RESET_DISMISSABLES');
