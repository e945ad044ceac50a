/*
 * Runs the bill search and reshapes its answer into four plain lists and a flag. The query's data
 * is unwrapped in two steps, first each list's fragment on the viewer and then the fragment of
 * each charge. The flag tells the caller whether one of the user's own charges already has the
 * searched name.
 */
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import {
  ManualBillSearchDocument,
  SearchResultList_ActiveSubscriptionsFragmentDoc,
  SearchResultList_AllServicesFragmentDoc,
  SearchResultList_HiddenSubscriptionsFragmentDoc,
  SearchResultList_InactiveSubscriptionsFragmentDoc,
  SearchResultRow_SubscriptionFragmentDoc,
} from './ManualBill.generated';

/** Returns the search results, or null while they load or if `query` is empty. */
export function useManualBillSearch(query: string) {
  // Pausing keeps an empty search box from sending a request.
  const [{ data }] = useQuery({
    query: ManualBillSearchDocument,
    variables: { query },
    pause: query === '',
    isEssential: true,
  });
  const viewer = data?.viewer;
  // Checks the query as well as the data, so that clearing the box gives null even if an earlier
  // answer is still held.
  if (!query || !viewer) return null;

  const { allServices } = getFragment(SearchResultList_AllServicesFragmentDoc, viewer);
  const { activeSubscriptions } = getFragment(
    SearchResultList_ActiveSubscriptionsFragmentDoc,
    viewer,
  );
  const { inactiveSubscriptions } = getFragment(
    SearchResultList_InactiveSubscriptionsFragmentDoc,
    viewer,
  );
  const { hiddenSubscriptions } = getFragment(
    SearchResultList_HiddenSubscriptionsFragmentDoc,
    viewer,
  );
  // The three charge lists have the same shape, so the type of one serves for all.
  const readCharges = ({ edges }: typeof hiddenSubscriptions) =>
    edges.map(({ node }) => getFragment(SearchResultRow_SubscriptionFragmentDoc, node));
  const listed = readCharges(activeSubscriptions);
  const inactive = readCharges(inactiveSubscriptions);
  const hidden = readCharges(hiddenSubscriptions);
  // Compares whole names without regard to capitals: “gym of now” matches “Gym of now”, but “gym”
  // does not. A missing name never matches, as the query is not empty here.
  const isQuery = (name: string | undefined) => name?.toLowerCase() === query.toLowerCase();
  // Services do not count towards `isKnown`, so a query that equals a service's name can still be
  // added as a custom bill. A charge counts by its displayed name or its service's name, which
  // also catches charges that were renamed.
  return {
    services: allServices.edges.map(({ node }) => node),
    listed,
    inactive,
    hidden,
    isKnown: [...listed, ...inactive, ...hidden].some(
      (charge) => isQuery(getSubscriptionName(charge)) || isQuery(charge.service?.name),
    ),
  };
}
