/*
 * Renders one day of the calendar strip: its number in a disc, dots for its items and a dollar
 * badge if one of them is income. Today gets a filled disc with light text and dots. A screen
 * reader meets the outer box as one element with a composed label, while everything inside it is
 * hidden.
 */
import { DateTime } from 'luxon';
import { Box, type BoxProps, Row, Text } from '~/component-library';
import { DollarSign } from './DollarSign';
import {
  getCalendarDayAccessibilityLabel,
  type StripItem,
} from './getCalendarDayAccessibilityLabel';

interface Props extends Omit<BoxProps, 'children'> {
  date: DateTime;
  isToday: boolean;
  isPastDay: boolean;
  items?: readonly StripItem[] | undefined;
  fadePriorDays?: boolean;
}

/**
 * Income items count too, so a day with one paycheck and four bills still shows two dots.
 */
const MOST_DOTS = 2;
const CENTRED = { alignItems: 'center', justifyContent: 'center' } as const;
const disc = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });
/**
 * The first property works on iOS and the second on Android, so both are needed.
 */
const UNSPOKEN = {
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

export function AccessibleCalendarDay({
  date,
  isToday,
  isPastDay,
  items = [],
  fadePriorDays = false,
  ...layout
}: Props) {
  const isPayday = items.some(({ subscription }) => subscription.isIncome);
  // If today is March 3, days up to the end of March 17 keep the default colour, and March 18
  // onwards fades when `fadePriorDays` is set.
  const isFar = date > DateTime.now().plus({ weeks: 2 }).endOf('day');
  const color =
    fadePriorDays && (isPastDay || isFar) ? 'qz-color-text-disabled' : 'qz-color-text-default';
  // Past days are skipped by screen readers altogether, so no label is built for them.
  const exposure = isPastDay
    ? UNSPOKEN
    : ({
        accessible: true,
        accessibilityRole: 'image',
        accessibilityLabel: getCalendarDayAccessibilityLabel({ isToday, isPayday, date, items }),
      } as const);

  // `layout` is spread last on the outer box, so box props from the caller override the height and
  // alignment set here.
  return (
    <Box height={36} {...CENTRED} {...exposure} {...layout}>
      <Box
        {...disc(40)}
        {...CENTRED}
        {...UNSPOKEN}
        color={isToday ? 'qz-color-data-secondary' : undefined}
      >
        <Text.ParagraphRegular
          weight="medium"
          maxFontSizeMultiplier={1.3}
          color={isToday ? 'qz-color-text-alwaysLight' : color}
        >
          {date.day}
        </Text.ParagraphRegular>
        <Row position="absolute" bottom={5}>
          {items.slice(0, MOST_DOTS).map((_, dot) => (
            <Box
              key={dot}
              {...disc(4)}
              mh={0.125}
              color={isToday ? 'qz-color-fill-alwaysLight' : 'qz-color-data-primary'}
            />
          ))}
        </Row>
        {isPayday && (
          <Box
            position="absolute"
            top={4}
            right={-4}
            {...disc(15)}
            {...CENTRED}
            color="qz-color-fill-semantic-success"
          >
            <DollarSign />
          </Box>
        )}
      </Box>
    </Box>
  );
}
