/*
 * Draws a gradient border by layering, not with a border style. The outer box is filled with the
 * gradient and padded by the border's width; the inner box paints the surface color over the
 * middle, so the gradient shows only in the padding. Other box props go to the outer box and are
 * spread last, so they can replace its padding.
 */
import { Box, type BoxProps } from '../primitives/Box';
import type { RadiusName } from '../tokens/TokenName';
import { usePxToBaseUnits } from '../styling/baseUnits';
import { useTheme } from '../theme/useTheme';
import { GradientFillAlwaysSunbeam } from './GradientFillAlwaysSunbeam';

export const GradientBorderAlwaysSunbeamMetricsConfig = {
  defaults: { borderRadius: '12', borderWidth: '2', flex: '0' },
} as const;

export interface GradientBorderAlwaysSunbeamProps extends Omit<BoxProps, 'borderRadius'> {
  borderRadius?: RadiusName | undefined;
  /** In px. */
  borderWidth?: number | undefined;
}

// The difference between the outer and the inner radius, in px. It keeps both edges of the border
// parallel in the corners.
const RADIUS_STEP = 2;

export function GradientBorderAlwaysSunbeam({
  borderRadius = 'qz-dimension-border-radius-large',
  borderWidth = 2,
  flex = 0,
  children,
  ...box
}: GradientBorderAlwaysSunbeamProps) {
  const theme = useTheme();
  // Padding is given in base units, while `borderWidth` is in px.
  const toUnits = usePxToBaseUnits();
  // The name is resolved to a number here, because the inner radius is calculated from it: 12
  // outside gives 10 inside.
  const radius = theme.borderRadius(borderRadius);
  return (
    <GradientFillAlwaysSunbeam
      borderRadius={radius}
      flex={flex}
      flexBasis="auto"
      p={toUnits(borderWidth)}
      {...box}
    >
      <Box
        width="100%"
        backgroundColor="qz-color-surface-default"
        borderRadius={radius - RADIUS_STEP}
        overflow="hidden"
      >
        {children}
      </Box>
    </GradientFillAlwaysSunbeam>
  );
}
