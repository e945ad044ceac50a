/*
 * Draws one transaction card of the review stack, filling the same space as its siblings so that
 * they lie on one another. Only the card at index 0 takes touches and is offered to screen
 * readers; those below are inert. The gesture hook gives the styles that move the card and its
 * coloured circle, and reports drags through `actions`, which all cards of the stack share. A
 * button press comes back the same way: the card whose id equals `animateTransactionWithId` is
 * told to animate.
 */
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { Box, BoxAnimated, Pressable, useInertRef, useTheme } from '~/component-library';
import { useDragWithoutClick } from '~/components/carousel/useDragWithoutClick';
import { type FaceProps, ReviewTransactionCategory } from './ReviewTransactionCategory';
import { useTransactionCardGestures } from './useTransactionCardGestures';

/**
 * `isConfirming` is left out because the card works it out itself: `actions` is shared, so without
 * the `isTop` check the cards below would show as confirming too.
 */
interface Props extends Omit<FaceProps, 'isConfirming'> {
  index: number;
  cardWidth: number;
  cardHeight: number;
  playAnimation: boolean;
  undo: boolean;
}

const ROUNDED = 'qz-dimension-border-radius-large';

export function FinancialReviewCard({
  index,
  cardWidth,
  cardHeight,
  playAnimation,
  undo,
  ...face
}: Props) {
  const { transaction, actions } = face;
  const isTop = index === 0;
  const { color } = useTheme();
  // Both results belong together: the pan calls `noteDrag` when a drag starts, and `frameRef` sits
  // on the box that holds the pressable.
  const { frameRef, noteDrag } = useDragWithoutClick();
  const { pan, cardPositionStyle, circleStyle } = useTransactionCardGestures({
    cardWidth,
    cardHeight,
    playAnimation,
    undo,
    isEnabled: isTop,
    animateNextTransaction: actions.animateTransactionWithId === transaction.id,
    setSelectedButton: actions.setSelectedButton,
    swipe: actions.swipe,
    onDragStart: noteDrag,
  });

  // `zIndex` falls with the index (1, 0, -1), since later siblings would otherwise be painted over
  // the first card.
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
              onPress={actions.trackCardPressAttempt}
            />
            <ReviewTransactionCategory
              {...face}
              isConfirming={isTop && actions.selectedButton === 'confirmButton'}
            />
          </Box>
        </BoxAnimated>
      </GestureDetector>
    </Box>
  );
}
