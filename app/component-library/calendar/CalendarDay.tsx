/*
 * Draws one day of the calendar as a pressable cell: a disc with the number, and a dot if the day
 * has a special meaning. It holds no state; the month works out the flags and passes them in. The
 * visual states can overlap, and the selected look wins over today and disabled.
 */
import { memo } from 'react';
import { formatDate } from '~/utilities/dates/formatDate';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { DOT } from './Legend';

interface Props {
  /**
   * The last two characters must be the day of the month: an ending of `07` is shown as 7. The
   * whole string goes to `onPress` unchanged.
   */
  day: string;
  isSelected: boolean;
  /** Whether the day has a ring, which marks the `date` property of `CalendarSheet`. */
  isRinged: boolean;
  /**
   * Tints the disc unless the day is selected. Screen readers get "Today" only if there is no
   * `note`, which takes its place.
   */
  isToday: boolean;
  isDisabled: boolean;
  dotColor: ColorName | undefined;
  /** The meaning of the dot, for screen readers. */
  note: string | undefined;
  /**
   * Takes the day as an argument, so that the month can share one function among its cells.
   */
  onPress: (day: string) => void;
}

/**
 * Also the height of the rows in `CalendarMonth`, so cells and rows stay in step.
 */
export const DAY_HEIGHT = 44;
/**
 * Leaves 2 px above and below the disc within the 44 px cell.
 */
const DISC = 40;

/**
 * `memo` skips cells whose props are unchanged, so moving the selection redraws two days instead
 * of the whole month. That works only while `onPress` stays the same function between renders.
 */
export const CalendarDay = memo(function CalendarDay({
  day,
  isSelected,
  isRinged,
  isToday,
  isDisabled,
  dotColor,
  note,
  onPress,
}: Props) {
  return (
    <Pressable
      flex={1}
      height={DAY_HEIGHT}
      alignItems="center"
      justifyContent="center"
      isDisabled={isDisabled}
      accessibilityLabel={formatDate(day, 'EEEE, MMMM d, yyyy')}
      accessibilityHint={note ?? (isToday ? 'Today' : undefined)}
      accessibilityState={{ selected: isSelected, disabled: isDisabled }}
      testID={`calendar-day-${day}`}
      onPress={() => onPress(day)}
    >
      <Box
        width={DISC}
        height={DISC}
        b={1}
        borderColor={isSelected || isRinged ? 'qz-color-border-bold' : 'transparent'}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={
          isSelected ? 'qz-color-fill-bold' : isToday ? 'qz-color-fill-accent' : undefined
        }
        alignItems="center"
        justifyContent="center"
      >
        <Text.ParagraphLarge
          // Limits the text size, because larger digits would not fit in the circle.
          maxFontSizeMultiplier={1.4}
          color={
            isSelected
              ? 'qz-color-text-inverse'
              : isDisabled
                ? 'qz-color-text-disabled'
                : 'qz-color-text-default'
          }
          opacity={isDisabled && !isSelected ? 'qz-utility-opacity-state-disabled' : undefined}
        >
          {Number(day.slice(-2))}
        </Text.ParagraphLarge>
      </Box>
      {dotColor && (
        <Box
          position="absolute"
          bottom={0}
          width={DOT}
          height={DOT}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={dotColor}
        />
      )}
    </Pressable>
  );
});
