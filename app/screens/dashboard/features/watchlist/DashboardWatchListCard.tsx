/*
 * Shows the user's watchlist on the dashboard, or an invitation to start one if it is empty. The
 * exported component checks the entitlement and the data first, and only then mounts the inner
 * one, whose hooks need a viewer that is not null. The cohort's slug comes from the viewer and
 * goes along with each navigation to the watchlist editor.
 */
import { useCallback } from 'react';
import { Box, CardTitle } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { useAllWatchListItems } from '~/components/watchlist/useAllWatchListItems';
import { useWatchListEntitlements } from '~/components/watchlist/useWatchListEntitlements';
import type { WatchListCardModel } from '~/components/watchlist/WatchListCardModel';
import { WatchListItemCarousel } from '~/components/watchlist/WatchListItemCarousel';
import { useAbTest } from '~/experiments/useAbTest';
import { getFragment } from '~/graphql/getFragment';
import { Route } from '~/navigation/helpers/Route';
import { navigateToManageWatchlist } from '~/navigation/helpers/watchlist/navigateToManageWatchlist';
import {
  type DashboardWatchListCard_ViewerFragment,
  DashboardWatchListCard_ViewerFragmentDoc,
} from './DashboardWatchListCard.generated';
import { NoWatchListItemCard } from './NoWatchListItemCard';

const WatchlistItemCarouselWithTitle = ({
  watchListItems,
  watchlistReorderCohortSlug,
}: {
  watchListItems: WatchListCardModel[];
  watchlistReorderCohortSlug: string;
}) => (
  <Box mb={5}>
    <Box mh={2}>
      <CardTitle
        title="My Watchlist"
        pb={0}
        rightContent="link"
        label="Edit"
        onPress={() => void navigateToManageWatchlist({ watchlistReorderCohortSlug })}
      />
    </Box>
    <WatchListItemCarousel watchListItems={watchListItems} />
  </Box>
);

function ResolvedDashboardWatchListCard({
  viewer,
}: {
  viewer: DashboardWatchListCard_ViewerFragment;
}) {
  const { slug } = viewer.watchlistReorderCohort;
  // Both experiments hide only the invitation. A watchlist with items is shown regardless. They
  // are read up here, and not in the last line, because hooks must run in the same order on each
  // render.
  const hidesInvitation = useAbTest('hideWatchListDashboardCard');
  const hidesExperiments = useAbTest('hideExperimentDashboardCardsForQ5');
  // Keeps the same identity until the slug changes, so the hook below does not receive a new
  // function on each render.
  const navigateToAddToWatchList = useCallback(
    () =>
      void navigateToManageWatchlist({
        initialRoute: Route.Watchlist_AddToWatchlistL2,
        watchlistReorderCohortSlug: slug,
      }),
    [slug],
  );
  const cards = useAllWatchListItems({
    viewer,
    includeAddToWatchListItem: true,
    allowNavigationToDetailScreens: true,
    allowEditingWatchListItem: true,
    navigateToAddToWatchList,
  });

  // The list can contain the “add” card that was requested above, so its length does not tell
  // whether the user has a watchlist. A list with nothing but that card counts as empty and leads
  // to the invitation.
  if (cards.some(({ cardType }) => cardType !== 'addToWatchlist')) {
    return (
      <WatchlistItemCarouselWithTitle watchListItems={cards} watchlistReorderCohortSlug={slug} />
    );
  }
  return hidesInvitation || hidesExperiments ? null : <NoWatchListItemCard />;
}

/**
 * Renders nothing if the user may not view watchlists on the dashboard or if the fragment has no
 * data.
 */
export function DashboardWatchListCard(props: DashboardCardProps) {
  const viewer = getFragment(DashboardWatchListCard_ViewerFragmentDoc, props.viewer);
  const { canViewWatchListsDashboard } = useWatchListEntitlements();
  return canViewWatchListsDashboard && viewer ? (
    <ResolvedDashboardWatchListCard viewer={viewer} />
  ) : null;
}
