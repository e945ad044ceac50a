import { useMemo } from 'react';
import { Box, type ColorName, Row } from '~/component-library';
import type { BarChartData } from './BarChartData';
import { ColumnScroller } from './ColumnScroller';
import { BAR_LABEL_HEIGHT, GraphBarGroup } from './GraphBarGroup';
import { GridLine } from './GridLine';
import { layOutColumns } from './layOutColumns';
import { Scale, type ScaleName } from './Scale';

export interface BarChartConfig {
  /**
   * The minimum width of a column, in px. `columnMargin` is the space between two columns, also in
   * px.
   */
  columnWidth: number;
  columnMargin: number;
  showGridLines: boolean;
  /** Stacks the datasets in one bar per column, with the first dataset on top. */
  stacked?: boolean | undefined;
}

interface Props {
  data: BarChartData;
  width: number;
  /** The height of the bars without their labels, in px. */
  height: number;
  showTimePeriodHighlighting?: boolean | undefined;
  chartConfig: BarChartConfig;
  scale?: ScaleName | undefined;
}

const AXIS_WIDTH = 44;
const BETWEEN_BARS = 2;

/**
 * A bar chart whose columns can be pressed. If not all columns fit, the chart scrolls and first
 * shows the active column.
 */
export function BarChart({
  data,
  width,
  height,
  showTimePeriodHighlighting = false,
  chartConfig,
  scale = 'MoneyLinear',
}: Props) {
  const { columnWidth, columnMargin, showGridLines, stacked = false } = chartConfig;
  const { columns, lines, values, maximum, ...negatives } = useMemo(
    () => layOutColumns(data, { height, stacked, scale }),
    [data, height, stacked, scale],
  );
  const plotWidth = width - (showGridLines ? AXIS_WIDTH : 0);
  const offsets = Scale[scale].calcGridLineOffsets(maximum, height);

  const drawLine = (top: number, color: ColorName) => (
    <Box
      key={`${top} ${color}`}
      position="absolute"
      left={0}
      right={0}
      pointerEvents="none"
      style={{ top: BAR_LABEL_HEIGHT + top }}
    >
      <GridLine
        color={color}
        strokeStyle={color === 'qz-color-border-default' ? 'dashed' : 'solid'}
      />
    </Box>
  );

  return (
    <Row style={{ width }}>
      {showGridLines && (
        <Box width={AXIS_WIDTH} height={height} style={{ marginTop: BAR_LABEL_HEIGHT }}>
          {Scale[scale].renderHorizontalLabels(
            'qz-color-text-subtle',
            'left',
            values,
            maximum,
            height,
          )}
        </Box>
      )}
      <Box flex={1}>
        {showGridLines &&
          [offsets.top, height / 2 + offsets.middle].map((top) =>
            drawLine(top, 'qz-color-border-default'),
          )}
        {lines.map((line) => drawLine(height - line.height, line.color))}
        <ColumnScroller
          width={plotWidth}
          columnWidth={columnWidth}
          gap={columnMargin}
          count={columns.length}
          openAt={data.activeIndexes?.at(-1)}
        >
          {(wholeWidth) =>
            columns.map((column, index) => (
              <GraphBarGroup
                // oxlint-disable-next-line react/no-array-index-key -- labels may repeat
                key={index}
                listItem={column}
                columnWidth={wholeWidth}
                {...{ height, stacked, showTimePeriodHighlighting, ...negatives }}
                marginBetweenBars={stacked ? 0 : BETWEEN_BARS}
                hasLabelsOnTop={lines.length > 0}
                xAxisLabelColor="qz-color-text-subtle"
                xAxisActiveLabelColor="qz-color-text-inverse"
                xAxisActiveLabelBackgroundColor="qz-color-fill-bold"
              />
            ))
          }
        </ColumnScroller>
      </Box>
    </Row>
  );
}
