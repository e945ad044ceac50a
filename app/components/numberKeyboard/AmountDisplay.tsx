/*
 * Draws the typed amount as a dollar sign, grouped whole dollars and up to two decimal digits, and
 * shakes the row when the shared value runs from 0 to 1. The raw string stays the source for the
 * accessibility label, while the visible text is built from its split parts.
 */
import { StyleSheet } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Row, RowAnimated, Text } from '~/component-library';
import { POINT, splitValue } from '~/models/budget/keyboardValue';
import { Decimal, DIM } from './Decimal';

interface Props {
  value: string;
  /**
   * If true, the 0 shown for an empty value has full opacity, because zero is then an amount the
   * user may enter. Otherwise it is dimmed like a placeholder.
   */
  allowZero: boolean;
  hasError: boolean;
  /** Goes from 0 to 1 while the amount shakes. */
  shake: SharedValue<number>;
}

export function AmountDisplay({ value, allowZero, hasError, shake }: Props) {
  // The two entries after decimalIndex fill the decimal places. For 1205.7 they are 7 and
  // undefined, and the undefined one appears as a faint 0.
  const { values, decimalIndex, numbers } = splitValue({ value });
  // Puts a comma wherever a multiple of three digits remains: 1234567 becomes 1,234,567. The \B
  // prevents a comma before the first digit, so 123 stays as it is.
  const dollars = numbers
    .map(({ text }) => text)
    .join('')
    .replace(POINT, '')
    .replace(/\B(?=(\d{3})+$)/g, ',');
  const color = hasError ? 'orange700' : undefined;
  // The offset is 0 at both ends, so the row rests in its normal place before and after a shake.
  // In between it swings 16 px to either side.
  const shaking = useAnimatedStyle(() => ({
    transform: [
      {
        translateX: interpolate(shake.get(), [0, 0.2, 0.4, 0.6, 0.8, 1], [0, 16, -16, 16, -16, 0]),
      },
    ],
  }));

  return (
    <RowAnimated
      // Leaves enough height for large text, because Android makes a text tiny if its line is
      // higher than its container.
      minHeight={80}
      alignItems="center"
      justifyContent="center"
      style={shaking}
      accessible
      accessibilityLiveRegion="polite"
      accessibilityLabel={`$${value || 0}`}
    >
      <Text.HeadingRegular lineHeight={38} color={color} style={styles.DollarSign}>
        $
      </Text.HeadingRegular>
      {value === '' ? (
        <Text.HeadingXLarge
          size={56}
          lineHeight={72}
          color={color}
          style={allowZero ? undefined : DIM}
        >
          0
        </Text.HeadingXLarge>
      ) : (
        <Text.HeadingXXLarge
          size={56}
          lineHeight={74}
          color={color}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.Dollars}
        >
          {dollars}
        </Text.HeadingXXLarge>
      )}
      {decimalIndex >= 0 && (
        <Row top={-10}>
          <Decimal char={values[decimalIndex + 1]?.text} charSize={28} hasError={hasError} />
          <Decimal char={values[decimalIndex + 2]?.text} charSize={28} hasError={hasError} />
        </Row>
      )}
    </RowAnimated>
  );
}

/**
 * Dollars may shrink within the row, so a long amount gets a smaller font instead of pushing the
 * decimals out.
 */
const styles = StyleSheet.create({
  Dollars: { flexShrink: 1 },
  DollarSign: { alignSelf: 'flex-start', top: 12, marginRight: 4 },
});
