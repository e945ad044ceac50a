/*
 * Fades in a waiting view with the current status of the login and the flying plane.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box, ScreenTitle } from '~/component-library';
import { FlyingPaperPlane } from '../pictures/FlyingPaperPlane';

export function VerifyingCredentials({ statusText }: { statusText: string }) {
  const shown = useSharedValue(0);
  // The shared value is stable, so the fade runs once after mounting and a new statusText doesn't
  // start it again.
  useEffect(() => shown.set(withTiming(1, { duration: 280 })), [shown]);
  // Without flex the animated view would shrink to its content, and the box inside couldn't centre
  // itself on the screen.
  const style = useAnimatedStyle(() => ({ flex: 1, opacity: shown.get() }));
  return (
    <Animated.View style={style}>
      <Box
        flex={1}
        p={3}
        gap={4}
        alignItems="center"
        justifyContent="center"
        accessibilityLiveRegion="polite"
      >
        <ScreenTitle align="center" title="Verifying your login" description={statusText} />
        <FlyingPaperPlane />
      </Box>
    </Animated.View>
  );
}
