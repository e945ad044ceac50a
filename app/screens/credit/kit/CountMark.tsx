import { Box, type ColorName, Text, useTheme } from '~/component-library';

interface Props {
  count: number;
  color: ColorName;
  sign?: '+' | '-';
  /** How much of its opacity the colour has lost. */
  fade?: number;
}

/** A count above a timeline's tick. For none it only keeps its room. */
export function CountMark({ count, color, sign, fade = 0 }: Props) {
  const theme = useTheme();
  // White figures would be lost on a pale ground.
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
