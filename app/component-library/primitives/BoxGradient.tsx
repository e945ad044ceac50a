import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

/** A box filled with a gradient. By default, the first color is at the top. */
export const BoxGradient = (props: LinearGradientProps & LayoutProps) => (
  <LinearGradient {...resolveLayout(useTheme(), 'box', props)} />
);
