/*
 * Draws a small chart with one bar and a dashed horizontal line against a solid zero axis. A
 * single linear scale turns amounts into vertical positions for the axis, the labels, the bar and
 * the dashed line, so they stay comparable.
 */
import { scaleLinear } from 'd3-scale';
import Svg, { Line, Path } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { ChartLabel } from '~/components/chartLabel/ChartLabel';
import { getBarPath } from '~/models/budget/getBarPath';
import type { SavingsChartProps } from '~/models/budget/savingsChart';

const [WIDTH, HEIGHT, LEFT, BAR_WIDTH] = [150, 110, 50, 64];
const [TOP, BOTTOM] = [10, HEIGHT - 25];
/**
 * Doubles as the font size and as the spacing rule: a later label less than 5 px from the zero
 * axis is skipped. With a range of 0 to 100,000 over 75 px, a tick at 6,000 is 4.5 px away and
 * gets no label.
 */
const LABEL_HEIGHT = 10;

export function SavingsTileChart({
  range: [least, most],
  tickValues,
  ...chart
}: SavingsChartProps) {
  const theme = useTheme();
  // The output range is reversed because y grows downwards in SVG. A range of [0, 0] becomes [0,
  // 1], which keeps zero at the bottom instead of halfway up.
  const y = scaleLinear([least, most === least ? 1 : most], [BOTTOM, TOP]);
  const across = (value: number) => ({ x1: LEFT, x2: WIDTH, y1: y(value), y2: y(value) });

  return (
    <Svg width={WIDTH} height={HEIGHT}>
      <Line {...across(0)} stroke={theme.color(chart.zeroAxisColor)} />
      {tickValues.map(
        (value, index) =>
          (index === 0 || Math.abs(y(value) - y(0)) >= LABEL_HEIGHT / 2) && (
            <ChartLabel
              key={index}
              x={LEFT - 6}
              y={y(value) + 3.5}
              textAnchor="end"
              size={LABEL_HEIGHT}
              color={index === 0 ? 'qz-color-text-subtle' : 'qz-color-text-default'}
              isMedium={index > 0}
            >
              {chart.tickFormat[index] ?? ''}
            </ChartLabel>
          ),
      )}
      <Path
        d={getBarPath({
          x: (LEFT + WIDTH - BAR_WIDTH) / 2,
          width: BAR_WIDTH,
          base: y(0),
          end: y(chart.barValue),
          radius: 12,
        })}
        fill={theme.color(chart.barColor)}
        fillOpacity={chart.barFillOpacity}
        stroke={theme.color(chart.barStroke)}
        strokeWidth={2}
      />
      <Line
        {...across(chart.lineValue)}
        stroke={theme.color(chart.lineColor)}
        strokeDasharray="4"
      />
    </Svg>
  );
}
