/*
 * Requests a password reset email. Callers pass no arguments, and the mutation gets an empty
 * input.
 */
import { createMutation } from '~/graphql/createMutation';
import { SendPasswordResetEmailDocument } from './SendPasswordResetEmail.generated';

export const sendPasswordResetEmail = createMutation(() => ({
  query: SendPasswordResetEmailDocument,
  wrap: (run) => () => run({ input: {} }),
}));
