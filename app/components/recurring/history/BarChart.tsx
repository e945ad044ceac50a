import type { ReactNode } from 'react';

import { Box, Row, Text, useBaseToPxUnits, useMediaQueries } from '~/component-library';
import { ColumnScroller } from '~/components/barChart/ColumnScroller';

import { InnerLabel, OuterLabel, Outlier } from './barParts';
import { getBarScale } from './getBarScale';
import type { Bar, BarChartEntry } from './prepareBarChartData';

export const DEFAULT_BAR_WIDTH = 48;
export const DEFAULT_BAR_MARGIN = 8;
export const DEFAULT_BAR_HEIGHT = 130;
export const BAR_TOP_OFFSET = 24;

/** The minimum height of a bar, in px. Even a month without a charge has a thin bar. */
const SMALLEST_HEIGHT = 2;
const OUTLIER_LABEL_LIFT = 8;

function Column({ bar, top, bottom }: { bar: Bar; top: number; bottom: number }) {
  const toPx = (amount: number) => (amount / (top - bottom || 1)) * DEFAULT_BAR_HEIGHT;
  const isOutlier = bar.value > top;
  const isNegative = bar.value < 0;
  const height = isOutlier ? toPx(top) - OUTLIER_LABEL_LIFT : toPx(Math.abs(bar.value));
  return (
    <Box
      width={DEFAULT_BAR_WIDTH}
      height={BAR_TOP_OFFSET + DEFAULT_BAR_HEIGHT}
      justifyContent="flex-end"
      style={{ paddingBottom: toPx(Math.min(0, bar.value) - bottom) }}
    >
      <OuterLabel text={bar.outerLabel} color={bar.outerLabelColor} outlier={isOutlier} />
      <Box
        backgroundColor={bar.value === 0 ? 'qz-color-border-default' : bar.color}
        borderRadius="qz-dimension-border-radius-small"
        style={{ height: Math.max(SMALLEST_HEIGHT, height) }}
      >
        {isOutlier && (
          <Outlier
            colors={{
              background: bar.outlierColor,
              border: bar.outlierBorderColor,
              arrow: bar.outlierArrowColor,
            }}
          />
        )}
        {bar.innerLabel ? (
          <InnerLabel
            text={bar.innerLabel}
            color="qz-color-text-alwaysLight"
            negative={isNegative}
          />
        ) : null}
      </Box>
    </Box>
  );
}

/**
 * A chart with a bar for each month. If the bars do not fit, the chart scrolls and first shows the
 * newest ones. The footer appears to the right of the bars.
 */
export function BarChart({ data, footer }: { data: readonly BarChartEntry[]; footer?: ReactNode }) {
  const { screenWidth } = useMediaQueries();
  const margins = useBaseToPxUnits()(4);
  const scale = getBarScale(data.flatMap(({ bars }) => bars.map(({ value }) => value)));
  return (
    <Row pl={2} pr={footer ? 0 : 2}>
      <ColumnScroller
        width={screenWidth - margins}
        columnWidth={DEFAULT_BAR_WIDTH}
        gap={DEFAULT_BAR_MARGIN}
        count={data.length}
        label="Totals by month"
      >
        {(width) =>
          data.map(({ label, bars }, index) => (
            // The index is the key, because a month appears twice if the chart covers more than a
            // year.
            <Box key={index} accessible alignItems="center" width={width}>
              <Row>
                {bars.map((bar, position) => (
                  <Column key={position} bar={bar} {...scale} />
                ))}
              </Row>
              <Text.CaptionRegular mt={1} align="center" color="qz-color-text-subtle">
                {label}
              </Text.CaptionRegular>
            </Box>
          ))
        }
      </ColumnScroller>
      {footer}
    </Row>
  );
}
