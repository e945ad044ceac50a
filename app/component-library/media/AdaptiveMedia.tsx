import { isValidElement, type ReactNode } from 'react';
import { Box, type BoxProps } from '../primitives/Box';
import type { ColorScheme } from '../theme/Theme';
import { useTheme } from '../theme/useTheme';
import { useReducedMotion } from './useReducedMotion';

/** A picture for both color schemes, or one for each. */
export type AdaptiveAsset = ReactNode | Partial<Record<ColorScheme, ReactNode>>;

export interface AdaptiveMediaProps extends Omit<BoxProps, 'children'> {
  animated?: AdaptiveAsset;
  static?: AdaptiveAsset;
  forceStatic?: boolean;
}

const isPerScheme = (asset: AdaptiveAsset): asset is Partial<Record<ColorScheme, ReactNode>> =>
  typeof asset === 'object' &&
  asset !== null &&
  !isValidElement(asset) &&
  ('light' in asset || 'dark' in asset);

/**
 * Shows an illustration in the variant for the user's color scheme. If the device is set to reduced
 * motion, shows `static` instead of `animated`.
 */
export function AdaptiveMedia({
  animated,
  static: still,
  forceStatic = false,
  flex = 1,
  ...box
}: AdaptiveMediaProps) {
  const { colorScheme } = useTheme();
  const isReducedMotion = useReducedMotion();
  const asset = isReducedMotion || forceStatic || animated == null ? still : animated;
  const node = isPerScheme(asset) ? asset[colorScheme] : (asset as ReactNode);
  if (node == null || node === false) return null;
  return (
    <Box flex={flex} accessibilityRole="image" {...box}>
      {node}
    </Box>
  );
}
