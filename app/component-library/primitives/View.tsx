import type { ComponentProps } from 'react';
import { View as NativeView } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { ViewLayoutProps } from '../styling/LayoutProps';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';

export type ViewProps = ComponentProps<typeof NativeView> & ViewLayoutProps;

/** The themed base view: spacing in base units, sizes and borders in px, colours as tokens. */
export const View = (props: ViewProps) => (
  <NativeView {...adaptAccessibility(resolveLayout(useTheme(), 'view', props))} />
);
