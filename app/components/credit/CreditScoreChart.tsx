/*
 * Draws credit scores as a line above a filled area, with month labels below. `getChartData` turns
 * the scores into value ranges, points and labels, and two linear scales map these to pixels. The
 * horizontal scale depends on the width that the layout reports, so the chart gets its real size
 * only in the render after the first layout.
 */
import { scaleLinear } from 'd3-scale';
import { useId, useMemo, useState } from 'react';
import Svg, {
  Circle,
  ClipPath,
  Defs,
  G,
  Line,
  LinearGradient,
  Path,
  Rect,
  Stop,
} from 'react-native-svg';
import { Box, Row, Text, useTheme } from '~/component-library';
import { ChartLabel } from '~/components/chartLabel/ChartLabel';
import type { ScorePoint } from '~/models/credit/CreditReport';
import { type ChartPoint, getChartData } from '~/models/credit/getChartData';
import { CHART_COLOR_MAP as COLORS } from './creditColors';

const HEIGHT = 100;
const LABELS_HEIGHT = 20;
/**
 * In SVG, y increases downwards, so the plot reaches from 8 at the top to 100 − 20 = 80 at the
 * base line.
 */
const PLOT = { top: 8, bottom: HEIGHT - LABELS_HEIGHT, right: 48 };
/** The space below the base line for the lower half of an axis label, in px. */
const BELOW_BASE_LINE = 5;

const formatTicks = (value: number) => String(Math.round(value));

/**
 * Without `scores` the chart renders nothing at all, while an empty list still goes through
 * `getChartData`.
 */
interface Props {
  scores: readonly ScorePoint[] | null | undefined;
  showYAxis?: boolean;
  showGridLines?: boolean;
}

