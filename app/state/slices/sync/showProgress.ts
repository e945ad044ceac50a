/*
 * Shows the progress bar; call it after startSync, which hides it.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const showProgress = createBoundAction('sync/SHOW_PROGRESS');
