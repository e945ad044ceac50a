import Animated from 'react-native-reanimated';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';
import type { BoxAnimatedProps } from './BoxAnimated';

/** A `Row` whose style may contain animated values. */
export const RowAnimated = (props: BoxAnimatedProps) => (
  <Animated.View {...adaptAccessibility(resolveLayout(useTheme(), 'row', props as LayoutProps))} />
);
