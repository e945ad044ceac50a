/*
 * Stores the day of the latest survey pop-up, replacing the earlier one.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setLastSeenNpsPopup = createBoundAction<string>('abtests/SET_LAST_SEEN_NPS_POPUP');
