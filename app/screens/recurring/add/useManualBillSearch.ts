import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import {
  ManualBillSearchDocument,
  SearchResultList_AllServicesFragmentDoc,
  SearchResultList_HiddenSubscriptionsFragmentDoc,
  SearchResultList_InactiveSubscriptionsFragmentDoc,
  SearchResultRow_SubscriptionFragmentDoc,
} from './ManualBill.generated';

/** None for an empty text. */
export function useManualBillSearch(query: string) {
  const [{ data }] = useQuery({
    query: ManualBillSearchDocument,
    variables: { query },
    pause: query === '',
    isEssential: true,
  });
  const viewer = data?.viewer;
  if (!query || !viewer) return null;

  const { allServices } = getFragment(SearchResultList_AllServicesFragmentDoc, viewer);
  const { inactiveSubscriptions } = getFragment(
    SearchResultList_InactiveSubscriptionsFragmentDoc,
    viewer,
  );
  const { hiddenSubscriptions } = getFragment(
    SearchResultList_HiddenSubscriptionsFragmentDoc,
    viewer,
  );
  const readCharges = ({ edges }: typeof hiddenSubscriptions) =>
    edges.map(({ node }) => getFragment(SearchResultRow_SubscriptionFragmentDoc, node));
  return {
    services: allServices.edges.map(({ node }) => node),
    inactive: readCharges(inactiveSubscriptions),
    hidden: readCharges(hiddenSubscriptions),
  };
}
