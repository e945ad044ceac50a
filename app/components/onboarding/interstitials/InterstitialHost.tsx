/*
 * Lays one intro page over the current screen and controls its entrance, its exit and the moment
 * when the next screen opens. A page that finishes, or a press on the skip button, calls `end`,
 * which opens the next screen and starts the exit. When the exit time is over, the page's cleanup
 * runs and `onGone` tells the parent to remove the host. A single shared value, `presence`, drives
 * both the entrance and the exit.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box, Pressable, Text, useMediaQueries, useReducedMotion } from '~/component-library';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { useOnce } from '~/utilities/react/useOnce';
import { useTimeout } from '~/utilities/react/useTimeout';
import type { Playing } from './InterstitialContext';
import { Interstitials } from './Interstitials';
import { RiveWrapper } from './RiveWrapper';
import type { InterstitialHandle } from './usePlayHandle';

const TRANSITION_MS = 300;

const useOnboardingSkippableAnimations = () => ({
  enabled:
    useDeviceCohortSlug('onboarding-skippable-animations') === 'onboarding-skippable-animations_on',
});

export function InterstitialHost(props: Playing & { onGone: () => void }) {
  const { rive, isStill, transition, proceed, onGone } = props;
  const entry = Interstitials[rive];
  const interstitial = useRef<InterstitialHandle>(null);
  // Entries made of slides do not fill this ref, hence the optional call. Their RiveWrapper starts
  // by itself.
  useEffect(() => interstitial.current?.play(), []);
  // Blocks the back button, because it would change the screen below the interstitial.
  useBlockSystemBack(true);
  const { screenWidth } = useMediaQueries();
  // Without animation, an interstitial has its own buttons. The full-screen "Skip animation" button
  // would cover them.
  const waitsForButton = useReducedMotion() || isStill;
  const isSkippable = useOnboardingSkippableAnimations().enabled && !waitsForButton;
  // `transitionSpeed` changes only the entrance. The exit keeps its fixed time, and a still page
  // has neither.
  const inMs = isStill ? 0 : (props.transitionSpeed?.in ?? TRANSITION_MS);
  const outMs = isStill ? 0 : TRANSITION_MS;

  const once = useOnce();
  // Shared by the timeout below and by `end`, so that a page which has opened the next screen
  // early does not open it again when it finishes.
  const moveOn = () => once(props.on);
  const [isLeaving, setIsLeaving] = useState(false);
  const cleanUp = useRef<() => void>(undefined);
  // Keeps the first cleanup it is given: after a skip, which passes none, the page can still
  // supply one until the exit is over. The skip button calls `end()` without arguments, because
  // the press event would otherwise be stored as the cleanup.
  const end = (atRemoval?: () => void) => {
    cleanUp.current ??= atRemoval;
    moveOn();
    setIsLeaving(true);
  };
  // With `during`, the next screen opens below as soon as the page covers it. Otherwise it waits
  // for `end`.
  useTimeout(moveOn, proceed === 'during' ? inMs : null);
  useTimeout(
    () => {
      cleanUp.current?.();
      onGone();
    },
    isLeaving ? outMs : null,
  );

  // A still page starts at 1, so that it is fully visible from its first frame.
  const presence = useSharedValue(isStill ? 1 : 0);
  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, { duration: isLeaving ? outMs : inMs }));
  }, [presence, isLeaving, inMs, outMs]);
  const slides = transition?.[isLeaving ? 'out' : 'in'] === 'slide';
  // Pages enter from the right and leave to the left. On a screen 400 wide, a `presence` of 0.25
  // puts the page at 300 on its way in and at -300 on its way out.
  const away = isLeaving ? -screenWidth : screenWidth;
  const style = useAnimatedStyle(() => ({
    opacity: slides ? 1 : presence.get(),
    transform: [{ translateX: slides ? (1 - presence.get()) * away : 0 }],
  }));

  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]} accessibilityViewIsModal>
      <Box flex={1} overflow="hidden" backgroundColor="qz-color-surface-default">
        <Box flex={1} top={isStill ? 0 : props.style?.top}>
          {'component' in entry ? (
            <entry.component ref={interstitial} isStill={isStill} onContinue={end} />
          ) : (
            <RiveWrapper
              source={entry.rive}
              duration={entry.duration}
              continueOnComplete
              isStill={isStill}
              staticComponent={<entry.reducedMotionComponent onContinue={end} />}
              onContinue={end}
            />
          )}
        </Box>
      </Box>
      {isSkippable && (
        <Pressable
          style={StyleSheet.absoluteFill}
          pressedStyle="none"
          accessibilityRole="button"
          accessibilityLabel="Skip animation"
          pb={6}
          justifyContent="flex-end"
          onPress={() => end()}
        >
          {'duration' in entry && (
            <Text.CaptionRegular align="center" color="qz-color-text-subtle">
              Tap to skip
            </Text.CaptionRegular>
          )}
        </Pressable>
      )}
    </Animated.View>
  );
}
