import type { ComponentProps } from 'react';
import { View as NativeView } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { ViewLayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

export type ViewProps = ComponentProps<typeof NativeView> & ViewLayoutProps;

/**
 * A view with fewer layout properties than a `Box`. Its spacing is in base units of usually 8 px.
 * Its sizes and borders are in px.
 */
export const View = (props: ViewProps) => (
  <NativeView {...adaptAccessibility(resolveLayout(useTheme(), 'view', props))} />
);
