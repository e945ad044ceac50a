/*
 * Shows the user's inactive charges in titled cards, with a button that changes how they are
 * sorted. The query hook supplies the data. On each render, the charges are read from it and
 * grouped by the sort key in state, so changing that key is enough to rearrange the cards. One
 * table of sort orders feeds the grouping, the button's label and its options, which keeps the
 * three in step.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Card, CardMedia, CardTitle, Text } from '~/component-library';
import { getListSections } from '~/models/recurring/getListSections';
import { getInactiveListSortOrders, type InactiveSortKey } from '~/models/recurring/sortOrders';
import { PageStructure } from '../page/PageStructure';
import { readSortableSubscription } from '../page/readSubscription';
import { SelectButton } from '../page/SelectButton';
import { getSortLabel, getSortOptions } from '../page/sortOptions';
import { InactiveRow } from './InactiveRow';
import { useInactiveSubscriptions } from './useInactiveSubscriptions';

const ORDERS = getInactiveListSortOrders();
const OPTIONS = getSortOptions(ORDERS);

const NothingInactive = () => (
  <Card
    media={
      <CardMedia
        mediaType="pictoRight"
        pictogram="recurring"
        headline="No inactive charges"
        description="Subscriptions and bills that have ended will show up here."
      />
    }
  />
);

export function InactiveSubscriptions() {
  const { data, refetching, refetch } = useInactiveSubscriptions();
  // The choice lives only in this component's state, so the screen starts with `dateInactive`
  // again after it has been unmounted.
  const [sortKey, setSortKey] = useState<InactiveSortKey>('dateInactive');
  const viewer = data?.viewer;
  // Before the query has delivered a viewer, this is an empty list, so the grouping below needs no
  // special case for loading.
  const rows = viewer?.subscriptions.edges.map(({ node }) => readSortableSubscription(node)) ?? [];
  const sections = getListSections(sortKey, rows, ORDERS);

  const changeSort = (newSort: InactiveSortKey): void => {
    // `sortKey` is the value from the current render, so it still names the previous order here.
    trackEvent('Subscription inactive list sort order changed', { oldSort: sortKey, newSort });
    setSortKey(newSort);
  };

  // `hasOwnContent` is true as soon as one charge is listed, which keeps `PageStructure` from
  // replacing the list with a message about linked banks. In a card, the last row has no border:
  // of three charges, those with index 0 and 1 have one.
  return (
    <PageStructure
      viewer={viewer}
      backgroundColor="qz-color-surface-subtle"
      refetching={refetching}
      refetch={() => refetch()}
      headerMarginSize="large"
      isLoading={!viewer}
      showLoadingScreen={!viewer}
      hasOwnContent={rows.length > 0}
      titleElements={
        <Box ph={2} pt={1} pb={3} gap={2}>
          <Text.HeadingLarge accessibilityRole="header" ml={1}>
            Inactive
          </Text.HeadingLarge>
          <SelectButton
            variant="secondary"
            label={getSortLabel(ORDERS[sortKey])}
            currentValue={sortKey}
            options={OPTIONS}
            onChange={changeSort}
          />
        </Box>
      }
      bodyElements={
        <Box ph={2} pb={8} gap={3}>
          {sections.map(({ key, data: charges, renderHeader }) => (
            <Card key={key} title={<CardTitle title={renderHeader(charges)} />}>
              {charges.map((subscription, index) => (
                <InactiveRow
                  key={subscription.id}
                  subscription={subscription}
                  hasBorder={index < charges.length - 1}
                />
              ))}
            </Card>
          ))}
          {sections.length === 0 && <NothingInactive />}
        </Box>
      }
    />
  );
}
