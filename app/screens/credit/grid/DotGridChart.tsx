/*
 * Draws a grid of colored dots with a column for each x label and a row for each y label. Items
 * are placed by matching their two label strings, so the order of the data doesn't set the layout.
 * The column labels are turned by 90 degrees, and their measured widths feed back into state as
 * the shared header height. A dot can be pressed when a handler exists and the item isn't
 * disabled.
 */
import { useState } from 'react';
import { Box, type ColorName, Pressable, Row, Text } from '~/component-library';

/**
 * Shared by the row labels and the cells; both need the same height to stay aligned across
 * separate columns.
 */
const ROW_HEIGHT = 24;
/**
 * The width in px of a column's label before its rotation. The column itself is too narrow for the
 * horizontal text.
 */
const LABEL_ROOM = 100;
const TURNED = { transform: [{ rotate: '-90deg' }] };

export interface DotGridItem<Payload> {
  xLabel: string;
  yLabel: string;
  color: ColorName;
  /**
   * Besides enlarging the dot from 8 to 12, a size exposes an unpressable dot to screen readers.
   */
  size?: 'large' | undefined;
  /** The meaning of the color, for screen readers. */
  meaning: string;
  extraPayload: Payload;
}

interface Props<Payload> {
  xAxisLabels: readonly string[];
  yAxisLabels: readonly string[];
  defaultYAxisWidth?: number;
  defaultXAxisHeight?: number;
  data: readonly DotGridItem<Payload>[];
  onPressItem?: ((item: DotGridItem<Payload>) => void) | undefined;
  disableItem?: (item: DotGridItem<Payload>) => boolean;
}

const CELL = { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' } as const;

export function DotGridChart<Payload>({
  xAxisLabels,
  yAxisLabels,
  defaultYAxisWidth = 0,
  defaultXAxisHeight = 0,
  data,
  onPressItem,
  disableItem,
}: Props<Payload>) {
  const [headerHeight, setHeaderHeight] = useState(defaultXAxisHeight);
  // A transform doesn't change layout, so the header needs an explicit height that fits the
  // longest label's width. From 24, a width of 27.3 raises it to 28, and a later 25 leaves it
  // there. The updater form lets several labels report in one batch without losing the maximum.
  const fit = (length: number) => setHeaderHeight((height) => Math.max(height, Math.ceil(length)));

  function renderCell(xLabel: string, yLabel: string) {
    // Where two items share both labels, the first one is drawn.
    const item = data.find((each) => each.xLabel === xLabel && each.yLabel === yLabel);
    // The empty box holds the row's place so the dots below don't move up.
    if (!item) return <Box key={yLabel} {...CELL} />;
    const size = item.size === 'large' ? 12 : 8;
    const dot = (
      <Box
        width={size}
        height={size}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={item.color}
      />
    );
    const accessibilityLabel = `${xLabel} ${yLabel}: ${item.meaning}`;
    return onPressItem && !disableItem?.(item) ? (
      <Pressable
        key={yLabel}
        {...CELL}
        accessibilityLabel={accessibilityLabel}
        onPress={() => onPressItem(item)}
      >
        {dot}
      </Pressable>
    ) : (
      <Box
        key={yLabel}
        {...CELL}
        {...(item.size && { accessible: true, accessibilityRole: 'image', accessibilityLabel })}
      >
        {dot}
      </Box>
    );
  }

  // The label column has no header, so bottom alignment puts its rows level with the dots.
  return (
    <Row alignItems="flex-end">
      <Box minWidth={defaultYAxisWidth} pr={0.5}>
        {yAxisLabels.map((label) => (
          <Box key={label} height={ROW_HEIGHT} justifyContent="center">
            <Text.CaptionRegular numberOfLines={1}>{label}</Text.CaptionRegular>
          </Box>
        ))}
      </Box>
      {xAxisLabels.map((xLabel) => (
        <Box key={xLabel} flex={1}>
          <Box {...CELL} height={headerHeight} mb={0.5} pointerEvents="none">
            <Box width={LABEL_ROOM} alignItems="center" style={TURNED}>
              <Text.CaptionRegular
                color="qz-color-text-default"
                numberOfLines={1}
                onLayout={({ nativeEvent }) => fit(nativeEvent.layout.width)}
              >
                {xLabel}
              </Text.CaptionRegular>
            </Box>
          </Box>
          {yAxisLabels.map((yLabel) => renderCell(xLabel, yLabel))}
        </Box>
      ))}
    </Row>
  );
}
