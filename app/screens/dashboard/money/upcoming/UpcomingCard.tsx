/*
 * Shows upcoming subscription charges as a horizontally scrolling row on the dashboard, ending in
 * a tile that leads to the full list. The charges are read from the viewer fragment and filtered,
 * and each one left becomes a card. The cards, the closing tile and the snapping distance take
 * their width from one hook, so they grow together with large text.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  CardClickable,
  CardTitle,
  Icon,
  Row,
  ScrollBox,
  Text,
  useCanSpecifySnapToInterval,
} from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { getFragment } from '~/graphql/getFragment';
import { filterVisibleItems } from '~/models/dashboard/upcomingCharges';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { UpcomingCard_ViewerFragmentDoc } from './UpcomingCard.generated';
import { UpcomingCardItem, useUpcomingItemSize } from './UpcomingCardItem';

/** In px. Makes the text narrow enough to wrap after "See all". */
const TEXT_MARGINS = 43;

function seeAll(): void {
  trackEvent('Dashboard_UpcomingCard See All Tapped');
  void jumpToHomeScreen(Route.Home_Recurring, { mode: 'upcoming' });
}

function SeeAllUpcomingCard({ handleSeeAll }: { handleSeeAll: () => void }) {
  const width = useUpcomingItemSize();
  return (
    <CardClickable
      variant="secondary"
      width={width}
      accessibilityLabel="See all upcoming subscriptions"
      onPress={handleSeeAll}
    >
      <Box flexGrow={1} alignItems="center" justifyContent="center" gap={1.5}>
        <Box width={width - TEXT_MARGINS}>
          <Text.CaptionRegular color="qz-color-text-subtle" align="center">
            See all upcoming
          </Text.CaptionRegular>
        </Box>
        <Icon name="arrowForward" />
      </Box>
    </CardClickable>
  );
}

export function UpcomingCard(props: DashboardCardProps) {
  const viewer = getFragment(UpcomingCard_ViewerFragmentDoc, props.viewer);
  const canSnap = useCanSpecifySnapToInterval();
  // Scrolling snaps by this width plus 24, which makes 147 for the normal width of 123. A single
  // interval fits the row only while the cards and the closing tile are equally wide.
  const itemSize = useUpcomingItemSize();
  const items = filterVisibleItems(viewer?.upcomingSubscriptionCharges.visibleItems ?? []);
  // Stays below the hooks, because React needs the same hooks in each render. Without a visible
  // charge the title and the "See all" tile disappear too.
  if (!viewer || items.length === 0) return null;

  return (
    <>
      <Box ml={2}>
        <CardTitle title="Upcoming" pb={0} />
      </Box>
      <ScrollBox
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={canSnap ? itemSize + 24 : undefined}
      >
        <Row ph={2} pt={2} pb={3} gap={3}>
          {items.map((item) => (
            <UpcomingCardItem key={item.id} viewer={viewer} item={item} />
          ))}
          <SeeAllUpcomingCard handleSeeAll={seeAll} />
        </Row>
      </ScrollBox>
    </>
  );
}
