/*
 * Builds the page of recurring charges from one query. The charges are read from the answer,
 * reduced to the active ones and divided into sections by the chosen sort order, and each section
 * becomes a group. `isSubManageV2` selects between two layouts of the same pieces, which differ in
 * where the sort button, tip and overview go. Inactive charges are only counted here, with a link
 * to their own page.
 */
import { useMemo } from 'react';
import { Box, Card, CardMedia, ContentRow, SkeletonScreen } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { getListSections } from '~/models/recurring/getListSections';
import { getRecurringListSortOrders } from '~/models/recurring/sortOrders';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { PageStructure } from '../page/PageStructure';
import { readSortableSubscription } from '../page/readSubscription';
import { SelectButton } from '../page/SelectButton';
import { getSortLabel, getSortOptions } from '../page/sortOptions';
import { SubscriptionRow_ViewerFragmentDoc } from '../page/SubscriptionRow_viewer.generated';
import { MonthlyOverview } from './MonthlyOverview';
import { OnboardingRecurringProTip } from './OnboardingRecurringProTip';
import { QuickActions } from './QuickActions';
import { StartCancellationCard } from './StartCancellationCard';
import { SubscriptionGroup } from './SubscriptionGroup';
import { useListRecurringSubscriptionsV3 } from './useListRecurringSubscriptionsV3';
import { useSortKey } from './useSortKey';

const NoRecurringCharges = () => (
  <Card
    media={
      <CardMedia
        mediaType="pictoRight"
        pictogram="recurring"
        headline="No recurring charges yet"
        description="We’ll list your subscriptions and bills as we find them. You can also add one yourself."
      />
    }
  />
);

interface Props {
  initialSort?: string | undefined;
  isSubManageV2: boolean;
}

/**
 * Built once for the module, so these keep their identity between renders and need not be listed
 * as dependencies of the memo below.
 */
const ORDERS = getRecurringListSortOrders();
const OPTIONS = getSortOptions(ORDERS);

const InactiveLink = ({ count }: { count: number }) => (
  <Card>
    <ContentRow
      label="View inactive"
      value={String(count)}
      indicator="chevronRight"
      onPress={() => void navigateHomeStack(Route.HomeStack_RecurringInactive)}
    />
  </Card>
);

/** Lists all active recurring charges in the order that the user selects. */
export function SubscriptionList({ initialSort, isSubManageV2 }: Props) {
  // The layout flag is also given to the query hook, not only to the rendering.
  const { data, refetching, refetch } = useListRecurringSubscriptionsV3({ isSubManageV2 });
  const [sortKey, setSortKey] = useSortKey(initialSort);
  const isTipClosed = useDismissedValue('onboardingRecurringProTip');
  const viewer = data?.viewer;

  const edges = viewer?.subscriptions.edges;
  // The fallback to an empty array lies inside the memo, so while there is no data `rows` stays
  // the same array and the memos that depend on it are not recalculated.
  const rows = useMemo(
    () => edges?.map(({ node }) => readSortableSubscription(node)) ?? [],
    [edges],
  );
  const active = useMemo(() => rows.filter((row) => row.active), [rows]);
  const sections = useMemo(
    () => getListSections(sortKey, active, ORDERS, undefined, isSubManageV2),
    [sortKey, active, isSubManageV2],
  );

  // Each layout has its own skeleton. This return has to stay below all the hooks, because they
  // must also run while the data loads.
  if (!viewer) {
    return isSubManageV2 ? (
      <SkeletonScreen.RecurringAllSubManagementV2 />
    ) : (
      <SkeletonScreen.RecurringAll />
    );
  }

  // Goes in the page header in the older layout and inside the card, above the groups, in the
  // newer one. The button style follows the background it lands on.
  const sort = (
    <Box p={2}>
      <SelectButton
        label={getSortLabel(ORDERS[sortKey])}
        variant={isSubManageV2 ? 'secondary' : 'secondaryOnDark'}
        currentValue={sortKey}
        options={OPTIONS}
        onChange={setSortKey}
      />
    </Box>
  );
  // The index lets a group know that it comes first, which affects its title in the older layout.
  const groups = sections.map((section, index) => (
    <SubscriptionGroup
      key={section.key}
      viewer={getFragment(SubscriptionRow_ViewerFragmentDoc, viewer)}
      subscriptions={section.data}
      index={index}
      title={section.renderHeader(section.data)}
      sortOrder={sortKey}
      isSubManageV2={isSubManageV2}
    />
  ));
  // Needs at least one active charge, because the tip explains the menu on the rows.
  const tip = !isTipClosed && active.length > 0 && <OnboardingRecurringProTip />;
  const list = isSubManageV2 ? (
    <>
      {tip}
      <Card>
        {sort}
        {groups}
      </Card>
    </>
  ) : (
    <>
      {groups}
      {tip}
    </>
  );

  // `hasOwnContent` counts inactive charges too, so a user with only those still has content
  // although the empty card is shown. The link's count is the difference: 12 rows with 9 active
  // give 3. `refetch` is wrapped so that no arguments from the page structure reach it.
  return (
    <PageStructure
      viewer={viewer}
      refetching={refetching}
      refetch={() => refetch()}
      hasOwnContent={rows.length > 0}
      headerMarginSize={isSubManageV2 ? undefined : 'large'}
      headerElements={isSubManageV2 ? <MonthlyOverview viewer={viewer} active={active} /> : sort}
      bodyElements={
        <Box ph={2} pt={isSubManageV2 ? 3 : 1} pb={4} gap={3}>
          {isSubManageV2 && <QuickActions />}
          {active.length > 0 ? list : <NoRecurringCharges />}
          <InactiveLink count={rows.length - active.length} />
          <StartCancellationCard />
        </Box>
      }
    />
  );
}
