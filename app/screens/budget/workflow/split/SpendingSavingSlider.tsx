/*
 * Draws the split as a bar with a draggable thumb. The outer component measures its width and
 * turns the savings target into a thumb position; a drag goes the other way, from a position to a
 * split that is passed to the parent. The thumb moves only when the parent hands back a new
 * target. The inner part is mounted once the width is known, since every position depends on it.
 */
import { useState } from 'react';
import { Box, hapticFeedback } from '~/component-library';
import {
  getSplitAtPosition,
  getThumbPositionPixels,
  type Split,
} from '~/models/budget/spendingSavingSplit';
import { DragArea } from '../../drag/DragArea';
import { Annotations } from './Annotations';
import { COLORS } from './COLORS';
import { useSliderHandlers } from './useSliderHandlers';

const THUMB_WIDTH = 12;
/**
 * Extra touch width on each side of the thumb, in px. The draggable area is 12 + 2 * 30 = 72 px
 * wide.
 */
const TOUCH_MARGIN = 30;
const ROUND = 'qz-dimension-border-radius-round';

interface InnerProps {
  width: number;
  initialThumbPosition: number;
  thumbPosition: number;
  onFirstInteraction: () => void;
  onChange: (position: number) => void;
}

function SpendingSavingSliderInner({
  width,
  initialThumbPosition,
  thumbPosition,
  ...handlers
}: InnerProps) {
  // The drag may cover the full width, from 0 to `width`, although the thumb is drawn a little
  // inside. Both ends of the range therefore stay reachable.
  const drag = useSliderHandlers({ min: 0, max: width, value: thumbPosition, ...handlers });
  // Limits where a centre is drawn, not the value. With a width of 327, centres stay between 12
  // and 315, so the thumb's edge keeps 6 px from the end of the bar.
  const keepInside = (position: number): number =>
    Math.min(Math.max(position, THUMB_WIDTH), width - THUMB_WIDTH);
  // The drag area is a sibling of the bar, not its child, because the bar clips its content and
  // the touch margin can reach past its ends. The thin line in the bar marks the opening position.
  return (
    <>
      <Box
        flex={1}
        overflow="hidden"
        borderRadius="qz-dimension-border-radius-medium"
        backgroundColor={COLORS.savings.bar}
      >
        <Box flex={1} backgroundColor={COLORS.spending.bar} style={{ width: thumbPosition }} />
        <Box
          position="absolute"
          top="35%"
          height="30%"
          width={3}
          borderRadius={ROUND}
          backgroundColor={COLORS.sliderThumb}
          style={{ left: keepInside(initialThumbPosition) - 1.5, opacity: 0.6 }}
        />
      </Box>
      <DragArea
        {...drag}
        testID="split-thumb"
        position="absolute"
        top={0}
        bottom={0}
        width={THUMB_WIDTH + 2 * TOUCH_MARGIN}
        alignItems="center"
        justifyContent="center"
        style={{ left: keepInside(thumbPosition) - THUMB_WIDTH / 2 - TOUCH_MARGIN }}
      >
        <Box
          width={THUMB_WIDTH}
          height="70%"
          borderRadius={ROUND}
          shadow="shadow12"
          backgroundColor={COLORS.sliderThumb}
        />
      </DragArea>
    </>
  );
}

interface Props {
  totalAmountToAllocateCents: number;
  /** A rounded amount, so the slider's thumb moves in steps instead of following the finger. */
  savingsTargetCents: number;
  onChange: (split: Split) => void;
}

/**
 * Splits the total between spending and savings. Hidden from screen readers, because their users
 * can edit the two amounts above it instead.
 */
export function SpendingSavingSlider({
  totalAmountToAllocateCents: total,
  savingsTargetCents,
  onChange,
}: Props) {
  // 0 means that the layout has not been measured yet.
  const [width, setWidth] = useState(0);
  // Has no setter, so it keeps the target from the first render. The marker and the hint stay in
  // place while the current target changes.
  const [openingTarget] = useState(savingsTargetCents);
  // Turns true when the first drag starts and stays so until the component is unmounted.
  const [userHasInteracted, setUserHasInteracted] = useState(false);

  // Spending is the left part of the bar, so the target is subtracted first: with a total of
  // 300,000 and a target of 60,000, the position is that of 240,000.
  const positionOf = (target: number): number =>
    getThumbPositionPixels({
      sliderWidth: width,
      totalAmountToAllocateCents: total,
      spendingBudgetCents: total - target,
    });
  const detent = positionOf(openingTarget);

  return (
    <Box>
      <Box
        style={{ aspectRatio: 327 / 80 }}
        accessibilityElementsHidden
        importantForAccessibility="no-hide-descendants"
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
      >
        {width > 0 && (
          <SpendingSavingSliderInner
            width={width}
            initialThumbPosition={detent}
            thumbPosition={positionOf(savingsTargetCents)}
            onFirstInteraction={() => setUserHasInteracted(true)}
            onChange={(position) => {
              // Runs once for each reported position, which the handlers throttle, and not for
              // each movement of the finger.
              hapticFeedback('selection');
              onChange(getSplitAtPosition(total, { position, detent, width }));
            }}
          />
        )}
      </Box>
      <Annotations
        totalAmountToAllocateCents={total}
        userHasInteracted={userHasInteracted}
        thumbInitialPosition={width > 0 ? detent : undefined}
        sliderWidth={width}
      />
    </Box>
  );
}
