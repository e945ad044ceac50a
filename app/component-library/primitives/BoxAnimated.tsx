/*
 * Takes its props through the same two steps as `Box`, but spreads the result onto Reanimated's
 * view.
 */
import type { ComponentProps } from 'react';
import Animated from 'react-native-reanimated';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

/**
 * `RowAnimated` takes this type too, so a change here reaches both components.
 */
export type BoxAnimatedProps = ComponentProps<typeof Animated.View> & LayoutProps;

/** A `Box` whose style may contain animated values. */
export const BoxAnimated = (props: BoxAnimatedProps) => (
  <Animated.View {...adaptAccessibility(resolveLayout(useTheme(), 'box', props as LayoutProps))} />
);
