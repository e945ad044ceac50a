/*
 * Shows upcoming subscription charges as a row of tiles that scrolls sideways and ends in a tile
 * leading to the full list. The charges come from the viewer fragment and are filtered first; if
 * none remain, the whole card disappears, title included.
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
import { UPCOMING_ITEM_SIZE, UpcomingCardItem } from './UpcomingCardItem';

/**
 * Kept at module level since it needs no props. The event is recorded before the jump to the
 * recurring screen, which opens in its upcoming mode.
 */
function seeAll(): void {
  trackEvent('Dashboard_UpcomingCard See All Tapped');
  void jumpToHomeScreen(Route.Home_Recurring, { mode: 'upcoming' });
}

/**
 * As wide as a charge tile, so the snapping steps fit the end of the row too.
 */
const SeeAllUpcomingCard = ({ handleSeeAll }: { handleSeeAll: () => void }) => (
  <CardClickable
    variant="secondary"
    width={UPCOMING_ITEM_SIZE}
    accessibilityLabel="See all upcoming subscriptions"
    onPress={handleSeeAll}
  >
    <Box flexGrow={1} alignItems="center" justifyContent="center" gap={1.5}>
      <Box width={80}>
        <Text.CaptionRegular color="qz-color-text-subtle" align="center">
          See all upcoming
        </Text.CaptionRegular>
      </Box>
      <Icon name="arrowForward" />
    </Box>
  </CardClickable>
);

export function UpcomingCard(props: DashboardCardProps) {
  const viewer = getFragment(UpcomingCard_ViewerFragmentDoc, props.viewer);
  // Must stay above the early return, because hooks have to run in the same order on each render.
  const canSnap = useCanSpecifySnapToInterval();
  // A missing viewer gives an empty list here, and the next line then returns null.
  const items = filterVisibleItems(viewer?.upcomingSubscriptionCharges.visibleItems ?? []);
  if (!viewer || items.length === 0) return null;

  // One snapping step is a tile plus the gap after it, so the 24 has to change along with the
  // row's `gap`. Where an interval can't be given, the row scrolls freely.
  return (
    <>
      <Box ml={2}>
        <CardTitle title="Upcoming" pb={0} />
      </Box>
      <ScrollBox
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={canSnap ? UPCOMING_ITEM_SIZE + 24 : undefined}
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
