/*
 * Draws a row of monthly bars that can be scrolled sideways, with a label under each month and an
 * optional footer after the last one. One scale is computed from the values of all bars and handed
 * to each column, so heights can be compared across months. Bars below zero hang from the same
 * zero line that the others stand on.
 */
import { type ReactNode, useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { Box, Row, ScrollBox, Text } from '~/component-library';

import { InnerLabel, OuterLabel, Outlier } from './barParts';
import { getBarScale } from './getBarScale';
import type { Bar, BarChartEntry } from './prepareBarChartData';

export const DEFAULT_BAR_WIDTH = 48;
export const DEFAULT_BAR_MARGIN = 8;
export const DEFAULT_BAR_HEIGHT = 130;
/**
 * Extra height above the bars, so a column is 24 + 130 = 154 high.
 */
export const BAR_TOP_OFFSET = 24;

/** A month without a charge still shows where its bar would stand. */
const SMALLEST_HEIGHT = 2;
const OUTLIER_LABEL_LIFT = 8;
const COLUMN = { marginRight: DEFAULT_BAR_MARGIN };

function Column({ bar, top, bottom }: { bar: Bar; top: number; bottom: number }) {
  // Converts an amount to pixels. If top and bottom are equal, the divisor becomes 1 instead of 0.
  const toPx = (amount: number) => (amount / (top - bottom || 1)) * DEFAULT_BAR_HEIGHT;
  const isOutlier = bar.value > top;
  const isNegative = bar.value < 0;
  // An outlier is cut off at the top of the scale, less 8 pixels for its label. With a scale from
  // -30 to 100, it is 92 high.
  const height = isOutlier ? toPx(top) - OUTLIER_LABEL_LIFT : toPx(Math.abs(bar.value));
  // The bottom padding lines up the zero lines. On a scale from -30 to 100, a positive bar starts
  // 30 pixels up. A bar of -20 starts 10 up and is 20 high, so it ends at 30 too.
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

/** A bar for each month. It opens at the newest, and scrolls back from there. */
export function BarChart({ data, footer }: { data: readonly BarChartEntry[]; footer?: ReactNode }) {
  // Used to jump to the end whenever the content's size changes, because the width is not known
  // before layout.
  const scroller = useRef<ScrollViewInstance>(null);
  const scale = getBarScale(data.flatMap(({ bars }) => bars.map(({ value }) => value)));
  return (
    <ScrollBox
      ref={scroller}
      horizontal
      flexDirection="row"
      focusable
      role="group"
      accessibilityLabel="Totals by month"
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={() => scroller.current?.scrollToEnd({ animated: false })}
    >
      <Row pl={2} pr={footer ? 0 : 1}>
        {data.map(({ label, bars }, index) => (
          // The same month comes twice in more than a year.
          <Box key={index} accessible style={COLUMN}>
            <Row>
              {bars.map((bar, position) => (
                <Column key={position} bar={bar} {...scale} />
              ))}
            </Row>
            <Text.CaptionRegular mt={1} align="center" color="qz-color-text-subtle">
              {label}
            </Text.CaptionRegular>
          </Box>
        ))}
        {footer}
      </Row>
    </ScrollBox>
  );
}
