/*
 * Dispatches `RESUME_POPUPS` to the store without any further logic.
 */
import { createBoundAction } from '~/api/createBoundAction';
import { RESUME_POPUPS } from './sessionActionTypes';

export const resumePopups = createBoundAction(RESUME_POPUPS);
