/*
 * Flips whether a dashboard card is enabled, given its `cardType`.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const toggleUserCard = createBoundAction<string>('dashboard/TOGGLE_USER_CARD');
