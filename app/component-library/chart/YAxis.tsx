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
  /** The limits of the axis. They default to the lowest and highest values of `data`. */
  min?: number | undefined;
  max?: number | undefined;
  numberOfTicks?: number | undefined;
  /**
   * Must equal the `contentInset` of the chart. Otherwise the labels do not align with the grid
   * lines.
   */
  contentInset?: ChartInset | undefined;
}

const WIDTH = 45;
const LINE_HEIGHT = 12;

interface Label {
  tick: number;
  text: string;
}

/**
 * Returns the labels of the axis. If rounding makes two labels equal, tries again with fewer
 * values, because each label must be unique.
 */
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
  // The scale may return two values even if asked for one. If their labels are equal, only one of
  // them is shown.
  return numberOfTicks > 1 ? getLabels(scale, numberOfTicks - 1, formatLabel) : labels.slice(-1);
}

/** The labels to the left of a chart. */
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
          // The column has a fixed width, so larger text would not fit.
          allowFontScaling={false}
          style={{ position: 'absolute', left: 0, right: 8, top: scale(tick) - LINE_HEIGHT / 2 }}
        >
          {text}
        </Text.CaptionRegular>
      ))}
    </Box>
  );
}
