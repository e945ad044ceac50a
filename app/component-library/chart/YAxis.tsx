import { useMemo } from 'react';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { type ChartInset, insetVertical } from './chartMetrics';
import type { ChartAccessor } from './ChartSurface';
import { createVerticalScale } from './createVerticalScale';

interface Props<Point> {
  data: readonly Point[];
  getY: ChartAccessor<Point>;
  formatLabel: (value: number, index: number) => string;
  color: ColorName;
  /** In px. */
  height: number;
  /** Where the axis begins and ends; at the outermost points where absent. */
  min?: number | undefined;
  max?: number | undefined;
  numberOfTicks?: number | undefined;
  /** The same as the chart's, or the labels don't stand beside its lines. */
  contentInset?: ChartInset | undefined;
}

const WIDTH = 45;
const LINE_HEIGHT = 12;

interface Label {
  tick: number;
  text: string;
}

/** Shortened, neighbours can read alike. Then fewer are named, since no two lines share a value. */
function getLabels(
  scale: ReturnType<typeof createVerticalScale>,
  numberOfTicks: number,
  formatLabel: (value: number, index: number) => string,
): Label[] {
  const labels = scale
    .ticks(numberOfTicks)
    .map((tick, index) => ({ tick, text: formatLabel(tick, index) }));
  const isClear = new Set(labels.map(({ text }) => text)).size === labels.length;
  if (isClear) return labels;
  // Asked for one, the scale may still name both ends.
  return numberOfTicks > 1 ? getLabels(scale, numberOfTicks - 1, formatLabel) : labels.slice(-1);
}

/** The values at the left of a chart. */
export function YAxis<Point>({
  data,
  getY,
  formatLabel,
  color,
  height,
  min,
  max,
  numberOfTicks = 3,
  contentInset = insetVertical,
}: Props<Point>) {
  const scale = useMemo(() => {
    const values = data.map((item, index) => getY({ item, index }));
    return createVerticalScale({ values, min, max, height, inset: contentInset });
  }, [data, getY, min, max, height, contentInset]);
  return (
    <Box width={WIDTH} height={height} pr={1}>
      {getLabels(scale, numberOfTicks, formatLabel).map(({ tick, text }) => (
        <Text.CaptionRegular
          key={tick}
          color={color}
          size={10}
          lineHeight={LINE_HEIGHT}
          align="right"
          numberOfLines={1}
          // The column is as wide as the chart leaves it.
          allowFontScaling={false}
          style={{ position: 'absolute', left: 0, right: 8, top: scale(tick) - LINE_HEIGHT / 2 }}
        >
          {text}
        </Text.CaptionRegular>
      ))}
    </Box>
  );
}
