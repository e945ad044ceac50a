/*
 * Makes the function that sends the UserConfirmedNotCancelled mutation, the opposite answer to
 * userConfirmedCancelled.
 */
import { createMutation } from '~/graphql/createMutation';
import { UserConfirmedNotCancelledDocument } from './UserConfirmedNotCancelled.generated';

export const userConfirmedNotCancelled = createMutation(() => UserConfirmedNotCancelledDocument);
