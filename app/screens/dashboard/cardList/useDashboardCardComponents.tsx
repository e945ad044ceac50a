/*
 * Turns the column's cards into elements, in the order that `layOutColumn` returns them. Items
 * with a `placement` become content cards, and the others become dashboard cards that receive
 * their code, loader flag and visibility props.
 */
import { ContentCardWrapper } from '~/components/contentCards/ContentCardWrapper';
import type { DashboardViewer } from '~/components/dashboard/cardTypes';
import type { MergedDashboardCard } from '~/components/dashboard/useDashboardCardsAPI';
import type { CardType } from '~/components/dashboard/getDashboardQueryVariables';
import { layOutColumn } from '~/models/dashboard/layOutColumn';
import { DashboardCardWrapper } from './DashboardCardWrapper';
import type { CardVisibilities } from './useDashboardCardProps';

interface Column {
  dashboardCards: readonly MergedDashboardCard[];
  viewer: DashboardViewer | undefined;
  cardsWithFragments: readonly CardType[];
  props: CardVisibilities;
  /** The first visible card, whose code loads before that of the other cards. */
  firstCard: MergedDashboardCard | undefined;
  mayLoadAll: boolean;
}

export function useDashboardCardComponents({
  dashboardCards,
  viewer,
  cardsWithFragments,
  props,
  firstCard,
  mayLoadAll,
}: Column) {
  return layOutColumn(dashboardCards, mayLoadAll).map((item) => {
    if ('placement' in item) {
      return <ContentCardWrapper key={item.placement} placement={item.placement} mh={2} mb={3} />;
    }
    const { cardType, renderItem, renderLoader, hasRendered } = item.card;
    // A card outside `cardsWithFragments` gets no viewer, which the wrapper treats as data that
    // has not arrived. The comparison with `firstCard` is by identity, so a copied card object
    // would not match, and its code would wait for `mayLoadAll`.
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
}
