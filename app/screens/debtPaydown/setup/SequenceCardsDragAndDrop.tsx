/*
 * Shows the plan's cards as a list that the user can reorder by dragging or through accessibility
 * actions. The order lives in the `userAccountList` atom: the grid renders from it, and both ways
 * of reordering write a new array back to it. A drag reports its start and end through
 * `setIsDragging`, so the parent knows when one is in progress. The scroll view comes from the
 * surrounding container's context, so the list must be rendered inside that container to get one.
 */
import { useAtom } from 'jotai';
import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import Sortable from 'react-native-sortables';
import { trackEvent } from '~/analytics/trackEvent';
import { BannerInline, Box, hapticFeedback } from '~/component-library';
import { useDraggableAccessibilityActions } from '~/components/reorder/useDraggableAccessibilityActions';
import type { DebtPaydownOnboardingAccount } from '~/models/debtPaydown/planAccounts';
import { DebtPaydownAccountCard } from '../shared/DebtPaydownAccountCard';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { useSurroundingScroller } from './NestableScrollContainerWithFooter';

interface ItemProps {
  card: DebtPaydownOnboardingAccount;
  position: number;
  count: number;
  onMove: (by: 1 | -1) => void;
}

function MovableCard({ card, position, count, onMove }: ItemProps) {
  // The same ref goes to the accessibility hook and to the `Box`, so both refer to one native
  // view.
  const frame = useRef<HostInstance>(null);
  const actions = useDraggableAccessibilityActions({
    frame,
    index: position,
    count,
    moveEarlier: () => onMove(-1),
    moveLater: () => onMove(1),
  });
  return (
    <Box
      ref={frame}
      accessibilityLabel={card.account.name}
      // Without this background, the cards behind the dragged card would be visible through it.
      backgroundColor="qz-color-surface-default"
      borderRadius="qz-dimension-border-radius-large"
      {...actions}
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
  const scroller = useSurroundingScroller();

  // Swaps a card with its direct neighbor. With cards A, B, C, `move(2, -1)` gives A, C, B.
  const move = (from: number, by: 1 | -1) => {
    // At either end the neighbor doesn't exist: `move(0, -1)` reads `cards[-1]`, which is
    // undefined, so the list stays as it is.
    const [card, other] = [cards[from], cards[from + by]];
    if (!card || !other) return;
    // Copies first, because the array belongs to the atom and must not be changed in place.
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
          // `data` is already in the dropped order, so index 0 is the new top card and the only
          // one that gets `isPriority`.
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
