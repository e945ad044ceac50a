/*
 * Brings together the query, the loading order of the card code and the rendered cards. The fetch
 * hook supplies the viewer and the card lists. From these, the chart in front and the first card
 * are picked to load first, and `mayLoadAll` then releases the rest in both the carousel and the
 * column.
 */
import { useCallback } from 'react';
import { useRefreshNotice } from '~/components/refresh/useRefreshNotice';
import { messaging } from '~/platform/messaging/messaging';
import { SwipeyCards } from '../carousel/SwipeyCards';
import { useSwipeyCardDetails } from '../carousel/useSwipeyCardDetails';
import { useDashboardCardComponents } from './useDashboardCardComponents';
import type { CardVisibilities } from './useDashboardCardProps';
import type { CardCode } from './useIsCardCodeThere';
import { useFetchDashboardCards } from './useFetchDashboardCards';
import { useHaveCardsLoaded } from './useHaveCardsLoaded';

/**
 * Loads the charts and cards of the dashboard. `below` lists the components under the cards. Their
 * code loads together with the code of the cards.
 */
export function useDashboardCards(props: CardVisibilities, below: readonly CardCode[]) {
  const { viewer, error, refetch, cardsWithFragments, dashboardCards, charts } =
    useFetchDashboardCards();
  useRefreshNotice(error, 'your dashboard');
  const hasLoaded = viewer !== undefined;
  const { cards, activeCardIndex } = useSwipeyCardDetails(charts.cards, viewer);
  // Skips cards that rendered empty before, as loading their code first would show nothing.
  // Undefined still counts as possibly visible: with the values false, undefined and true, the
  // second card is chosen.
  const firstCard = dashboardCards.find(({ hasRendered }) => hasRendered !== false);
  // While no active card is known, the chart at index 0 is taken. Without any charts, the argument
  // is simply undefined.
  const mayLoadAll = useHaveCardsLoaded(
    hasLoaded,
    cards[activeCardIndex ?? 0]?.getComponent,
    firstCard?.renderItem,
    [...dashboardCards.map(({ renderItem }) => renderItem), ...below],
  );

  // Content cards are refreshed through messaging, separately from the query, so both calls are
  // needed.
  const refetchCards = useCallback(() => {
    refetch();
    messaging.requestContentCardsRefresh();
  }, [refetch]);

  const column = useDashboardCardComponents({
    dashboardCards,
    viewer,
    cardsWithFragments,
    props,
    firstCard,
    mayLoadAll,
  });

  return {
    swipeyCards: (
      <SwipeyCards
        viewer={viewer}
        cardsWithFragments={cardsWithFragments}
        cards={cards}
        activeCardIndex={charts.isSettled || hasLoaded ? activeCardIndex : undefined}
        mayLoadAll={mayLoadAll}
      />
    ),
    dashboardCards: column,
    cardsViewer: viewer,
    hasLoaded,
    mayLoadAll,
    refetchCards,
  };
}
