/*
 * Wraps a card's face in a frame that can be dragged. The gesture hook supplies the pan and the
 * animated styles, and only the card with index 0 accepts touches and is exposed to accessibility
 * services. The face comes from `renderFace`, which receives the props that the frame does not use
 * itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { Box, BoxAnimated, Pressable, useInertRef, useTheme } from '~/component-library';
import { useDragWithoutClick } from '~/components/carousel/useDragWithoutClick';
import type { FaceProps } from './CardFace';
import {
  type SelectedButton,
  type SwipeDirection,
  useTransactionCardGestures,
} from './useTransactionCardGestures';

export interface CardProps extends FaceProps {
  cardWidth: number;
  cardHeight: number;
  /**
   * True while this card slides out, which also turns off dragging.
   */
  animateNextTransaction: boolean;
  playAnimation: boolean;
  setSelectedButton: (button: SelectedButton) => void;
  swipe: (direction: SwipeDirection) => void;
  /**
   * Called for a press on the card outside the face's own buttons.
   */
  trackCardPressAttempt: () => void;
}

interface Props extends CardProps {
  /**
   * Starts the card out of sight, from where it slides to the center.
   */
  undo: boolean;
  renderFace: (face: FaceProps) => ReactNode;
}

const ROUNDED = 'qz-dimension-border-radius-large';

export function DraggableCard({
  cardWidth,
  cardHeight,
  animateNextTransaction,
  playAnimation,
  undo,
  setSelectedButton,
  swipe,
  trackCardPressAttempt,
  renderFace,
  ...face
}: Props) {
  const { index, transaction } = face;
  const isTop = index === 0;
  const { color } = useTheme();
  const { frameRef, noteDrag } = useDragWithoutClick();
  const { pan, cardPositionStyle, circleStyle } = useTransactionCardGestures({
    cardWidth,
    cardHeight,
    playAnimation,
    undo,
    isEnabled: isTop,
    animateNextTransaction,
    setSelectedButton,
    swipe,
    onDragStart: noteDrag,
  });

  // The order of the layers matters: the colored circle is at the bottom, then the pressable that
  // fills the card, then the face. Touches that the face lets through reach the pressable, while
  // the face's buttons stay above it. Cards with the indexes 0, 1 and 2 get the z-indexes 1, 0 and
  // -1.
  return (
    <Box
      ref={useInertRef(!isTop)}
      style={StyleSheet.absoluteFill}
      zIndex={1 - index}
      pointerEvents={isTop ? 'auto' : 'none'}
      importantForAccessibility={isTop ? 'auto' : 'no-hide-descendants'}
    >
      <GestureDetector gesture={pan} touchAction="pan-y">
        <BoxAnimated
          flex={1}
          collapsable={false}
          style={cardPositionStyle}
          shadow={isTop && 'shadow03'}
          borderRadius={ROUNDED}
          backgroundColor="qz-color-fill-default"
        >
          <Box ref={frameRef} flex={1} overflow="hidden" borderRadius={ROUNDED}>
            <BoxAnimated
              position="absolute"
              pointerEvents="none"
              borderRadius="qz-dimension-border-radius-round"
              style={[
                circleStyle,
                { backgroundColor: color.fade(transaction.category.color, 0.8) },
              ]}
            />
            <Pressable
              style={StyleSheet.absoluteFill}
              pressedStyle="none"
              accessibilityRole="button"
              accessibilityLabel="Transaction review card"
              onPress={trackCardPressAttempt}
            />
            {renderFace(face)}
          </Box>
        </BoxAnimated>
      </GestureDetector>
    </Box>
  );
}
