import { useEffect } from 'react';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Box, useMediaQueries, useReducedMotion, useTheme } from '~/component-library';
import { DashboardMockup, PHONE_FRAME_INNER_WIDTH } from './DashboardMockup';

export const PHONE_INTRO_DELAY_MS = 800;

const PHONE_FRAME_BORDER_WIDTH = 8;
const PHONE_FRAME_OUTER_WIDTH_DP = PHONE_FRAME_INNER_WIDTH + 2 * PHONE_FRAME_BORDER_WIDTH;
const PHONE_FRAME_INNER_HEIGHT = 371;
const INTRO_SCALE_FROM = 93 / 179;
const INTRO_ROTATE_FROM_DEG = -14;
const ZOOM_PREVIEW_SCREEN_WIDTH_RATIO = 0.9;

/** It swings in, then grows from its top edge while the dashboard scrolls inside it. */
export function PhoneFrame({ isZoomed, offset }: { isZoomed: boolean; offset: number }) {
  const { motion } = useTheme();
  const isStill = useReducedMotion();
  const duration = isStill ? 0 : motion.duration('qz-motion-duration-subtle');
  const width = Math.min(useMediaQueries().screenWidth, 480) * ZOOM_PREVIEW_SCREEN_WIDTH_RATIO;

  const introProgress = useSharedValue(isStill ? 1 : 0);
  const zoomProgress = useSharedValue(0);
  const mockupTranslateY = useSharedValue(0);
  useEffect(() => {
    const easing = motion.easing('qz-motion-easing-expand-emphasized');
    introProgress.set(withDelay(PHONE_INTRO_DELAY_MS, withTiming(1, { duration, easing })));
  }, [introProgress, duration, motion]);
  useEffect(() => {
    const easing = motion.easing('qz-motion-easing-expand-subtle');
    zoomProgress.set(withTiming(isZoomed ? 1 : 0, { duration, easing }));
    mockupTranslateY.set(withTiming(-offset, { duration, easing }));
  }, [zoomProgress, mockupTranslateY, isZoomed, offset, duration, motion]);

  const frame = useAnimatedStyle(() => {
    const intro = interpolate(introProgress.get(), [0, 1], [INTRO_SCALE_FROM, 1]);
    const zoom = interpolate(zoomProgress.get(), [0, 1], [1, width / PHONE_FRAME_OUTER_WIDTH_DP]);
    return {
      transform: [
        { translateY: (zoom - 1) * (PHONE_FRAME_INNER_HEIGHT / 2 + PHONE_FRAME_BORDER_WIDTH) },
        { scale: intro * zoom },
        { rotate: `${(1 - introProgress.get()) * INTRO_ROTATE_FROM_DEG}deg` },
      ],
    };
  });
  const mockup = useAnimatedStyle(() => ({ transform: [{ translateY: mockupTranslateY.get() }] }));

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
        <Animated.View style={mockup}>
          <DashboardMockup />
        </Animated.View>
      </Box>
    </Animated.View>
  );
}
