/*
 * Draws a horizontal strip of weeks, one flame per week, and opens it with the current week in the
 * centre. The completed week start dates go through `generateStreakWeeks`, and each resulting week
 * becomes one labelled item. The centring is pure arithmetic on the constants below, so the items
 * and the strip must be laid out with those same values.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box, Text, useTheme } from '~/component-library';
import { generateStreakWeeks, type StreakWeek } from '~/models/streaks/generateStreakWeeks';
import { formatDate } from '~/utilities/dates/formatDate';

const WIDTH = 46;
const GAP = 16;
const INSET = 24;
const STRIP = { gap: GAP, paddingHorizontal: INSET };

function StreakFlameIcon({ variant }: { variant: 'filled' | 'outline' }) {
  const { color } = useTheme();
  const isFilled = variant === 'filled';
  return (
    <Svg width={24} height={24} aria-hidden>
      <Path
        d="M12.3 2C13.2 6 19 8.7 19 15A7 7 0 0 1 5 15C5 12.3 6 10.2 7.8 8.7C8.1 10.2 8.7 11.1 9.6 11.4C9.3 7.8 9.9 4.4 12.3 2Z"
        strokeWidth={1.25}
        strokeLinecap="round"
        strokeLinejoin="round"
        // Uses the same colors in light and dark mode, because the backgrounds behind the icon do
        // not change either.
        fill={isFilled ? '#FFBF51' : 'none'}
        stroke={color(isFilled ? 'qz-color-icon-alwaysDark' : 'qz-color-icon-alwaysLight')}
      />
    </Svg>
  );
}

/**
 * Completion sets the fill and the flame, while the current week sets the ring, so the two can
 * combine freely. The border is transparent rather than absent on other weeks, which keeps all
 * circles the same size.
 */
const StreakWeekItem = ({ date, isCompleted, isCurrent }: StreakWeek) => (
  <Box
    width={WIDTH}
    gap={1}
    alignItems="center"
    accessible
    accessibilityRole="image"
    accessibilityLabel={`Week of ${formatDate(date, 'MMMM d')}, streak ${isCompleted ? '' : 'not '}completed${isCurrent ? ', current week' : ''}`}
  >
    <Box
      p={1.25}
      borderWidth={1}
      borderRadius="qz-dimension-border-radius-round"
      borderColor={isCurrent ? 'qz-color-fill-alwaysLight' : 'transparent'}
      backgroundColor={isCompleted ? 'qz-color-fill-alwaysLight' : 'qz-color-fill-track-alwaysDark'}
    >
      <StreakFlameIcon variant={isCompleted ? 'filled' : 'outline'} />
    </Box>
    <Text.CaptionRegular color="qz-color-text-alwaysLight">
      {formatDate(date, 'M/d')}
    </Text.CaptionRegular>
  </Box>
);

export function StreakWeeksScroller({
  completedWeekStartDates,
}: {
  completedWeekStartDates: readonly string[];
}) {
  const strip = useRef<ScrollViewInstance>(null);
  const weeks = generateStreakWeeks(completedWeekStartDates);
  // The centre of the current week, measured from the start of the strip. At index 2 it is 24 + 62
  // * 2 + 23 = 171, so a 300 wide view scrolls to 171 - 150 = 21. Early weeks, or an index of -1,
  // can give a negative offset, which `Math.max` turns into 0. The scroll waits for `onLayout`,
  // because the width of the view is unknown before that.
  const middle = INSET + (WIDTH + GAP) * weeks.findIndex(({ isCurrent }) => isCurrent) + WIDTH / 2;
  return (
    <ScrollView
      ref={strip}
      horizontal
      focusable
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={STRIP}
      onLayout={({ nativeEvent }) =>
        strip.current?.scrollTo({
          x: Math.max(0, middle - nativeEvent.layout.width / 2),
          animated: false,
        })
      }
    >
      {weeks.map((week) => (
        <StreakWeekItem key={week.date} {...week} />
      ))}
    </ScrollView>
  );
}
