import { useEffect, useRef, useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box, Pressable, useMediaQueries } from '~/component-library';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import type { InterstitialKey } from '~/models/onboarding/getAnimationType';
import { useTimeout } from '~/utilities/react/useTimeout';
import { CancelFeedback } from './CancelFeedback';
import type { Playing } from './InterstitialContext';
import { FeatureHighlight, FLAExplainer } from './slideShows';
import { WelcomeAnimated } from './WelcomeAnimated';
import type { InterstitialProps } from './Wrapper';

const TRANSITION_MS = 300;

const Interstitials: Record<InterstitialKey, ComponentType<InterstitialProps>> = {
  'FLA-explainer': FLAExplainer,
  'welcome-logo': WelcomeAnimated,
  'feature-highlight': FeatureHighlight,
  feedback: CancelFeedback,
};

const useOnboardingSkippableAnimations = () => ({
  enabled:
    useDeviceCohortSlug('onboarding-skippable-animations') === 'onboarding-skippable-animations_on',
});

export function InterstitialHost(props: Playing & { onGone: () => void }) {
  const { rive, isStill, transition, proceed, onGone } = props;
  const Interstitial = Interstitials[rive];
  const { screenWidth } = useMediaQueries();
  const isSkippable = useOnboardingSkippableAnimations().enabled && !isStill;
  const inMs = isStill ? 0 : (props.transitionSpeed?.in ?? TRANSITION_MS);
  const outMs = isStill ? 0 : TRANSITION_MS;

  const hasMovedOn = useRef(false);
  const moveOn = () => {
    if (hasMovedOn.current) return;
    hasMovedOn.current = true;
    props.on();
  };
  const [isLeaving, setIsLeaving] = useState(false);
  const end = () => {
    moveOn();
    setIsLeaving(true);
  };
  useTimeout(moveOn, proceed === 'during' ? inMs : null);
  useTimeout(onGone, isLeaving ? outMs : null);

  const presence = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration: isLeaving ? outMs : inMs }));
  }, [presence, isLeaving, inMs, outMs]);
  const slides = transition?.[isLeaving ? 'out' : 'in'] === 'slide';
  const away = isLeaving ? -screenWidth : screenWidth;
  const style = useAnimatedStyle(() => ({
    opacity: slides ? 1 : presence.get(),
    transform: [{ translateX: slides ? (1 - presence.get()) * away : 0 }],
  }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]} accessibilityViewIsModal>
      <Box flex={1} overflow="hidden" backgroundColor="qz-color-surface-default">
        <Box flex={1} top={isStill ? 0 : props.style?.top}>
          <Interstitial isStill={isStill} onContinue={end} />
        </Box>
      </Box>
      {isSkippable && (
        <Pressable
          style={StyleSheet.absoluteFill}
          pressedStyle="none"
          accessibilityRole="button"
          accessibilityLabel="Skip animation"
          onPress={end}
        />
      )}
    </Animated.View>
  );
}
