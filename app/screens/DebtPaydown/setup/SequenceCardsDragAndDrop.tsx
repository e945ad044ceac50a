/*
 * Lets the user put the debts of the plan in order by dragging, with the arrow keys or through
 * accessibility actions. The order lives in the shared userAccountList atom: the grid draws from
 * it and each way of moving writes back to it. A drag hands over the whole list in its new order,
 * while a key or an action swaps two neighbours.
 */
import { useAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import Sortable from 'react-native-sortables';
import { trackEvent } from '~/analytics/trackEvent';
import { BannerInline, Box, hapticFeedback } from '~/component-library';
import { useKeyActions } from '~/components/carousel/useKeyActions';
import type { DebtPaydownOnboardingAccount } from '~/models/debtPaydown/planAccounts';
import { DebtPaydownAccountCard } from '../shared/DebtPaydownAccountCard';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { useSurroundingScroller } from './NestableScrollContainerWithFooter';

/**
 * Up the list means a lower index, so increment becomes -1 and decrement becomes 1 when the action
 * is handled.
 */
const ACTIONS = [
  { name: 'increment', label: 'Move up' },
  { name: 'decrement', label: 'Move down' },
];

interface ItemProps {
  card: DebtPaydownOnboardingAccount;
  position: number;
  count: number;
  onMove: (by: 1 | -1) => void;
}

function MovableCard({ card, position, count, onMove }: ItemProps) {
  const view = useRef<HostInstance>(null);
  // A ref, because noting the key press must not cause a drawing of its own. It carries the fact
  // over to the effect that runs once the new position is drawn.
  const wasMovedByKey = useRef(false);
  const byKey = (by: 1 | -1) => () => {
    wasMovedByKey.current = true;
    onMove(by);
  };
  const keys = useKeyActions({ ArrowUp: byKey(-1), ArrowDown: byKey(1) });
  // The browser takes the focus from an element that changes its place.
  useEffect(() => {
    // Only the card that was moved by key takes the focus back. A drag, or being pushed aside by a
    // neighbour, also changes the position but leaves this mark unset.
    if (wasMovedByKey.current) view.current?.focus();
    wasMovedByKey.current = false;
  }, [position]);

  return (
    <Box
      ref={view}
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={card.account.name}
      accessibilityHint="Move up or move down to change the order"
      accessibilityValue={{
        min: 1,
        max: count,
        now: position + 1,
        text: `Position ${position + 1} of ${count}`,
      }}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) =>
        onMove(nativeEvent.actionName === 'increment' ? -1 : 1)
      }
      {...keys}
    >
      <DebtPaydownAccountCard debt={card} indicator="menu" />
    </Box>
  );
}

export function SequenceCardsDragAndDrop({
  setIsDragging,
}: {
  setIsDragging: (isDragging: boolean) => void;
}) {
  const [cards, setCards] = useAtom(debtPaydownPlanOnboarding.userAccountList);
  // The grid needs the container it scrolls in, so that a card can be dragged beyond the visible
  // part of the list.
  const scroller = useSurroundingScroller();

  // Swaps a card with its neighbour: from 2 by -1 exchanges the cards at 2 and 1.
  const move = (from: number, by: 1 | -1) => {
    const [card, other] = [cards[from], cards[from + by]];
    // The first card has no neighbour at -1 and the last has none at the list's length, so a move
    // past either end does nothing.
    if (!card || !other) return;
    // The atom needs a new array: changing the old one in place would not count as a change.
    const moved = [...cards];
    moved[from] = other;
    moved[from + by] = card;
    setCards(moved);
  };
  return (
    <Box ph={2} gap={2}>
      <BannerInline
        variant="informational"
        icon="info"
        body="Drag and drop the cards to rearrange the order of your debt pay down plan."
      />
      <Sortable.Grid
        data={cards}
        keyExtractor={({ account }) => account.id}
        columns={1}
        rowGap={12}
        overDrag="vertical"
        dragActivationDelay={100}
        activeItemScale={1.05}
        inactiveItemOpacity={1}
        scrollableRef={scroller}
        onDragStart={() => {
          setIsDragging(true);
          hapticFeedback.impact();
        }}
        onDragEnd={({ data }) => {
          trackEvent('Debt Paydown Reordered Debts', { numberOfDebts: data.length });
          setIsDragging(false);
          hapticFeedback.impact();
          // The card dropped in first place becomes the priority and the others lose the mark:
          // with C dragged to the front of A, B, C, only C has isPriority true.
          setCards(data.map((card, index) => ({ ...card, isPriority: index === 0 })));
        }}
        renderItem={({ item, index }) => (
          <MovableCard
            card={item}
            position={index}
            count={cards.length}
            onMove={(by) => move(index, by)}
          />
        )}
      />
    </Box>
  );
}
