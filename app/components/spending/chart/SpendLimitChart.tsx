import { scaleLinear } from 'd3-scale';
import { area, curveBasis, line } from 'd3-shape';
import { memo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Circle, Path, Svg, Text } from 'react-native-svg';
import { Box, SkeletonGraph, useTheme } from '~/component-library';
import type { SpendLimitChartData } from '~/models/spending/getSpendLimitChartData';
import type { DataPoint } from '~/models/spending/spendLimitAxes';
import { getChartStyles, type SpendLimitChartVariant } from './getChartStyles';
import { TargetDataLabel } from './TargetDataLabel';

interface Props extends SpendLimitChartData {
  showSpendLimit?: boolean;
  variant?: SpendLimitChartVariant;
}

const PADDING_VERTICAL = 12;
const PADDING_SIDES = 8;
/**
 * Extra space at the right edge of the chart for the labels of the y-axis, in px. With it, "$12.5k"
 * fits even on a narrow phone.
 */
const ROOM_FOR_LABELS = 14;
const ROOM_FOR_LETTER = 6;
/** Adds space for amounts that are longer than "$12.5k". */
const getRoomForLabels = (longest: string) =>
  ROOM_FOR_LABELS + Math.max(0, longest.length - '$12.5k'.length) * ROOM_FOR_LETTER;
/** The distance from the middle of a line of text to its baseline, in px. */
const BASELINE = 3.5;
const BOTTOM_LABEL_LIFT = 6;

function Drawing({ width, showSpendLimit = true, variant, ...data }: Props & { width: number }) {
  const styles = getChartStyles(useTheme(), variant);
  const { chartHeight: height, currentDayDataPoint: today, yAxisLabels: texts } = data;
  const [, top] = data.yAxisStartAndEnd;
  const x = scaleLinear(data.xAxisStartAndEnd, [
    PADDING_SIDES,
    width - PADDING_SIDES - getRoomForLabels(texts.topLabelText),
  ]);
  // Without spending, `top` is 0, which would put all lines in the middle of the chart. With 1
  // instead, they stay at the bottom.
  const y = scaleLinear([0, top || 1], [height - PADDING_VERTICAL, PADDING_VERTICAL]).clamp(true);

  const toX = (point: DataPoint) => x(point.x);
  const toY = (point: DataPoint) => y(point.y);
  const curve = (points: DataPoint[]) => line(toX, toY).curve(curveBasis)(points) ?? '';
  const shade = (points: DataPoint[]) => area(toX, y(0), toY).curve(curveBasis)(points) ?? '';
  const label = (text: string, point: DataPoint, lift = 0) => (
    <Text x={toX(point) + 4} y={toY(point) + BASELINE - lift} {...styles.yAxisLabel}>
      {text}
    </Text>
  );
  const marker = [-0.1, 0, 0.1].map((offset) => ({ x: today.x + offset, y: today.y }));
  const places = data.yAxisLabelDataPoints;

  return (
    <Svg width={width} height={height}>
      <Path d={curve(data.actualDataPoints)} fill="none" {...styles.actualLine} />
      <Path d={shade(data.actualDataPoints)} {...styles.actualArea} />
      {data.showProjectionData && (
        <>
          <Path d={curve(data.projectedDataPoints)} fill="none" {...styles.projectedLine} />
          <Path d={shade(data.projectedDataPoints)} {...styles.projectedArea} />
        </>
      )}
      <Path d={shade(marker)} {...styles.currentDayMarker} />
      <Circle cx={toX(today)} cy={toY(today)} r={5} {...styles.currentDayDot} />
      {showSpendLimit && (
        <>
          <Path d={line(toX, toY)(data.targetLineDataPoints) ?? ''} {...styles.targetLine} />
          <TargetDataLabel
            x={x(1)}
            y={y(data.targetValueCents)}
            text={data.targetDataLabelText}
            styles={styles}
          />
        </>
      )}
      {top > 0 && label(texts.topLabelText, places.topLabelDataPoint)}
      {top > 0 && label(texts.middleLabelText, places.middleLabelDataPoint)}
      {label(texts.bottomLabelText, places.bottomLabelDataPoint, BOTTOM_LABEL_LIFT)}
    </Svg>
  );
}

/**
 * A chart that compares a month's spending with the spend limit. Screen readers skip the chart,
 * because the texts around it say the same.
 */
function SpendLimitChart(props: Props) {
  const [width, setWidth] = useState<number | null>(null);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setWidth(layout.width || 1);

  if (props.loading) {
    return (
      <Box mt={-2} mh={-2.5} onLayout={measure}>
        <SkeletonGraph variant="a" />
      </Box>
    );
  }
  return (
    <Box height={props.chartHeight} pointerEvents="none" aria-hidden onLayout={measure}>
      {width !== null && <Drawing {...props} width={width} />}
    </Box>
  );
}

export const MemoizedSpendLimitChart = memo(SpendLimitChart);
