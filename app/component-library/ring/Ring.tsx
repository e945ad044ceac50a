/*
 * Draws a progress ring as two dashed circles on the same path, one for the filled arc and one for
 * the remaining track, with the children centred over them. The size table gives the dimensions
 * and getRingDashes turns the fraction into dash patterns. The same fraction becomes the
 * percentage for screen readers, so callers have to limit it to the range first.
 */
import type { ReactNode } from 'react';
import { Circle, G, Svg } from 'react-native-svg';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';
import { getRingDashes } from './getRingDashes';
import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';

interface Props {
  /** From 0 to 1. */
  progress: number;
  size: ProgressRingSize;
  color: ColorName;
  trackColor: ColorName;
  accessibilityLabel: string | undefined;
  accessibilityHint: string | undefined;
  children?: ReactNode;
}

/** A ring that fills clockwise from the top. The children are shown in its middle. */
export function Ring({
  progress,
  size,
  color,
  trackColor,
  accessibilityLabel,
  accessibilityHint,
  children,
}: Props) {
  const theme = useTheme();
  const { ringSize, strokeWidth } = progressRingSizeConfig[size];
  const { radius, done, left } = getRingDashes(progress, size);
  // An SVG circle's stroke starts at three o'clock, so the group below turns by -90 degrees around
  // this point. For the small ring, that is 20, 20.
  const centre = ringSize / 2;
  const circle = { cx: centre, cy: centre, r: radius, strokeWidth, fill: 'none' };
  // Rounding affects only the announcement: 0.996 is read as 100%, while the arc is still drawn
  // from the exact fraction.
  const percent = Math.round(progress * 100);
  return (
    <Box
      accessible
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: percent, text: `${percent}%` }}
      accessibilityLabel={accessibilityLabel || undefined}
      accessibilityHint={accessibilityHint}
      width={ringSize}
      height={ringSize}
      borderRadius="qz-dimension-border-radius-round"
      alignItems="center"
      justifyContent="center"
    >
      <Box position="absolute" top={0} left={0}>
        <Svg width={ringSize} height={ringSize}>
          <G transform={`rotate(-90 ${centre} ${centre})`}>
            {done && <Circle {...circle} {...done} stroke={theme.color(color)} />}
            {left && <Circle {...circle} {...left} stroke={theme.color(trackColor)} />}
          </G>
        </Svg>
      </Box>
      {children}
    </Box>
  );
}
