/*
 * Fills the full height of its parent with the default surface and renders the children on it. It
 * needs AppearanceAnimationProvider above it, because useAppearanceAnimation throws without one.
 */
import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useTheme } from '~/component-library';
import { useAppearanceAnimation } from './AppearanceAnimationProvider';

export function AppearanceSurface({ children }: { children: ReactNode }) {
  const { animatedStyle } = useAppearanceAnimation();
  const backgroundColor = useTheme().color('qz-color-surface-default');
  return (
    <Animated.View style={[animatedStyle, { backgroundColor, height: '100%' }]}>
      {children}
    </Animated.View>
  );
}
