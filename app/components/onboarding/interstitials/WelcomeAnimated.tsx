import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Box, LogoMark, Text } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';
import { Arriving } from '../Arriving';
import { Wrapper, type InterstitialProps } from './Wrapper';

const DISC = 128;
const SEQUENCE_MS = 2150;

const move = (delay: number, duration: number, target: number) =>
  withDelay(delay, withTiming(target, { duration, easing: Easing.bezier(0.1, 0, 0.1, 1) }));

const swell = () => withSequence(move(300, 750, 1.2), move(100, 500, 1));

const Greeting = () => (
  <Text.HeadingSmall m={4} weight="medium" align="center" accessibilityRole="header">
    You’ve started your journey to financial zen!
  </Text.HeadingSmall>
);

const WelcomeStatic = ({ onContinue }: InterstitialProps) => (
  <Wrapper onContinue={onContinue}>
    <LogoMark variant="sunbeam" size={64} />
    <Greeting />
  </Wrapper>
);

function Moving({ onContinue }: InterstitialProps) {
  const sunbeamScale = useSharedValue(0);
  const redLogoOpacity = useSharedValue(1);
  useEffect(() => {
    sunbeamScale.set(swell());
    redLogoOpacity.set(move(300, 750, 0));
  }, [sunbeamScale, redLogoOpacity]);
  useTimeout(onContinue, SEQUENCE_MS);
  const plain = useAnimatedStyle(() => ({ opacity: redLogoOpacity.get() }));
  const disc = useAnimatedStyle(() => ({ transform: [{ scale: sunbeamScale.get() }] }));

  return (
    <Wrapper>
      <Box width={DISC} height={DISC} alignItems="center" justifyContent="center">
        <Animated.View style={plain}>
          <LogoMark size={64} />
        </Animated.View>
        <Animated.View style={[{ position: 'absolute' }, disc]}>
          <LogoMark variant="sunbeam" size={DISC} hasContainer />
        </Animated.View>
      </Box>
      <Arriving delay={1150} duration={1000} rise={0}>
        <Greeting />
      </Arriving>
    </Wrapper>
  );
}

export const WelcomeAnimated = (props: InterstitialProps) =>
  props.isStill ? <WelcomeStatic {...props} /> : <Moving {...props} />;
