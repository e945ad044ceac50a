/*
 * Fetches the slug of the user's cohort for reordering watchlists.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { GetWatchlistEnablementInfoDocument } from './GetWatchlistEnablementInfo.generated';

export async function getWatchlistEnablementInfo(): Promise<{
  watchlistReorderCohortSlug: string;
}> {
  const { data } = await executeGraphQLQuery(GetWatchlistEnablementInfoDocument);
  // Missing data gives an empty string, so callers need no null check.
  return { watchlistReorderCohortSlug: data?.viewer?.watchlistReorderCohort?.slug ?? '' };
}
