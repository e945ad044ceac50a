/*
 * Puts a card of the reorder grid in a frame that wiggles at rest and gets a thicker border and
 * deeper shadow while it is dragged. The parent owns the order: a screen reader's move action
 * calls moveEarlier or moveLater, and the new position comes back through the props.
 */
import { type ReactNode, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { Box, BoxAnimated } from '~/component-library';
import { useDraggableAccessibilityActions } from '~/components/reorder/useDraggableAccessibilityActions';
import { useWiggleAnimation } from './useWiggleAnimation';

interface Props {
  accessibilityLabel: string;
  isDragging: boolean;
  /**
   * Counts from 0, so the last card has totalItems - 1.
   */
  itemIndex: number;
  totalItems: number;
  moveEarlier: () => void;
  moveLater: () => void;
  children: ReactNode;
}

export function DraggableWatchlistCardWrapper({
  accessibilityLabel,
  isDragging,
  itemIndex,
  totalItems,
  moveEarlier,
  moveLater,
  children,
}: Props) {
  // The dragged card holds still. When it is dropped the flag turns true again, so that card
  // repeats its short wiggle.
  const wiggle = useWiggleAnimation(!isDragging);
  // The accessibility hook and the inner Box must share this ref, so that the hook can reach the
  // mounted view.
  const frame = useRef<HostInstance>(null);
  const actions = useDraggableAccessibilityActions({
    frame,
    index: itemIndex,
    count: totalItems,
    moveEarlier,
    moveLater,
  });
  return (
    <BoxAnimated style={wiggle}>
      <Box
        ref={frame}
        accessibilityLabel={accessibilityLabel}
        {...actions}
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
