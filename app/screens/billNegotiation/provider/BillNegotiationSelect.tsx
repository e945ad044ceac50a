/*
 * Lets the user search for a provider and starts a negotiation with the one that is picked. The
 * query supplies both the list of providers and the user's existing negotiations, and `select`
 * compares the two before it goes on. An earlier negotiation that cannot be repeated ends in an
 * alert, and any other choice is stored through `beginFlow` before the fork opens. Users who do
 * not find their provider are sent to the list of bill types.
 */
import { useMemo } from 'react';
import { Keyboard } from 'react-native';
import { CardClickable, CardText } from '~/component-library';
import type { PickerItem } from '~/components/serviceSelect/PickerItem';
import { ServiceSelectScreen } from '~/components/serviceSelect/ServiceSelectScreen';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import type { BeginFlow } from '../BillNegotiationData';
import { trackBillNegotiationSelected } from '../trackBillNegotiationSelected';
import {
  BillNegotiationSelectServicesDocument,
  type BillNegotiationSelectServicesQuery,
} from './BillNegotiationSelect.generated';
import { showAlreadySubmitted } from './showAlreadySubmitted';

type Provider = {
  service: NonNullable<
    BillNegotiationSelectServicesQuery['viewer']
  >['allServices']['edges'][number]['node'];
};

interface Props {
  beginFlow: BeginFlow;
  navigateToBillNegotiationFork: () => void;
  navigateToBillNegotiationOtherType: () => void;
}

/**
 * Limits the default list to suggested providers. `items` itself still holds every provider that
 * the query returned.
 */
const filterSuggestedServices = (items: readonly PickerItem<Provider>[]) =>
  items.filter(({ item }) => item.service.negotiable === 'suggested');

export function BillNegotiationSelect({
  beginFlow,
  navigateToBillNegotiationFork,
  navigateToBillNegotiationOtherType,
}: Props) {
  const [{ data, fetching, stale }] = useQuery({
    query: BillNegotiationSelectServicesDocument,
    variables: { zezaRozerEligible: true },
    isEssential: true,
  });
  const services = useMemoizedNodesFromConnection(data?.viewer?.allServices);
  // Memoized so that the list keeps its identity until the services change, even though `select`
  // and the cards are created again on each render.
  const items = useMemo(
    () => services.map((service) => ({ key: service.id, label: service.name, item: { service } })),
    [services],
  );

  const select = ({ service }: Provider) => {
    trackBillNegotiationSelected({ service, screenName: 'BillNegotiationSelect' });
    // Matches by service, not by subscription. A subscription without a service has an undefined
    // id here and so never matches.
    const own = data?.viewer?.protection.billNegotiations.find(
      ({ subscription }) => subscription.service?.id === service.id,
    );
    // Stops before `beginFlow`, so the data of the flow stays untouched when only the alert is
    // shown.
    if (own && !own.subscription.isNegotiable) {
      showAlreadySubmitted(service.name, own.subscription.id, own.enabled);
      return;
    }
    // A provider without an earlier negotiation has an undefined `subscriptionId`. With one that
    // is negotiable again, the new negotiation is tied to the same subscription.
    beginFlow({
      serviceId: service.id,
      serviceName: service.name,
      subscriptionId: own?.subscription.id,
    });
    Keyboard.dismiss();
    navigateToBillNegotiationFork();
  };

  // Builds the same card for two places: below the list with a top margin of 3, and in place of
  // empty results with a margin of 0.
  const cantFind = (headline: string, description: string, mt: number) => (
    <CardClickable
      variant="secondary"
      mt={mt}
      mh={3}
      mb={3}
      text={<CardText hasChevron headline={headline} description={description} />}
      onPress={navigateToBillNegotiationOtherType}
    />
  );

  return (
    <ServiceSelectScreen
      title="Find your provider"
      description="Search for your provider below so we can lower your bill."
      searchPlaceholder="Search for your bill..."
      items={items}
      loading={fetching || stale}
      onSelect={select}
      filterDefaultItems={filterSuggestedServices}
      afterItemsNode={cantFind(
        'Can’t find your service?',
        'Not to worry, tap here to see if we can lower it.',
        3,
      )}
      afterItemsNodeResemblesItems={false}
      noResultsNode={cantFind(
        'Can’t find your service? Tap here.',
        'We can lower most cell phones, cable, and security bills.',
        0,
      )}
      noResultsNodeJustifyContent="flex-start"
    />
  );
}
