/*
 * Marks the sync as stopped and hides its progress bar.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const stopSync = createBoundAction('sync/STOP_SYNC');
