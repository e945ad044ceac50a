/*
 * Marks the sync as running, at first without a progress bar.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const startSync = createBoundAction('sync/START_SYNC');
