/*
 * Decides what the user sees once the search for insurance quotes has ended: the list of offers,
 * or a message that the current plan is already good. On opening it also marks older quote data as
 * stale and, if the server asks for it, invites the user to update the linked information.
 */
import { getFragment } from '~/graphql/getFragment';
import { markStale } from '~/graphql/markStale';
import { TrellisQuotesScreen_TrellisQuotesFragmentDoc } from '~/mutations/insurance/TrellisQuotes.generated';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { QueryParams } from '~/utilities/links/QueryParams';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { TrellisQuotesParams } from '../TrellisParams';
import { TrellisNoQuotes } from './TrellisNoQuotes';
import { TrellisQuotesAds } from './TrellisQuotesAds';

/**
 * Shows the alert without waiting for an answer, so the quotes are rendered at the same time.
 */
function askToRelink(queryParams: QueryParams | undefined, closeModal: () => Promise<void>): void {
  const relink = async () => {
    // The quotes modal has to be closed before the Trellis modal opens, hence the awaited order.
    // The original query parameters are passed on so that they survive the second round.
    await closeModal();
    await openModal(Route.AppModal_Trellis, { queryParams, forceTrellisLinkPane: true });
  };
  void showAlert({
    title: 'Has anything changed?',
    message: 'Check your information to make sure your coverage and savings stay accurate.',
    buttons: [{ text: 'Update my information', variant: 'primary', onPress: relink }],
  });
}

export function TrellisQuotesScreen({ trellisQuotes, queryParams }: TrellisQuotesParams) {
  const closeModal = useCloseModal();
  const quotes = getFragment(TrellisQuotesScreen_TrellisQuotesFragmentDoc, trellisQuotes);
  // Makes other screens reload their data, because they may still show that the search for quotes
  // is running.
  useEffectOnce(() => markStale('trellisQuotes'));
  // `shouldRelink` is the condition for this effect, so the alert is tied to the server's flag.
  useEffectOnce(() => askToRelink(queryParams, closeModal), quotes.shouldRelink);

  // Ads count as well: a list with one ad and no quotes still shows the offers.
  if (quotes.quotesAndAds.length === 0) return <TrellisNoQuotes />;
  return <TrellisQuotesAds trellisQuotes={quotes} queryParams={queryParams} />;
}
