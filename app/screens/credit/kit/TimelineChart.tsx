/*
 * Draws the timeline of a credit factor as pressable columns, each with caller-rendered content
 * above a tick and a date. The periods are numbers from `getTimelinePeriods`, which the callbacks
 * receive unchanged. The width measured by `onLayout` decides whether the columns stretch to fill
 * the row or keep their minimum width and scroll.
 */
import { type ReactNode, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, Pressable, Text } from '~/component-library';
import { ColumnScroller } from '~/components/barChart/ColumnScroller';
import { formatEnglish } from '~/utilities/dates/formatEnglish';
import { formatPeriod, getTimelinePeriods, type Interval, startOfPeriod } from './timelinePeriods';

const COLUMN_WIDTH = 48;

interface Props {
  span: number;
  interval: Interval;
  renderItem: (period: number) => ReactNode;
  /**
   * Returns the text for screen readers, or null if the period is empty. Empty periods cannot be
   * pressed.
   */
  describeItem: (period: number) => string | null;
  onPressItem: (period: number) => void;
  /** The period to scroll to at first. Defaults to the newest. */
  initialPeriod?: number | undefined;
}

/** A row of years or months, which scrolls if it is too wide for the screen. */
export function TimelineChart({
  span,
  interval,
  renderItem,
  describeItem,
  onPressItem,
  initialPeriod,
}: Props) {
  const periods = getTimelinePeriods(span, interval);
  // Grows with the system font size so that the dates fit, but never shrinks below 48: a scale of
  // 1.5 gives 72, and 0.85 still gives 48.
  const columnWidth = Math.ceil(COLUMN_WIDTH * Math.max(1, useWindowDimensions().fontScale));
  // Is 0 until the first layout, when the columns have their minimum width. Later, 7 periods in a
  // width of 360 get 51 each, while 62 periods would get 5 and therefore keep 48.
  const [width, setWidth] = useState(0);
  // NaN equals nothing, so a missing initial period gives -1, just like one outside the timeline.
  const initialIndex = periods.indexOf(initialPeriod ?? NaN);

  return (
    <Box mb={2} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Box
        position="absolute"
        left={0}
        right={0}
        bottom={32}
        height={2}
        backgroundColor="qz-color-border-default"
      />
      <ColumnScroller
        width={width}
        columnWidth={Math.max(columnWidth, Math.floor(width / periods.length))}
        count={periods.length}
        openAt={initialIndex < 0 ? undefined : initialIndex}
      >
        {(wholeWidth) =>
          periods.map((period) => {
            const description = describeItem(period);
            return (
              <Pressable
                key={period}
                width={wholeWidth}
                alignItems="center"
                justifyContent="flex-end"
                isDisabled={!description}
                accessibilityLabel={`${formatPeriod(period, interval)}: ${description ?? 'none'}`}
                onPress={() => onPressItem(period)}
              >
                {renderItem(period)}
                <Box mt={1} width={1} height={12} backgroundColor="qz-color-border-default" />
                <Box height={27} justifyContent="center">
                  <Text.CaptionRegular color="qz-color-text-subtle" numberOfLines={1}>
                    {formatEnglish(
                      startOfPeriod(period, interval),
                      interval === 'year' ? 'yyyy' : 'MMM',
                    )}
                  </Text.CaptionRegular>
                </Box>
              </Pressable>
            );
          })
        }
      </ColumnScroller>
    </Box>
  );
}
