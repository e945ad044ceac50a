/*
 * Frames the summary chart with a header, an info button and a legend. The drawing needs its width
 * in pixels, so an empty box is laid out first, and `SummaryChartDrawing` appears once `onLayout`
 * has reported the width. For screen readers, the chart is a single image whose label lists the
 * bars with their amounts.
 */
import { useState } from 'react';
import { Box, Card, ContentRow, Row, Text } from '~/component-library';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useBudgetMonth } from '../useBudgetMonth';
import { CHART_HEIGHT, type SummaryChartData, SummaryChartDrawing } from './SummaryChartDrawing';
import { useInfoModal } from './useInfoModal';

/**
 * In px. It is subtracted from the measured width, and being negative it widens the drawing: 320
 * becomes 326.
 */
const CHART_WIDTH_PADDING_FACTOR = -6;

const Legend = ({ chartData }: Pick<SummaryChartData, 'chartData'>) => (
  <Row justifyContent="center" gap={3} pv={2}>
    {chartData.map(({ category, fill }) => (
      <Row key={category} alignItems="center" gap={0.75}>
        <Box
          width={8}
          height={8}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={fill}
        />
        <Text.CaptionRegular>{category}</Text.CaptionRegular>
      </Row>
    ))}
  </Row>
);

export function SummaryChart({
  headerLabel,
  ...chart
}: SummaryChartData & { headerLabel: string }) {
  // Null until the first usable layout. A reported width of 0 is ignored, so the last usable width
  // stays in place.
  const [width, setWidth] = useState<number | null>(null);
  const explain = useInfoModal({ timePeriod: useBudgetMonth() });
  const spoken = chart.chartData.map((bar) => `${bar.category} ${formatWholeAmount(bar.amount)}`);

  // The box has the chart's height from the start, so the legend does not jump when the drawing
  // appears.
  return (
    <Card>
      <ContentRow
        icon="budget"
        label={`${headerLabel} Overview`}
        indicator={{ name: 'info', onPress: explain, accessibilityLabel: 'About this overview' }}
        border
      />
      <Box ph={2}>
        <Box
          minHeight={CHART_HEIGHT}
          width="100%"
          accessible
          accessibilityRole="image"
          accessibilityLabel={spoken.join(', ')}
          onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        >
          {width !== null && (
            <SummaryChartDrawing {...chart} width={width - CHART_WIDTH_PADDING_FACTOR} />
          )}
        </Box>
        <Box mt={chart.savedSign === 'negativeLarge' ? -4 : -5}>
          <Legend chartData={chart.chartData} />
        </Box>
      </Box>
    </Card>
  );
}
