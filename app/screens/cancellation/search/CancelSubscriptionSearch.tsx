/*
 * Lets the user pick one of their subscriptions to cancel, or add one that is missing. The query
 * result becomes list items that hold both the raw node and its readable form, and the typed text
 * decides which items qualify and how the add row looks. A chosen item is tracked first, then
 * leads either to an alert or to the cancellation intro.
 */
import { useMemo, useState } from 'react';
import { Box, Icon } from '~/component-library';
import { ServiceSelectItem } from '~/components/serviceSelect/ServiceSelectItem';
import { ServiceSelectScreen } from '~/components/serviceSelect/ServiceSelectScreen';
import { useQuery } from '~/graphql/useQuery';
import { financialGoalFeatureName } from '~/models/goals/financialGoalFeatureName';
import type {
  CancelNavigation,
  SearchParams,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { readTargetSubscription } from '../useCancellationTarget';
import { CancellableServicesDocument } from './Search.generated';
import { trackCancellationServiceSelected } from './trackCancellationServiceSelected';

/** The app's own savings accounts appear among the subscriptions, but cannot be canceled here. */
const OWN_SERVICES = ['carvolin-savings', 'carvolin-smart-savings'];

/**
 * Without a search text, the list contains only subscriptions that we can cancel. A search also
 * finds the others.
 */
const serviceFilter = ({ isCancellable }: { isCancellable: boolean }, isSearching: boolean) =>
  isSearching || isCancellable;

/**
 * Row that opens the manual bill form. An empty name spreads nothing, so initialValue is then left
 * out of the modal parameters instead of being passed as an empty string.
 */
const AddNewSubscriptionItem = ({
  label,
  initialSubscriptionName,
}: {
  label: string;
  initialSubscriptionName: string;
}) => (
  <ServiceSelectItem
    showServiceIcon
    item={{ key: 'add', label, item: {} }}
    icon={
      <Box
        width={36}
        height={36}
        alignItems="center"
        justifyContent="center"
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor="qz-color-fill-iconContainer"
      >
        <Icon name="add" size={24} color="qz-color-icon-default" />
      </Box>
    }
    onSelect={() =>
      void openModal(Route.AppModal_ManualBillCreate, {
        ...(initialSubscriptionName && { initialValue: initialSubscriptionName }),
        promptOnSkip: true,
      })
    }
  />
);

export function CancelSubscriptionSearch({
  navigateToCancelIntro,
  sanitizedCohorts,
  conversionScreen,
}: SearchParams & Pick<CancelNavigation, 'navigateToCancelIntro'>) {
  // Raw text as typed; the trimmed, lower-case form is derived further down for comparison only.
  const [text, setText] = useState('');
  // The cache-and-network policy can show cached subscriptions at once while fresh ones load. For
  // that reason the loading state below depends on missing data, not on a running request.
  const [{ data }] = useQuery({
    query: CancellableServicesDocument,
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const isSearching = text !== '';
  // Depends on whether there is a search text, not on the text itself, so further typing keeps the
  // same array. Narrowing the list to matching labels is left to ServiceSelectScreen.
  const items = useMemo(
    () =>
      (data?.viewer?.subscriptions.edges ?? []).flatMap(({ node }) => {
        const chosen = readTargetSubscription(node);
        // The user's own name for the subscription wins. With || an empty custom name also falls
        // through to the service name.
        const label = chosen.custom_name || chosen.service?.name || '';
        // Returning an empty array makes flatMap drop the entry, so filtering and mapping happen
        // in one pass.
        return serviceFilter(chosen, isSearching)
          ? { key: node.id, label, item: { subscription: node, chosen } }
          : [];
      }),
    [data, isSearching],
  );

  // Tracks every choice, including the own services that end in the alert. The slug is lower-cased
  // before the lookup, and a subscription without a service never matches, so it goes on to the
  // intro.
  function select({ chosen: subscription }: (typeof items)[number]['item']) {
    const { service } = subscription;
    trackCancellationServiceSelected({ selectedSubscription: false, service });
    if (OWN_SERVICES.includes(service?.slug.toLowerCase() ?? '')) {
      const { titleCasePlural, lowerCasePlural } = financialGoalFeatureName;
      void showAlert({
        title: `Deactivate ${titleCasePlural}`,
        message: `You can manage your ${lowerCasePlural} through your dashboard. From there you can close whichever accounts you’d like.`,
      });
      return;
    }
    navigateToCancelIntro({
      service,
      subscription,
      type: 'subscriptionOrService',
      sanitizedCohorts,
      conversionScreen,
    });
  }

  // Used to compare with the item labels: typing " Gym " gives "gym", which equals the label
  // "Gym", so the add row after the items disappears. A partial text such as "gy" keeps it.
  const searched = text.trim().toLowerCase();
  const addRow = (
    <AddNewSubscriptionItem
      label={searched ? `Add “${text}”` : 'Add a subscription'}
      initialSubscriptionName={text}
    />
  );
  return (
    <ServiceSelectScreen
      title="Choose a subscription"
      searchPlaceholder="Search all subscriptions"
      items={items}
      loading={!data}
      onChangeQuery={setText}
      onSelect={select}
      noResultsNode={addRow}
      noResultsNodeJustifyContent="flex-start"
      afterItemsNode={items.some(({ label }) => label.toLowerCase() === searched) ? null : addRow}
    />
  );
}
