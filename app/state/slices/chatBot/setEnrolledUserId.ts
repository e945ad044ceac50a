/*
 * Stores the enrolled user's ID, which a session reset clears again.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setEnrolledUserId = createBoundAction<string>('chatBot/SET_ENROLLED_USER_ID');