export function CreditScoreChart({ scores, showYAxis = false, showGridLines = false }: Props) {
  const { color } = useTheme();
  // The ids of the clip path and the gradient need a part that is unique to this chart, or two
  // charts on a screen could use each other's. `useId` can return characters such as colons, which
  // do not belong in a `url(#…)` reference.
  const id = useId().replace(/\W/g, '');
  const [width, setWidth] = useState(0);
  // Depends on the scores alone, so a change of width only rescales the points and does not
  // compute them again.
  const data = useMemo(() => scores && getChartData({ scores }), [scores]);
  // This return has to stay below the hooks, because React needs the same hooks to run in every
  // render.
  if (!data) return null;

  // The wider margin makes room for the tick labels, which end 8 px to the left of the plot.
  const left = showYAxis ? 40 : 16;
  // Before the first layout the width is 0, and 0 − 48 would give the clipping rectangle a
  // negative width. The lower limit makes the plot 0 px wide instead.
  const right = Math.max(left, width - PLOT.right);
  const toX = scaleLinear([data.xMin, data.xMax], [left, right]);
  // The range is reversed so that higher scores are further up: `yMin` maps to 80 and `yMax` to 8.
  const toY = scaleLinear([data.yMin, data.yMax], [PLOT.bottom, PLOT.top]);
  // Joins the points from left to right with straight segments, as in `M16 80L50 40`. The points
  // are copied first, because `sort` would reorder the memoized data.
  const line = (points: ChartPoint[]) =>
    `M${[...points]
      .sort((a, b) => a.x - b.x)
      .map(({ x, y }) => `${toX(x)} ${toY(y)}`)
      .join('L')}`;
  // Turns a percentage into a gradient offset between 0 and 1. The two stops lie 5 points on
  // either side of the breakpoint: at 60 the color changes between 0.55 and 0.65, and at 2 between
  // 0 and 0.07. At −5 or below, both offsets are 0 and both stops use the end color, so the fill
  // is uniform.
  const share = (percent: number) => Math.min(1, Math.max(0, percent / 100));
  // Points outside the range get no circle and are not read out. The lines may still run towards
  // them, because the clip path cuts those at the edges of the plot.
  const shown = data.pointsData.filter(({ x }) => x >= data.xMin && x <= data.xMax);
  // Sorted by x, so the spoken label names the leftmost and the rightmost score, whatever the
  // order of the points.
  const spoken = [...shown].sort((a, b) => a.x - b.x).map(({ y }) => y);

  // Without `areaData`, only the base line and the month labels are drawn. The area follows the
  // score line, drops to the base line with `V80`, returns to the smallest x with `H` and closes.
  // The incomplete line is drawn before the complete one, which therefore covers it where both
  // run, and the circles come last so that they lie on top.
  return (
    <Box
      height={HEIGHT}
      accessible
      accessibilityRole="image"
      accessibilityLabel={
        spoken.length
          ? `Credit score over six months, from ${spoken[0]} to ${spoken.at(-1)}`
          : 'No credit scores in the last six months'
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Svg width={width} height={PLOT.bottom + BELOW_BASE_LINE}>
        {data.areaData && (
          <>
            <Defs>
              <ClipPath id={`plot${id}`}>
                <Rect x={left} y={0} width={right - left} height={PLOT.bottom} />
              </ClipPath>
              <LinearGradient
                id={`fill${id}`}
                gradientUnits="userSpaceOnUse"
                x1={left}
                x2={right}
                y1={0}
                y2={0}
              >
                <Stop
                  offset={share(data.gradientBreakpoint - 5)}
                  stopColor={color(
                    data.gradientBreakpoint > -5 ? COLORS.dataFillStart : COLORS.dataFillEnd,
                  )}
                />
                <Stop
                  offset={share(data.gradientBreakpoint + 5)}
                  stopColor={color(COLORS.dataFillEnd)}
                />
              </LinearGradient>
            </Defs>
            <G clipPath={`url(#plot${id})`}>
              <Path
                d={`${line(data.areaData)}V${PLOT.bottom}H${toX(Math.min(...data.areaData.map(({ x }) => x)))}Z`}
                fill={`url(#fill${id})`}
              />
            </G>
            {toY.ticks(3).map((tick) => (
              <G key={tick}>
                {showGridLines && (
                  <Line
                    x1={left}
                    x2={right}
                    y1={toY(tick)}
                    y2={toY(tick)}
                    stroke={color(COLORS.axisStroke)}
                    strokeDasharray="5"
                  />
                )}
                {showYAxis && (
                  <ChartLabel
                    x={left - 8}
                    y={toY(tick) + 3}
                    textAnchor="end"
                    size={10}
                    color={COLORS.axisLabel}
                  >
                    {formatTicks(tick)}
                  </ChartLabel>
                )}
              </G>
            ))}
            <G clipPath={`url(#plot${id})`} fill="none" strokeWidth={2} strokeLinejoin="round">
              <Path
                d={line(data.incompleteLineData)}
                stroke={color(COLORS.dataIncompleteLine)}
                {...(!showGridLines && { strokeDasharray: '5' })}
              />
              <Path d={line(data.completeLineData)} stroke={color(COLORS.dataLine)} />
            </G>
            {shown.map(({ x, y }, index) => (
              <Circle
                key={index}
                cx={toX(x)}
                cy={toY(y)}
                r={3}
                strokeWidth={2}
                fill={color(COLORS.dataPointFill)}
                stroke={color(COLORS.dataPointStroke)}
              />
            ))}
          </>
        )}
        <Line
          x1={left}
          x2={right}
          y1={PLOT.bottom + 0.5}
          y2={PLOT.bottom + 0.5}
          stroke={color(COLORS.axisStroke)}
        />
      </Svg>
      <Row style={{ paddingLeft: left, paddingRight: PLOT.right }}>
        {data.monthLabels.map((label) => (
          <Text.CaptionSmall
            key={label}
            flex={1}
            align="center"
            color={COLORS.axisLabel}
            numberOfLines={1}
          >
            {label}
          </Text.CaptionSmall>
        ))}
      </Row>
    </Box>
  );
}
