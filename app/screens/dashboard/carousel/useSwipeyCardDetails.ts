/*
 * Reduces the offered chart cards to the enabled ones and works out which of them is in front.
 * `getActiveCardIndex` decides this from the card types, the streaks experiment, stored values and
 * the replay state found in the viewer.
 */
import { useMemo } from 'react';
import type { DashboardViewer, SystemSwipeyCard } from '~/components/dashboard/cardTypes';
import {
  SwipeyCardContainer_ViewerFragmentDoc,
  SwipeyCards_ViewerFragmentDoc,
} from '~/components/dashboard/DashboardQuery.generated';
import { StreaksCard_ViewerFragmentDoc } from '~/components/streaks/StreaksCard.generated';
import { useAbTest } from '~/experiments/useAbTest';
import { getFragment } from '~/graphql/getFragment';
import { getActiveCardIndex } from '~/models/dashboard/getActiveCardIndex';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useRedux } from '~/state/store/useRedux';

function getHasReplay(viewer: DashboardViewer | undefined): boolean | undefined {
  const charts = getFragment(SwipeyCards_ViewerFragmentDoc, viewer);
  const card = getFragment(
    StreaksCard_ViewerFragmentDoc,
    getFragment(SwipeyCardContainer_ViewerFragmentDoc, charts),
  );
  // Undefined keeps data that is not there apart from a real no.
  if (!card?.streak || !card.transactionsCheck) return undefined;
  // With three transactions and an unfinished week this is true. With no transactions, or once
  // this week's streak is completed, it is false.
  return card.transactionsCheck.edges.length > 0 && !card.streak.hasCompletedStreakThisWeek;
}

export function useSwipeyCardDetails(
  offered: readonly SystemSwipeyCard[],
  viewer: DashboardViewer | undefined,
) {
  // Memoized because `SwipeyCards` is a memo component and its tracking effect depends on this
  // array.
  const cards = useMemo(() => offered.filter(({ isEnabled }) => isEnabled), [offered]);
  const activeCardIndex = getActiveCardIndex(
    cards.map(({ cardType }) => cardType),
    {
      hasStreaks: useAbTest('streaks'),
      streakCompletedDate: useDismissedValue('streakCompletedDate'),
      currentSwipeyCardIndex: useRedux((state) => state.dashboard.currentSwipeyCardIndex),
      hasReplay: getHasReplay(viewer),
    },
  );
  // The index counts within `cards`, not within `offered`: if the first offered card is disabled,
  // index 0 means the second one.
  return { cards, activeCardIndex };
}
