/*
 * Combines two independent animations on one drawn phone: an intro that scales and turns it,
 * driven by the caller, and a zoom started by `isZoomed`. The outer view transforms the whole
 * frame, while an inner view scrolls the dashboard behind the clipping border. The first-screen
 * layer lies in the scrolled view and is removed once `tallMockupRevealed` is set.
 */
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Box, useMediaQueries } from '~/component-library';
import { DashboardMockup, FirstScreenMockup } from './DashboardMockup';
import { useDashboardBreakdownZoomScrollAnimation } from './journeyAnimations';
import {
  dashboardBreakdownStyles as styles,
  PHONE_FRAME_BORDER_WIDTH,
  PHONE_FRAME_INNER_HEIGHT,
  PHONE_FRAME_OUTER_WIDTH_DP,
  ZOOM_PREVIEW_SCREEN_WIDTH_RATIO,
  zoomTranslateYForScreen,
} from './journeyGeometry';

/**
 * The phone starts as if it were 93 wide instead of 179, about 52% of its size.
 */
const INTRO_SCALE_FROM = 93 / 179;
const INTRO_ROTATE_FROM_DEG = -14;
const INTRO_ROTATE_TO_DEG = 0;

interface Props {
  introProgress: SharedValue<number>;
  tallMockupRevealed: boolean;
  isZoomed: boolean;
  offset: number;
}

/**
 * A drawing of a phone that shows the dashboard. The phone swings in, and then grows while the
 * dashboard scrolls inside it.
 */
export function PhoneFrame({ introProgress, tallMockupRevealed, isZoomed, offset }: Props) {
  const { screenWidth, screenHeight } = useMediaQueries();
  // The width is capped so that the phone does not become huge on tablets. A 390 wide screen gives
  // 351 / 179 = 1.96, and from 480 upwards the scale stays at 432 / 179 = 2.41.
  const zoomTargetScale =
    (Math.min(screenWidth, 480) * ZOOM_PREVIEW_SCREEN_WIDTH_RATIO) / PHONE_FRAME_OUTER_WIDTH_DP;
  const zoomEndTranslateY = zoomTranslateYForScreen(zoomTargetScale, screenHeight);
  // `offset` is in unscaled px, because the frame around the scrolled view is what grows. At a
  // scale of 1.96, an offset of 150 looks like 294 px.
  const { zoomProgress, mockupStackAnimatedStyle } = useDashboardBreakdownZoomScrollAnimation(
    isZoomed,
    offset,
  );

  // The scales are multiplied, so a zoom that starts before the intro has ended causes no jump.
  // The translation comes first in the list, which keeps it in screen px; after the scale, it
  // would be enlarged too.
  const frame = useAnimatedStyle(() => {
    const intro = interpolate(introProgress.get(), [0, 1], [INTRO_SCALE_FROM, 1]);
    const zoom = interpolate(zoomProgress.get(), [0, 1], [1, zoomTargetScale]);
    const turn = interpolate(
      introProgress.get(),
      [0, 1],
      [INTRO_ROTATE_FROM_DEG, INTRO_ROTATE_TO_DEG],
    );
    return {
      transform: [
        { translateY: zoomProgress.get() * zoomEndTranslateY },
        { scale: intro * zoom },
        { rotate: `${turn}deg` },
      ],
    };
  });

  return (
    <Animated.View style={frame}>
      <Box
        width={PHONE_FRAME_OUTER_WIDTH_DP}
        height={PHONE_FRAME_INNER_HEIGHT + 2 * PHONE_FRAME_BORDER_WIDTH}
        borderWidth={PHONE_FRAME_BORDER_WIDTH}
        borderColor="qz-color-border-bold"
        borderRadius="qz-dimension-border-radius-large"
        style={styles.phoneFrameClip}
      >
        <Animated.View style={[styles.mockupStack, mockupStackAnimatedStyle]}>
          <DashboardMockup />
          {!tallMockupRevealed && (
            <Box style={styles.initialMockupOverlay}>
              <FirstScreenMockup />
            </Box>
          )}
        </Animated.View>
      </Box>
    </Animated.View>
  );
}
