/*
 * Shows the cards in a two-column grid that can be sorted by dragging or by screen reader actions.
 * The parent holds the order: both ways compute a complete new list and pass it to
 * setWatchlistOrder, and the grid then renders what comes back. The only state kept here is which
 * card is being dragged.
 */
import { type ComponentProps, useState } from 'react';
import Sortable from 'react-native-sortables';
import { trackWatchlistTileMoved } from '~/analytics/watchlistEvents';
import { announceForAccessibility, Box } from '~/component-library';
import { WatchListCard } from '~/components/watchlist/WatchListCard';
import type { WatchListItemCardModel } from '~/components/watchlist/WatchListCardModel';
import { DraggableWatchlistCardWrapper } from './DraggableWatchlistCardWrapper';

interface Props {
  scrollableRef: ComponentProps<typeof Sortable.Grid>['scrollableRef'];
  watchListItems: WatchListItemCardModel[];
  setWatchlistOrder: (cards: WatchListItemCardModel[]) => void;
}

export function SortableWatchListCardGrid({
  scrollableRef,
  watchListItems: cards,
  setWatchlistOrder,
}: Props) {
  // Null while no card is dragged. The card with this id gets the raised look and stops wiggling.
  const [draggedId, setDraggedId] = useState<string | null>(null);

  const move = (card: WatchListItemCardModel, step: 1 | -1): void => {
    // The target position, counted from 0. Market at index 2 with step -1 gets index 1.
    const index = cards.findIndex(({ id }) => id === card.id) + step;
    // Moving the first card earlier gives -1, and moving the last of three later gives 3. Both
    // leave the order alone and announce nothing.
    if (index < 0 || index >= cards.length) return;
    const others = cards.filter(({ id }) => id !== card.id);
    // The card was taken out first, so the target index fits the shorter list. With Cafe and Zoo
    // left and index 1, Market goes between them.
    setWatchlistOrder([...others.slice(0, index), card, ...others.slice(index)]);
    // A screen reader user cannot see the card move. People count from 1, so index 1 of three
    // cards is read as position 2 of 3.
    announceForAccessibility({
      announcement: `${card.watchListItemName} moved ${step < 0 ? 'up' : 'down'} to position ${index + 1} of ${cards.length}.`,
    });
  };

  return (
    <Box mh={2}>
      <Sortable.Grid
        data={cards}
        keyExtractor={({ id }) => id}
        columns={2}
        rowGap={16}
        columnGap={16}
        hapticsEnabled
        overDrag="none"
        scrollableRef={scrollableRef}
        autoScrollDirection="vertical"
        autoScrollActivationOffset={250}
        inactiveItemOpacity={1}
        activeItemScale={1}
        onDragStart={({ key }) => setDraggedId(key)}
        onDragEnd={({ key, data }) => {
          setDraggedId(null);
          setWatchlistOrder(data);
          // This is still the list from before the drop, which is enough here because the card is
          // looked up by id and not by position.
          const moved = cards.find(({ id }) => id === key);
          if (moved)
            trackWatchlistTileMoved({ type: moved.cardType, label: moved.watchListItemName });
        }}
        renderItem={({ item, index }) => (
          <DraggableWatchlistCardWrapper
            accessibilityLabel={item.watchListItemName}
            isDragging={item.id === draggedId}
            itemIndex={index}
            totalItems={cards.length}
            moveEarlier={() => move(item, -1)}
            moveLater={() => move(item, 1)}
          >
            <WatchListCard watchListCard={item} iconName="menu" />
          </DraggableWatchlistCardWrapper>
        )}
      />
    </Box>
  );
}
