/*
 * Draws the running totals of two months as curves over a shared scale, with a level line for
 * income. `SpendToIncomeChart` first measures the space it has, and `Drawing` then turns days and
 * amounts into coordinates for that width. The legend uses the same color constants as the curves,
 * so the two stay in step.
 */
import { scaleLinear } from 'd3-scale';
import { area, curveMonotoneX, line } from 'd3-shape';
import { useState } from 'react';
import { Circle, Line, Path, Svg } from 'react-native-svg';
import { Box, Row, Text, useTheme, type ColorName } from '~/component-library';
import type { SpendChartData } from '~/models/spending/getChartData';
import type { AmountOnDay } from '~/models/spending/getCumulativesForMonth';

const HEIGHT = 180;
/**
 * Keeps strokes and the end dot, which has a radius of 5, from being cut off at the edges.
 */
const INSET = 8;

const CURRENT = 'qz-color-data-primary';
const PREVIOUS = 'qz-color-icon-subtle';
const INCOME = 'qz-color-fill-semantic-success';

const Key = ({ label, color }: { label: string; color: ColorName }) => (
  <Row alignItems="center" gap={0.75}>
    <Box width={12} height={3} backgroundColor={color} />
    <Text.CaptionRegular color="qz-color-text-subtle">{label}</Text.CaptionRegular>
  </Row>
);

interface Props {
  data: SpendChartData;
  income: number;
}

function Drawing({ data, income, width }: Props & { width: number }) {
  const { color } = useTheme();
  const { currentCumulative: current, previousCumulative: previous } = data;
  // Days are placed by index from 0, so the last one is `dateUpperBound - 1`. With a bound of 31,
  // index 30 lands at `width - INSET`.
  const x = scaleLinear([0, data.dateUpperBound - 1], [INSET, width - INSET]);
  // The 1 keeps the scale from collapsing to a single point when every amount is 0.
  const top = Math.max(1, income, ...[...current, ...previous].map(({ amount }) => amount));
  // The range is reversed because y grows downward in SVG: 0 maps to 172 and `top` to 8. Clamping
  // draws a negative total on the baseline.
  const y = scaleLinear([0, top], [HEIGHT - INSET, INSET]).clamp(true);
  // Ignores the date, so each series needs one entry per day, in order and without gaps.
  const toX = (_day: AmountOnDay, index: number) => x(index);
  const toY = ({ amount }: AmountOnDay) => y(amount);
  const curve = line(toX, toY).curve(curveMonotoneX);
  const level = (amount: number) => ({
    x1: INSET,
    x2: width - INSET,
    y1: y(amount),
    y2: y(amount),
  });

  return (
    <Svg width={width} height={HEIGHT} fill="none">
      <Path
        d={area(toX, y(0), toY).curve(curveMonotoneX)(current) ?? ''}
        fill={color('qz-color-data-primary-areafill')}
      />
      <Line {...level(0)} stroke={color('qz-color-border-default')} />
      {income > 0 && <Line {...level(income)} stroke={color(INCOME)} strokeWidth={2} />}
      <Path
        d={curve(previous) ?? ''}
        stroke={color(PREVIOUS)}
        strokeWidth={1.5}
        strokeDasharray="3 4"
      />
      <Path d={curve(current) ?? ''} stroke={color(CURRENT)} strokeWidth={2.5} />
      <Circle cx={x(current.length - 1)} cy={y(data.currentTotal)} r={5} fill={color(CURRENT)} />
    </Svg>
  );
}

/**
 * Shows how the spending of this month and last month adds up from day to day. A line marks the
 * usual income.
 */
export function SpendToIncomeChart({ data, income }: Props) {
  // Nothing is drawn until the first layout gives a width. A later layout of 0 keeps the previous
  // width.
  const [width, setWidth] = useState(0);
  return (
    <Box gap={1}>
      <Box
        height={HEIGHT}
        aria-hidden
        onLayout={({ nativeEvent: { layout } }) => setWidth((before) => layout.width || before)}
      >
        {width > 0 && <Drawing data={data} income={income} width={width} />}
      </Box>
      <Row wrap justifyContent="center" columnGap={2}>
        <Key label="This month" color={CURRENT} />
        <Key label="Last month" color={PREVIOUS} />
        {income > 0 && <Key label="Usual income" color={INCOME} />}
      </Row>
    </Box>
  );
}
