/*
 * Works like `Box`, but asks `resolveLayout` for the 'row' layout.
 */
import { View as NativeView } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import { resolveLayout } from '../styling/resolveLayout';
import { useTheme } from '../theme/useTheme';
import type { BoxProps } from './Box';

/**
 * `wrap` is not handled here, but passed to `resolveLayout` with the other props.
 */
export type RowProps = BoxProps & { wrap?: boolean | undefined };

export const Row = (props: RowProps) => (
  <NativeView {...adaptAccessibility(resolveLayout(useTheme(), 'row', props))} />
);
