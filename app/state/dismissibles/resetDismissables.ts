import { createBoundAction } from '~/api/createBoundAction';

/**
 * Makes dismissed hints appear again. The first sign-in on a device calls this, too, because the
 * hints for new users are hidden until then.
 */
export const resetDismissables = createBoundAction('dismissables/RESET_DISMISSABLES');
