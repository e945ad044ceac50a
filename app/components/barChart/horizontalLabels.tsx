/*
 * Draws the labels beside a chart's vertical axis. Flexbox first spreads them evenly over the
 * height, and the offsets then correct their positions, so that they line up with the grid lines.
 * A chart with nothing but zeros gets a single label at the bottom instead of three.
 */
import { Box, type ColorName, Text } from '~/component-library';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import {
  calcExponentialGridLineOffsets,
  getClosestPowerOfTen,
  roundTensPowersWithUnits,
} from './exponentialScale';

type Alignment = 'left' | 'right' | 'center';

/** A label's text, and how far it is moved down, in px. */
type AxisLabel = readonly [text: string, offset: number];

/**
 * An empty list does not count as all zero, so a chart without values keeps its full axis.
 */
const isAllZero = (values: readonly number[]): boolean =>
  values.length > 0 && values.every((value) => value === 0);

/**
 * The key includes the offset, because two labels can have the same text, such as the maximum and
 * the bottom label if both are $0.
 */
const draw = (color: ColorName, align: Alignment, labels: readonly AxisLabel[]) => (
  <Box flex={1} justifyContent={labels.length > 1 ? 'space-between' : 'flex-end'}>
    {labels.map(([text, offset]) => (
      <Text.CaptionRegular
        key={`${text} ${offset}`}
        color={color}
        align={align}
        style={{ top: offset }}
      >
        {text}
      </Text.CaptionRegular>
    ))}
  </Box>
);

export function renderMoneyLinearHorizontalLabels(
  color: ColorName,
  align: Alignment,
  values: readonly number[],
  maximum: number,
) {
  // Half of an odd number of cents is not whole, so it is rounded before it is formatted.
  const write = (amount: number) => formatScaledAmount(Math.round(amount));
  if (isAllZero(values)) return draw(color, align, [[write(maximum), 8]]);
  return draw(color, align, [
    [write(maximum), -8],
    [write(maximum / 2), 0],
    ['$0', 8],
  ]);
}

export function renderNumericExponentialHorizontalLabels(
  color: ColorName,
  align: Alignment,
  values: readonly number[],
  maximum: number,
  height: number,
) {
  // Without values, the axis falls back to the labels 1K, 100 and 0. Otherwise, a maximum of 9000
  // gives 10K, 1K and 0.
  const power = values.length > 0 ? getClosestPowerOfTen(maximum) : 1000;
  if (isAllZero(values)) return draw(color, align, [[power.toLocaleString('en-US'), 8]]);
  // On this scale, the second power of ten is not halfway up. With a maximum of 5000 and a height
  // of 88, 1K belongs at three quarters, 66 px above the bottom, so its label moves up from the
  // middle by 22 px.
  const { top, middle } = calcExponentialGridLineOffsets(maximum, height);
  return draw(color, align, [
    [roundTensPowersWithUnits(power), top - 10],
    [roundTensPowersWithUnits(Math.round(power / 10)), middle],
    ['0', 8],
  ]);
}
