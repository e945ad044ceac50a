/*
 * Defines the mutation that fetches search results for a Trellis account, building the nested
 * variables from two flat arguments.
 */
import { createMutation } from '~/graphql/createMutation';
import { GetSearchResultsForTrellisAccountDocument } from './GetSearchResultsForTrellisAccount.generated';

interface Args {
  accountReference: string;
  urlTrackingParams: string;
}

export const getSearchResultsForTrellisAccount = createMutation(() => ({
  query: GetSearchResultsForTrellisAccountDocument,
  // `urlTrackingParams` is sent twice, inside `input` through the spread and as a variable of its
  // own. `didAuthenticate` follows the spread, so the arguments can't override it.
  wrap: (run) => (args: Args) =>
    run({ input: { ...args, didAuthenticate: false }, urlTrackingParams: args.urlTrackingParams }),
}));
