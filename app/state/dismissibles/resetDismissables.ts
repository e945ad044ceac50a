import { createBoundAction } from '~/api/createBoundAction';

/** Brings the defaults back and arms what a new user is to see once. */
export const resetDismissables = createBoundAction('dismissables/RESET_DISMISSABLES');
