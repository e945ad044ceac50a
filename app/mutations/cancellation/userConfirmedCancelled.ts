/*
 * Makes the function that sends the UserConfirmedCancelled mutation, the opposite answer to
 * userConfirmedNotCancelled.
 */
import { createMutation } from '~/graphql/createMutation';
import { UserConfirmedCancelledDocument } from './UserConfirmedCancelled.generated';

export const userConfirmedCancelled = createMutation(() => UserConfirmedCancelledDocument);
