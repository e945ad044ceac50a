/*
 * Lets the user rearrange the cards and save the result. The grid reports each new order to local
 * state, which is merged with the latest cards on every render. Save sends the ids of the merged
 * order, and the parent hears of it only after the service has answered with data.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { trackWatchlistReorder } from '~/analytics/watchlistEvents';
import { ScreenFooter, Toast } from '~/component-library';
import type {
  WatchListCardModel,
  WatchListItemCardModel,
} from '~/components/watchlist/WatchListCardModel';
import { reorderWatchListItems } from '~/mutations/watchlist/reorderWatchListItems';
import { useBusy } from '~/utilities/react/useBusy';
import { SortableWatchListCardGrid } from './SortableWatchListCardGrid';

/**
 * Skips cards without a watchListItemId, such as a card that does not stand for a stored item, and
 * keeps the order of the rest.
 */
export const getWatchlistIdsFromCardParams = (cards: readonly WatchListCardModel[]): string[] =>
  cards.flatMap((card) => ('watchListItemId' in card ? [card.watchListItemId] : []));

interface Props {
  cards: WatchListItemCardModel[];
  onSaved: (cards: WatchListItemCardModel[]) => void;
}

/** Edits a copy of the order, so that leaving the screen discards the changes. */
export function ReorderWatchlist({ cards, onSaved }: Props) {
  // Reads cards on the first render only; later changes arrive through the merge below. If known
  // is Market, Cafe and cards becomes Cafe, Market, Zoo, the result is Market, Cafe, Zoo. A card
  // that is gone from cards drops out.
  const [known, setOrder] = useState(cards);
  // Applies the user's order to the latest items. After a failed save, the list loads again and may
  // contain changes from another phone.
  const order = [
    ...known.flatMap(({ id }) => cards.filter((card) => card.id === id)),
    ...cards.filter(({ id }) => !known.some((card) => card.id === id)),
  ];
  const [isSaving, run] = useBusy();
  const scrollableRef = useAnimatedRef<Animated.ScrollView>();

  const save = async (): Promise<void> => {
    try {
      const { data } = await reorderWatchListItems({
        watchListItemIds: getWatchlistIdsFromCardParams(order),
      });
      // Without data the order does not count as saved, so edit mode stays open.
      if (!data) return;
    } catch {
      Toast.show({
        variant: 'warning',
        description: 'We couldn’t save the new order. Please try again.',
      });
      // The user's order remains in state, so pressing Save again sends it once more.
      return;
    }
    trackWatchlistReorder({ count: order.length });
    // Passes the same order that was sent, so the parent can show it before the list has loaded
    // again.
    onSaved(order);
  };

  return (
    <>
      <Animated.ScrollView
        ref={scrollableRef}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <SortableWatchListCardGrid
          scrollableRef={scrollableRef}
          watchListItems={order}
          setWatchlistOrder={setOrder}
        />
      </Animated.ScrollView>
      <ScreenFooter
        hasBorder
        topButton={{ label: 'Save', isLoading: isSaving, onPress: () => void run(save) }}
      />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingVertical: 16 } });
