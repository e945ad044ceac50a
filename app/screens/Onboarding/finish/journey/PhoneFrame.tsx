/*
 * Draws the framed dashboard mockup and animates it in two stages. The caller owns the intro
 * progress, which turns and enlarges the frame, while the zoom progress comes from a hook driven
 * by isZoomed and offset. Both are multiplied into one scale, and the same hook also supplies the
 * style that moves the mockup within the clipped frame.
 */
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Box, useMediaQueries } from '~/component-library';
import { DashboardMockup, PHONE_FRAME_INNER_WIDTH } from './DashboardMockup';
import { useDashboardBreakdownZoomScrollAnimation } from './journeyAnimations';

const PHONE_FRAME_BORDER_WIDTH = 8;
/**
 * The border lies inside the box's width, so it is added on both sides to leave the mockup its
 * full inner width.
 */
const PHONE_FRAME_OUTER_WIDTH_DP = PHONE_FRAME_INNER_WIDTH + 2 * PHONE_FRAME_BORDER_WIDTH;
const PHONE_FRAME_INNER_HEIGHT = 371;
const INTRO_SCALE_FROM = 93 / 179;
const INTRO_ROTATE_FROM_DEG = -14;
const ZOOM_PREVIEW_SCREEN_WIDTH_RATIO = 0.9;

interface Props {
  introProgress: SharedValue<number>;
  isZoomed: boolean;
  offset: number;
}

/** It swings in, then grows from its top edge while the dashboard scrolls inside it. */
export function PhoneFrame({ introProgress, isZoomed, offset }: Props) {
  // The target width when zoomed: a screen 400 wide gives 360, and anything wider than 480 stays
  // at 432.
  const width = Math.min(useMediaQueries().screenWidth, 480) * ZOOM_PREVIEW_SCREEN_WIDTH_RATIO;
  const { zoomProgress, mockupStackAnimatedStyle } = useDashboardBreakdownZoomScrollAnimation(
    isZoomed,
    offset,
  );

  const frame = useAnimatedStyle(() => {
    const intro = interpolate(introProgress.get(), [0, 1], [INTRO_SCALE_FROM, 1]);
    // Expressed as a ratio to the unscaled frame, so that a progress of 1 ends exactly at the
    // target width.
    const zoom = interpolate(zoomProgress.get(), [0, 1], [1, width / PHONE_FRAME_OUTER_WIDTH_DP]);
    // Scaling works from the centre, so growth alone would also push the top edge up. Half the
    // outer height, 371 / 2 + 8 = 193.5, times the growth moves the frame down to make up for it:
    // 96.75 at a zoom of 1.5. The shift stands first in the list so that the scale doesn't
    // multiply it.
    return {
      transform: [
        { translateY: (zoom - 1) * (PHONE_FRAME_INNER_HEIGHT / 2 + PHONE_FRAME_BORDER_WIDTH) },
        { scale: intro * zoom },
        { rotate: `${(1 - introProgress.get()) * INTRO_ROTATE_FROM_DEG}deg` },
      ],
    };
  });

  return (
    <Animated.View style={frame}>
      <Box
        width={PHONE_FRAME_OUTER_WIDTH_DP}
        height={PHONE_FRAME_INNER_HEIGHT + 2 * PHONE_FRAME_BORDER_WIDTH}
        overflow="hidden"
        borderWidth={PHONE_FRAME_BORDER_WIDTH}
        borderColor="qz-color-border-bold"
        borderRadius="qz-dimension-border-radius-large"
      >
        <Animated.View style={mockupStackAnimatedStyle}>
          <DashboardMockup />
        </Animated.View>
      </Box>
    </Animated.View>
  );
}
