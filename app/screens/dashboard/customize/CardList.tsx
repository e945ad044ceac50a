/*
 * Shows a titled list of cards that the user can reorder and switch on or off. The list holds no
 * order of its own: changes go to `onChange` as a whole new array, and the parent has to pass the
 * result back as `cards`. The only local state is the key of the dragged card, which highlights
 * its row.
 */
import { type ComponentProps, useState } from 'react';
import Sortable from 'react-native-sortables';
import { Box, CardTitle } from '~/component-library';
import { type CardItem, getCardActions } from './getCardActions';
import { UnlockedCard } from './UnlockedCard';

interface Props<Card> {
  title: string;
  cards: readonly Card[];
  requireOneCard?: boolean;
  scrollableRef: ComponentProps<typeof Sortable.Grid>['scrollableRef'];
  onChange: (cards: Card[]) => void;
}

export function CardList<Card extends CardItem>({
  title,
  cards,
  requireOneCard = false,
  scrollableRef,
  onChange,
}: Props<Card>) {
  const [dragged, setDragged] = useState<string | null>(null);
  const items = getCardActions({
    cards,
    requireOneCard,
    // Applies the updater function from `getCardActions` to the cards of this render, because
    // `onChange` expects a finished list.
    setCardsState: (change) => onChange(change(cards)),
  });
  return (
    <Box mb={3}>
      <CardTitle title={title} />
      <Sortable.Grid
        data={items}
        keyExtractor={({ cardType }) => cardType}
        columns={1}
        rowGap={12}
        customHandle
        overDrag="vertical"
        dragActivationDelay={0}
        activeItemScale={1.02}
        inactiveItemOpacity={1}
        scrollableRef={scrollableRef}
        onDragStart={({ key }) => setDragged(key)}
        onDragEnd={({ data, fromIndex, toIndex }) => {
          setDragged(null);
          // A card dropped where it started, for example from index 2 to index 2, causes no save.
          if (fromIndex !== toIndex) onChange(data);
        }}
        renderItem={({ item, index }) => (
          <UnlockedCard
            item={item}
            position={index}
            count={items.length}
            isDragging={item.cardType === dragged}
          />
        )}
      />
    </Box>
  );
}
