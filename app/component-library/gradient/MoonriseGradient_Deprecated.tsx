import type { BoxProps } from '../primitives/Box';
import { BoxGradient } from '../primitives/BoxGradient';
import { diagonal } from './diagonal';

const COLORS = ['#28162d', '#432971'] as const;

/** A dark background that looks the same in light and dark mode. */
export const MoonriseGradient_Deprecated = ({ flex = 1, ...box }: BoxProps) => (
  <BoxGradient colors={COLORS} {...diagonal} flex={flex} {...box} />
);
