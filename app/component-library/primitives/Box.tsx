/*
 * Resolves the layout props against the theme first, then adapts the accessibility props of that
 * result, and spreads what comes out onto React Native's own view.
 */
import type { ComponentProps } from 'react';
import { View as NativeView } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { LayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

export type BoxProps = ComponentProps<typeof NativeView> & LayoutProps;

/** A view that arranges its children in a column. */
export const Box = (props: BoxProps) => (
  <NativeView {...adaptAccessibility(resolveLayout(useTheme(), 'box', props))} />
);
