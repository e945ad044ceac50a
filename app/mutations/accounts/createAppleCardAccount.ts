import { createMutation } from '~/graphql/createMutation';
import { CreateAppleCardAccountDocument } from './CreateAppleCardAccount.generated';

/** Answers the user's one Apple Card account; it is made on the first call. */
export const createAppleCardAccount = createMutation(() => ({
  query: CreateAppleCardAccountDocument,
  wrap: (run) => () => run({ input: {} }),
}));
