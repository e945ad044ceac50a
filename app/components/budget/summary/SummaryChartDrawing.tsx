import { scaleLinear } from 'd3-scale';
import Svg, { G, Line, Path, Rect } from 'react-native-svg';
import { useTheme } from '~/component-library';
import { ChartLabel } from '~/components/chartLabel/ChartLabel';
import { formatForSummaryChartScale } from '~/models/budget/budgetAmounts';
import { getBarPath } from '~/models/budget/getBarPath';
import type { SavedSign, SummaryBar } from '~/models/budget/getSummaryChartData';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export const CHART_HEIGHT = 180;
const BAR_WIDTH = 64;
const LABEL_SIZE = 14;
/** The maximum width of one character of an amount, as a share of the font size. */
const FIGURE_WIDTH = 0.54;
/** The space between two bars, and between the amounts above them, in px. */
const GAP = 6;
const MARGIN = 40;
/**
 * The space to the right of the bars, in px. It is smaller than `MARGIN`, so that the amounts above
 * the bars have enough room on a narrow phone.
 */
const CHART_END = 12;

export interface SummaryChartData {
  tickValues: number[];
  chartData: SummaryBar[];
  savedSign: SavedSign;
}

function SummaryChartBar({
  bar,
  x,
  width,
  base,
  end,
}: {
  bar: SummaryBar;
  x: number;
  width: number;
  base: number;
  end: number;
}) {
  const path = bar.isLargeNegative
    ? `M${x} ${base}h${width}l${-width / 2} 20Z`
    : getBarPath({ x, width, base, end, radius: 10 });
  return <Path d={path} fill={useTheme().color(bar.fill)} />;
}

export function SummaryChartDrawing({
  width,
  tickValues,
  chartData,
}: SummaryChartData & { width: number }) {
  const theme = useTheme();
  const rule = theme.color('qz-color-border-default');
  const ground = theme.color('qz-color-fill-default');
  const drawn = chartData.map(({ amount, barExtent }) => barExtent ?? amount);
  const x = scaleLinear([0, chartData.length], [MARGIN + 20, width - CHART_END]);
  const y = scaleLinear(
    [Math.min(0, ...drawn), Math.max(1, ...drawn)],
    [CHART_HEIGHT - MARGIN, MARGIN],
  );
  const room = x(1) - x(0) - GAP;
  const barWidth = Math.min(BAR_WIDTH, room);
  const longest = Math.max(...chartData.map(({ amount }) => formatWholeAmount(amount).length));
  const labelSize = Math.min(LABEL_SIZE, room / (longest * FIGURE_WIDTH));

  return (
    <Svg width={width} height={CHART_HEIGHT}>
      {[...new Set(tickValues)].map((value) => (
        <G key={value}>
          <Line
            x1={MARGIN}
            x2={width - CHART_END}
            y1={y(value)}
            y2={y(value)}
            stroke={rule}
            strokeDasharray={value === 0 ? undefined : '4'}
          />
          <ChartLabel
            x={MARGIN - 6}
            y={y(value) + 3.5}
            textAnchor="end"
            size={10}
            color="qz-color-text-subtle"
          >
            {formatForSummaryChartScale(value)}
          </ChartLabel>
        </G>
      ))}
      {chartData.map((bar, index) => {
        const end = y(bar.barExtent ?? bar.amount);
        const figure = formatWholeAmount(bar.amount);
        const figureWidth = figure.length * FIGURE_WIDTH * labelSize + GAP;
        const middle = x(index) + barWidth / 2;
        // Keeps the amount above the zero line even if the bar hangs below that line. On the bar's
        // color, the amount would be unreadable.
        const foot = Math.min(end, y(0)) - 6;
        return (
          <G key={bar.category}>
            <SummaryChartBar bar={bar} x={x(index)} width={barWidth} base={y(0)} end={end} />
            {/* Covers the chart's lines behind the amount, so that the amount is easy to read. */}
            <Rect
              x={middle - figureWidth / 2}
              y={foot - labelSize}
              width={figureWidth}
              height={labelSize + 2}
              fill={ground}
            />
            <ChartLabel
              x={middle}
              y={foot}
              textAnchor="middle"
              size={labelSize}
              color="qz-color-text-default"
            >
              {figure}
            </ChartLabel>
          </G>
        );
      })}
    </Svg>
  );
}
