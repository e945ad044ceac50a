/*
 * Defines the mutation that adds the user to a waitlist.
 */
import { createMutation } from '~/graphql/createMutation';
import { AddToWaitlistDocument } from './AddToWaitlist.generated';

export const addToWaitlist = createMutation(() => AddToWaitlistDocument);
