/*
 * Plays the welcome logo: a disc grows behind the mark while the mark turns from red to white,
 * then both settle and the greeting fades in. Nothing is rendered until the host calls `play`
 * through the ref, so the animation and its timer start together at that moment. The still form
 * shows the same greeting with a button instead of a timer.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Box, BoxGradient, LogoMark, Text, useReducedMotion, useTheme } from '~/component-library';
import { getDeviceClass } from '~/platform/deviceInfo/getDeviceClass';
import { useTimeout } from '~/utilities/react/useTimeout';
import { usePlayHandle, type InterstitialProps } from './usePlayHandle';
import { ContinueFooter, Wrapper } from './Wrapper';

const DISC = 128;
const MARK = 64;
/**
 * The total times match the end of the greeting's fade: 1150 + 1000 ms for `full` and 100 + 1000
 * ms for `short`. They must change together with the delays in `Moving`.
 */
const SEQUENCE_MS = { full: 2150, short: 1100, immediate: 0 };

const move = (delay: number, duration: number, target: number) =>
  withDelay(delay, withTiming(target, { duration, easing: Easing.bezier(0.1, 0, 0.1, 1) }));

const Greeting = () => (
  <Text.HeadingSmall m={4} weight="medium" align="center" accessibilityRole="header">
    You’ve started your journey to financial zen!
  </Text.HeadingSmall>
);

const WelcomeStatic = ({ onContinue }: { onContinue: () => void }) => (
  <Wrapper footer={<ContinueFooter onContinue={onContinue} />}>
    <LogoMark variant="sunbeam" size={MARK} />
    <Greeting />
  </Wrapper>
);

/**
 * Returns which version of the animation to play: `short` on slow phones, and `immediate` with
 * reduced motion.
 */
function useSequence(): keyof typeof SEQUENCE_MS {
  if (useReducedMotion()) return 'immediate';
  // Any device class other than `high` gets the short version.
  return getDeviceClass() === 'high' ? 'full' : 'short';
}

function Moving({ cleanup }: { cleanup: () => void }) {
  const { color } = useTheme();
  const sequence = useSequence();
  const isFull = sequence === 'full';
  // The short version skips the growth: it starts with the disc and the mark enlarged and the mark
  // already white, and only settles from there.
  const sunbeamScale = useSharedValue(isFull ? 0 : 1.2);
  const logoScale = useSharedValue(isFull ? 1 : 1.2);
  const redLogoOpacity = useSharedValue(isFull ? 1 : 0);
  const whiteLogoOpacity = useSharedValue(isFull ? 0 : 1);
  const textOpacity = useSharedValue(0);
  useEffect(() => {
    for (const scale of [sunbeamScale, logoScale]) {
      const settle = move(100, 500, 1);
      // The delays in a sequence add up. The full version grows from 300 to 1050 ms, rests for 100
      // ms and settles from 1150 to 1650 ms, so the greeting starts to appear just as the settling
      // begins.
      scale.set(isFull ? withSequence(move(300, 750, 1.2), settle) : settle);
    }
    redLogoOpacity.set(move(300, 750, 0));
    // Overlaps the red mark's fade, which runs from 300 to 1050 ms, so that one of the marks is
    // visible throughout the change. In the short version both marks already have their final
    // opacity.
    whiteLogoOpacity.set(move(500, 750, 1));
    textOpacity.set(move(isFull ? 1150 : 100, 1000, 1));
  }, [isFull, sunbeamScale, logoScale, redLogoOpacity, whiteLogoOpacity, textOpacity]);
  // Reports the end to the host, which then starts the exit while the last frame is still visible.
  useTimeout(cleanup, SEQUENCE_MS[sequence]);

  const sunbeam = useAnimatedStyle(() => ({ transform: [{ scale: sunbeamScale.get() }] }));
  const red = useAnimatedStyle(() => ({ opacity: redLogoOpacity.get() }));
  const white = useAnimatedStyle(() => ({
    opacity: whiteLogoOpacity.get(),
    transform: [{ scale: logoScale.get() }],
  }));
  const text = useAnimatedStyle(() => ({ opacity: textOpacity.get() }));

  return (
    <Wrapper>
      <Box width={DISC} height={DISC} alignItems="center" justifyContent="center" aria-hidden>
        <Animated.View style={[StyleSheet.absoluteFill, sunbeam]}>
          <BoxGradient
            flex={1}
            borderRadius="qz-dimension-border-radius-round"
            colors={[
              color('qz-utility-gradient-alwaysSunbeam-start'),
              color('qz-utility-gradient-alwaysSunbeam-end'),
            ]}
          />
        </Animated.View>
        <Animated.View style={red}>
          <LogoMark size={MARK} />
        </Animated.View>
        <Animated.View style={[{ position: 'absolute' }, white]}>
          <LogoMark variant="white" size={MARK} />
        </Animated.View>
      </Box>
      <Animated.View style={text}>
        <Greeting />
      </Animated.View>
    </Wrapper>
  );
}

export function WelcomeAnimated({ ref, isStill, onContinue }: InterstitialProps) {
  // Keeps `Moving` unmounted until the page is played, because its effect and its timeout start at
  // mount.
  if (!usePlayHandle(ref).isShown) return null;
  return isStill ? <WelcomeStatic onContinue={onContinue} /> : <Moving cleanup={onContinue} />;
}
