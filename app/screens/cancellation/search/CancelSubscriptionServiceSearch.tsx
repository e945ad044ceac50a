/*
 * Searches all services by name, for a subscription whose service is to be chosen. Each typed text
 * becomes a query variable, and the answer becomes picker items. Once the request has finished,
 * the typed name itself is added as a last choice. A found service leads to the cancellation
 * intro, a custom name to the question about the service type.
 */
import { useMemo, useState } from 'react';
import { Box, Text } from '~/component-library';
import type { PickerItem } from '~/components/serviceSelect/PickerItem';
import { ServiceSelectScreen } from '~/components/serviceSelect/ServiceSelectScreen';
import { useQuery } from '~/graphql/useQuery';
import type {
  CancelNavigation,
  NavigationTo,
  ServiceSearchParams,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { readService } from '../useCancellationTarget';
import {
  CancelSubscriptionServiceSearchDocument,
  type CancelSubscriptionServiceSearchQuery,
} from './Search.generated';

type Viewer = NonNullable<CancelSubscriptionServiceSearchQuery['viewer']>;

/**
 * Exactly one of the two fields is set by this screen: service for a search result,
 * customServiceName for the typed text. The select handler tells them apart by the presence of
 * service.
 */
interface Choice {
  service?: Viewer['allServices']['edges'][number]['node'];
  customServiceName?: string;
}

const quiet = { align: 'center', color: 'qz-color-text-subtle' } as const;

/**
 * Shown when the list has no rows: a prompt to start typing before there is a text, an apology
 * after a search without results.
 */
const Empty = ({ isSearching }: { isSearching: boolean }) => (
  <Box width={300} alignSelf="center" gap={0.5}>
    {isSearching ? (
      <>
        <Text.HeadingXXSmall {...quiet}>Nothing to show</Text.HeadingXXSmall>
        <Text.ParagraphRegular {...quiet}>
          Sorry, it doesn’t look like we have that service provider.
        </Text.ParagraphRegular>
      </>
    ) : (
      <Text.ParagraphRegular {...quiet} italic>
        Start writing the name of your service above and we’ll autocomplete for you.
      </Text.ParagraphRegular>
    )}
  </Box>
);

export function CancelSubscriptionServiceSearch({
  subscription,
  sanitizedCohorts,
  ...go
}: ServiceSearchParams &
  NavigationTo<'ChooseType'> &
  Pick<CancelNavigation, 'navigateToCancelIntro'>) {
  // Null until the user first types; the query runs with that null too.
  const [query, setQuery] = useState<string | null>(null);
  const [{ data, previousData, fetching }] = useQuery({
    query: CancelSubscriptionServiceSearchDocument,
    variables: { query },
    isEssential: true,
  });
  // While the user types, the results of the previous text stay visible.
  const found = data ?? previousData;
  // Without a text the list is empty, even if previous results are still held. Clearing the field
  // therefore removes old matches at once.
  const items = useMemo(
    () =>
      ((query && found?.viewer?.allServices.edges) || []).map(({ node }): PickerItem<Choice> => ({
        key: node.id,
        label: node.name,
        item: { service: node },
      })),
    [query, found],
  );

  // The subscription is optional. When it is missing, the type question gets an undefined
  // subscriptionId along with the custom name.
  const select = ({ service, customServiceName }: Choice) =>
    service
      ? go.navigateToCancelIntro({
          service: readService(service),
          subscription,
          type: 'subscriptionOrService',
          sanitizedCohorts,
        })
      : go.navigateToCancelSubscriptionChooseType({
          subscriptionId: subscription?._id,
          customServiceName,
        });

  // Text made only of spaces does not produce a last item, but otherwise the name is offered and
  // passed on exactly as typed, without trimming.
  return (
    <ServiceSelectScreen<Choice>
      title="What is the name of this service?"
      searchPlaceholder="Enter service name..."
      items={items}
      // Waits for the search results before offering the typed name, because it may be the name of
      // a known service.
      lastItem={
        query?.trim() && !fetching
          ? { key: 'custom', label: query, item: { customServiceName: query } }
          : null
      }
      loading={fetching}
      onChangeQuery={setQuery}
      onSelect={select}
      noResultsNode={<Empty isSearching={Boolean(query)} />}
    />
  );
}
