/*
 * Wraps a watchlist card so that it can be moved without a drag gesture, by arrow keys or by a
 * screen reader's actions. Both end in moveEarlier and moveLater; the order itself is the
 * parent's, which passes the new itemIndex back in.
 */
import type { ReactNode } from 'react';
import { Box, BoxAnimated } from '~/component-library';
import { useKeyActions } from '~/components/carousel/useKeyActions';
import { useWiggleAnimation } from './useWiggleAnimation';

interface Props {
  accessibilityLabel: string;
  isDragging: boolean;
  /**
   * Counts from 0, whereas the announced position counts from 1: index 0 of 5 is read as “Position
   * 1 of 5”.
   */
  itemIndex: number;
  totalItems: number;
  moveEarlier: () => void;
  moveLater: () => void;
  children: ReactNode;
}

/**
 * Swiping up on an adjustable element sends increment, so that name has to mean moving up,
 * although the position number falls, say from 3 to 2.
 */
const ACTIONS = [
  { name: 'increment', label: 'Move up' },
  { name: 'decrement', label: 'Move down' },
];

export function DraggableWatchlistCardWrapper({
  accessibilityLabel,
  isDragging,
  itemIndex,
  totalItems,
  moveEarlier,
  moveLater,
  children,
}: Props) {
  // The wiggle is asked for only while the card is at rest; a dragged card stands out by its
  // border and shadow.
  const wiggle = useWiggleAnimation(!isDragging);
  const keys = useKeyActions({
    ArrowUp: moveEarlier,
    ArrowLeft: moveEarlier,
    ArrowDown: moveLater,
    ArrowRight: moveLater,
  });
  return (
    <BoxAnimated style={wiggle}>
      <Box
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint="Swipe up or down to move"
        accessibilityValue={{
          min: 1,
          max: totalItems,
          now: itemIndex + 1,
          text: `Position ${itemIndex + 1} of ${totalItems}`,
        }}
        accessibilityActions={ACTIONS}
        onAccessibilityAction={({ nativeEvent }) =>
          nativeEvent.actionName === 'increment' ? moveEarlier() : moveLater()
        }
        {...keys}
        b={isDragging ? 2 : 1}
        borderColor={isDragging ? 'qz-color-border-bold' : 'qz-color-border-default'}
        shadow={isDragging ? 'shadow12' : 'shadow03'}
        borderRadius="qz-dimension-border-radius-large"
        backgroundColor="qz-color-fill-default"
      >
        {children}
      </Box>
    </BoxAnimated>
  );
}
