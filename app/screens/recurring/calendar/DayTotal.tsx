/*
 * Renders the small colored label with a day's total of charges or income. The type of total and
 * whether the day is in the future select the colors, and the width of the window selects the text
 * size.
 */
import { Box, Text, useMediaQueries } from '~/component-library';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';

interface Props {
  /**
   * Can be negative, because the calendar's income amounts are below zero. The label drops the
   * sign.
   */
  total: number;
  totalType: 'charge' | 'payroll';
  isFuture: boolean;
}

/** Reduces the letter spacing, so that a total like "$4.26k" fits into a day of the calendar. */
const TIGHT = { letterSpacing: -0.4 };
const NARROW_SIZE = 11;

const light = 'qz-color-text-alwaysLight';

/**
 * Each entry lists the fill, border and text color, in the order in which `DayTotal` destructures
 * them.
 */
const LOOKS = {
  payroll: ['qz-color-fill-semantic-success', 'qz-color-fill-semantic-success', light],
  expected: ['qz-color-fill-default', 'qz-color-data-secondary', 'qz-color-text-data'],
  charge: ['qz-color-data-secondary', 'qz-color-data-secondary', light],
} as const;

export function DayTotal({ total, totalType, isFuture }: Props) {
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  // Only charges have a separate look for future days. Future income keeps the payroll colors.
  const [fill, border, text] = LOOKS[totalType === 'charge' && isFuture ? 'expected' : totalType];
  return (
    <Box
      height={20}
      b={1}
      borderRadius="qz-dimension-border-radius-small"
      justifyContent="center"
      backgroundColor={fill}
      borderColor={border}
    >
      <Text.CaptionRegular
        weight="demibold"
        align="center"
        numberOfLines={1}
        color={text}
        allowFontScaling={false}
        size={isNarrow ? NARROW_SIZE : undefined}
        style={TIGHT}
      >
        {formatScaledAmount(Math.abs(total))}
      </Text.CaptionRegular>
    </Box>
  );
}
