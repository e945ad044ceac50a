import { createMutation } from '~/graphql/createMutation';
import { CreateAppleCardAccountDocument } from './CreateAppleCardAccount.generated';

/** Returns the user's only Apple Card account, and creates it on the first call. */
export const createAppleCardAccount = createMutation(() => ({
  query: CreateAppleCardAccountDocument,
  wrap: (run) => () => run({ input: {} }),
}));
