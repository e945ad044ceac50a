/*
 * Builds the parts of the dashboard from one fetch: the swipeable charts on top and the column of
 * cards below. Loading is staged: the active chart and the first card go ahead, and the others may
 * load only once `useIsFirstScreenDrawn` says so. The caller gets finished elements, the loading
 * flags and one function that refreshes everything.
 */
import { useCallback } from 'react';
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import { layOutColumn } from '~/models/dashboard/layOutColumn';
import { messaging } from '~/platform/messaging/messaging';
import { SwipeyCards } from '../carousel/SwipeyCards';
import { useSwipeyCardDetails } from '../carousel/useSwipeyCardDetails';
import { DashboardCardWrapper } from './DashboardCardWrapper';
import type { CardVisibilities } from './useDashboardCardProps';
import { useFetchDashboardCards } from './useFetchDashboardCards';
import { useIsFirstScreenDrawn } from './useIsFirstScreenDrawn';

export function useDashboardCards(props: CardVisibilities) {
  const { viewer, refetch, cardsWithFragments, dashboardCards, charts } = useFetchDashboardCards();
  const hasLoaded = viewer !== undefined;
  const { cards, activeCardIndex } = useSwipeyCardDetails(charts.cards);
  // Only an explicit false rules a card out; one whose `hasRendered` is still undefined can be the
  // first.
  const firstCard = dashboardCards.find(({ hasRendered }) => hasRendered !== false);
  const mayLoadAll = useIsFirstScreenDrawn(
    hasLoaded,
    cards[activeCardIndex]?.getComponent,
    firstCard?.renderItem,
  );

  // Content cards come from the messaging service and not from the query, so they need a request
  // of their own.
  const refetchCards = useCallback(() => {
    refetch();
    messaging.requestContentCardsRefresh();
  }, [refetch]);

  // The column mixes two kinds of item, told apart by `placement`: slots for content cards and the
  // dashboard's own cards. A card gets `viewer` only once its fragment is listed as fetched, so
  // until then it has no data to read.
  const column = layOutColumn(dashboardCards, hasLoaded).map((item) => {
    if ('placement' in item) {
      return <ContentCardWrapper key={item.placement} placement={item.placement} mh={2} mb={3} />;
    }
    const { cardType, renderItem, renderLoader, hasRendered } = item.card;
    return (
      <DashboardCardWrapper
        key={cardType}
        cardType={cardType}
        renderItem={renderItem}
        renderLoader={renderLoader}
        hasRendered={hasRendered}
        showLoader={item.showLoader}
        mayLoad={mayLoadAll || item.card === firstCard}
        viewer={cardsWithFragments.includes(cardType) ? viewer : undefined}
        props={props[cardType]}
      />
    );
  });

  // `hasLoaded` settles the charts too, even if their own flag has not been set yet.
  return {
    swipeyCards: (
      <SwipeyCards
        viewer={viewer}
        cardsWithFragments={cardsWithFragments}
        cards={cards}
        activeCardIndex={activeCardIndex}
        isSettled={charts.isSettled || hasLoaded}
        mayLoadAll={mayLoadAll}
      />
    ),
    dashboardCards: column,
    hasLoaded,
    mayLoadAll,
    refetchCards,
  };
}
