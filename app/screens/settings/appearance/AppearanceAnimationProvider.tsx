import { createContext, use, useEffect, useEffectEvent, type ReactNode } from 'react';
import {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { getTheme, useReducedMotion, useTheme } from '~/component-library';

const SURFACES = (['light', 'dark'] as const).map((colorScheme) =>
  getTheme({ colorScheme }).color('qz-color-surface-default'),
);

function useFade() {
  const { colorScheme, motion } = useTheme();
  const isStill = useReducedMotion();
  const progress = useSharedValue(colorScheme === 'dark' ? 1 : 0);
  const animatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], SURFACES),
  }));
  const setProgress = (target: number): void =>
    progress.set(
      withTiming(target, {
        duration: isStill ? 0 : motion.duration('qz-motion-duration-subtle'),
        easing: motion.easing('qz-motion-easing-rise-subtle'),
      }),
    );
  // Fades whenever the app changes between light and dark mode, for example because the device
  // does.
  const follow = useEffectEvent(setProgress);
  useEffect(() => follow(colorScheme === 'dark' ? 1 : 0), [colorScheme]);
  return { animatedStyle, setProgress };
}

const FadeContext = createContext<ReturnType<typeof useFade> | null>(null);

/**
 * Makes the header and the screen fade together when the user switches between light and dark mode.
 */
export const AppearanceAnimationProvider = ({ children }: { children: ReactNode }) => (
  <FadeContext value={useFade()}>{children}</FadeContext>
);

export function useAppearanceAnimation() {
  const fade = use(FadeContext);
  if (!fade)
    throw new Error('useAppearanceAnimation must be used within AppearanceAnimationProvider');
  return fade;
}
