/*
 * Draws a floating box with the date, total and group amounts of the chart point under the user's
 * finger. The wrapper reads the finger's position and the point's data from the net worth store
 * and renders nothing unless both are there. The box then places itself from the position, the
 * window's width and its own measured width.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, type ColorName, Row, Text } from '~/component-library';
import { chartInset } from '~/component-library/charts';
import {
  type TouchPointDisplayData,
  useNetWorthTabStore,
} from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { formatChartAmount } from '~/utilities/money/formatChartAmount';

const LIGHT = 'qz-color-text-alwaysLight';
const ROOM = 200;
const LIFT = 85;

interface Props {
  touchPointDisplayData: TouchPointDisplayData;
  touchedXPosition: number;
}

function TouchedDataPointBox({ touchPointDisplayData, touchedXPosition }: Props) {
  const { date, total, groups, chartTopPosition } = touchPointDisplayData;
  const { width } = useWindowDimensions();
  // Starts with the assumed width, since the real one is known only after the first layout.
  // `onLayout` then stores it, and the box moves if it turns out wider than `ROOM`.
  const [ownWidth, setOwnWidth] = useState(ROOM);
  // Centres the box on the finger as if it were 200 wide, then keeps it inside the window. In a
  // window 390 wide, a touch at 350 asks for 250 but is held at 190; if the box measures 260, it
  // is held at 130. A touch at 40 asks for -60 and gets 0. `pointerEvents` is off so that the box
  // does not take the touch from the chart below.
  const place = {
    position: 'absolute',
    zIndex: 10,
    pointerEvents: 'none',
    top: chartTopPosition - LIFT + chartInset.top,
    left: Math.max(0, Math.min(touchedXPosition - ROOM / 2, width - Math.max(ROOM, ownWidth))),
  } as const;
  // `toSorted` returns a new array, so the groups in the store keep their order while the highest
  // `stackOrder` comes first here. A total of 0 is shown; only an undefined one is left out.
  return (
    <Box
      style={place}
      p={1.5}
      gap={1}
      backgroundColor="qz-color-data-secondary"
      borderRadius="qz-dimension-border-radius-small"
      onLayout={({ nativeEvent }) => setOwnWidth(nativeEvent.layout.width)}
    >
      <Row justifyContent="space-between" gap={2}>
        <Text.Tracked color={LIGHT}>{DateTime.fromISO(date).toFormat('MMM dd, yyyy')}</Text.Tracked>
        {total !== undefined && (
          <Text.Tracked color={LIGHT}>{formatChartAmount(total)}</Text.Tracked>
        )}
      </Row>
      <Row gap={1}>
        {groups
          .toSorted((a, b) => b.stackOrder - a.stackOrder)
          .map(({ label, value, color }) => (
            <Box key={label} gap={0.5}>
              <Text.CaptionRegular color={LIGHT}>{label}</Text.CaptionRegular>
              <Row alignItems="center" gap={0.5}>
                {color !== undefined && (
                  <Box
                    width={8}
                    height={8}
                    borderRadius="qz-dimension-border-radius-round"
                    backgroundColor={color as ColorName}
                  />
                )}
                <Text.Tracked color={LIGHT}>{formatChartAmount(value)}</Text.Tracked>
              </Row>
            </Box>
          ))}
      </Row>
    </Box>
  );
}

/** A separate component, so that only the box re-renders while the finger moves over the chart. */
export function TouchedDataPointBoxWrapper() {
  const position = useNetWorthTabStore((state) => state.touchedXPosition);
  const point = useNetWorthTabStore((state) => state.touchPointDisplayData);
  // Compares with null, because 0 is a valid position at the left edge.
  return position === null || !point ? null : (
    <TouchedDataPointBox touchPointDisplayData={point} touchedXPosition={position} />
  );
}
