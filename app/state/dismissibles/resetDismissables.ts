import { createBoundAction } from '~/api/createBoundAction';

/** Restores the defaults and makes the hints for new users visible. */
export const resetDismissables = createBoundAction('dismissables/RESET_DISMISSABLES');
