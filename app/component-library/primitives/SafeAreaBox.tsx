import { useContext } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useBaseToPxUnits } from '../styling/baseUnits';
import type { SpacingProps } from '../styling/LayoutProps';
import { Box, type BoxProps } from './Box';

type Edge = 'top' | 'right' | 'bottom' | 'left';
type EdgeMode = 'off' | 'additive' | 'maximum';

export interface SafeAreaBoxProps extends BoxProps {
  /**
   * The edges at which the box adds the device's inset to its padding. Defaults to all. With
   * "maximum", only the inset or the padding applies, whichever is larger.
   */
  edges?: readonly Edge[] | Partial<Record<Edge, EdgeMode>> | undefined;
}

const EDGES: readonly Edge[] = ['top', 'right', 'bottom', 'left'];

const PADDINGS = {
  top: ['paddingTop', 'pt', 'pv'],
  right: ['paddingRight', 'pr', 'ph'],
  bottom: ['paddingBottom', 'pb', 'pv'],
  left: ['paddingLeft', 'pl', 'ph'],
} as const satisfies Record<
  Edge,
  readonly [keyof ViewStyle, keyof SpacingProps, keyof SpacingProps]
>;

const getMode = (edges: NonNullable<SafeAreaBoxProps['edges']>, edge: Edge): EdgeMode => {
  if (Array.isArray(edges)) return edges.includes(edge) ? 'additive' : 'off';
  return (edges as Partial<Record<Edge, EdgeMode>>)[edge] ?? 'off';
};

/** A box that keeps its content clear of the system bars and the camera cutout. */
export function SafeAreaBox({ edges = EDGES, style, ...props }: SafeAreaBoxProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const toPx = useBaseToPxUnits();

  const padding: Record<string, number> = {};
  for (const edge of EDGES) {
    const inset = insets?.[edge] ?? 0;
    const mode = getMode(edges, edge);
    if (inset === 0 || mode === 'off') continue;
    const [name, side, axis] = PADDINGS[edge];
    const own = toPx(props[side] ?? props[axis] ?? props.p ?? 0);
    padding[name] = mode === 'maximum' ? Math.max(own, inset) : own + inset;
  }
  return <Box {...props} style={StyleSheet.compose(style, padding)} />;
}
