import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

/** A box filled with a gradient: the first colour is at its top. */
export const BoxGradient = (props: LinearGradientProps & LayoutProps) => (
  <LinearGradient {...resolveLayout(useTheme(), 'box', props)} />
);
