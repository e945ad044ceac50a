import { promptForReview } from './promptForReview';

const TRIGGER_QUERY_PARAMS = { param: 'appReview', value: 'true' };

const getValueFromURLParams = (query: URLSearchParams, name: string): string | null =>
  query.getAll(name).findLast((value) => value !== '') ?? null;

/** Asks the user to review the app in the app store if the link of a campaign requests this. */
export async function maybePromptForReviewFromLink({
  query,
}: {
  query: URLSearchParams;
}): Promise<void> {
  if (getValueFromURLParams(query, TRIGGER_QUERY_PARAMS.param) !== TRIGGER_QUERY_PARAMS.value)
    return;
  await promptForReview(getValueFromURLParams(query, 'campaignId'), 'in-app');
}
