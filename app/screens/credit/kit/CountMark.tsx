import { Box, type ColorName, Text, useTheme } from '~/component-library';

interface Props {
  count: number;
  color: ColorName;
  sign?: '+' | '-';
  /** How much of the color's opacity to remove, from 0 to 1. */
  fade?: number;
}

/**
 * Shows how many entries a month or year of the timeline has. A 0 is invisible, but takes up the
 * same space.
 */
export function CountMark({ count, color, sign, fade = 0 }: Props) {
  const theme = useTheme();
  // White numbers would be unreadable on a pale background.
  const isPale = fade > 0 || sign === '-';
  return (
    <Box
      minWidth={sign ? 28 : 20}
      minHeight={sign ? 28 : 26}
      alignItems="center"
      justifyContent="center"
      borderRadius="qz-dimension-border-radius-small"
      style={count > 0 && { backgroundColor: theme.fade(color, fade) }}
    >
      {count > 0 && (
        <Text.CaptionRegular
          weight="medium"
          color={isPale ? 'qz-color-text-default' : 'qz-color-text-alwaysLight'}
        >
          {sign}
          {count}
        </Text.CaptionRegular>
      )}
    </Box>
  );
}
