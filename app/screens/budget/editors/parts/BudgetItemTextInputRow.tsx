import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  ButtonIcon,
  type ColorName,
  Row,
  TextInputBase,
  useKeyboardVisible,
} from '~/component-library';
import { fitFontSize } from '~/component-library/input/fitFontSize';
import { readAmount } from '~/component-library/input/readAmount';
import { getTextScale } from '~/component-library/text/getTextScale';

export interface InputRowProps {
  amount: number;
  formattedAmount: string;
  handleDecrement: () => void;
  handleIncrement: () => void;
  handleInputChange: (text: string) => void;
  color?: ColorName | undefined;
}

const FONT_SIZE = 36;
const MAX_SCALE = 1.25;
/** The height of a line of text on Android, as a multiple of the font size. */
const LINE_HEIGHT = 1.44;

/**
 * The margin at each end of the field's underline, in units of 8 px. A long amount needs a longer
 * underline, so its margin is `LEAST_ROOM`.
 */
const ROOM = 5;
const LEAST_ROOM = 1;

const isTooLong = (text: string, width: number): boolean =>
  fitFontSize(text, {
    fontSize: FONT_SIZE,
    width: Math.max(0, width - 2 * 8 * ROOM),
    maxScale: MAX_SCALE,
  }) < FONT_SIZE;

export function BudgetItemTextInputRow(props: InputRowProps) {
  const { amount, formattedAmount, handleDecrement, handleIncrement, handleInputChange } = props;
  // Shows the amount in whole dollars. Typed cents stay until the field loses the focus, or until
  // something else changes the amount.
  const [typed, setTyped] = useState('');
  const text = readAmount(typed) === amount ? typed : formattedAmount;
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // The focus alone does not show that the user is typing. On Android, the Back button closes the
  // keyboard, but the field keeps the focus.
  const isKeyboardVisible = useKeyboardVisible();
  const isTyping = isFocused && (isKeyboardVisible || Platform.OS === 'web');
  useEffect(() => {
    opacity.set(withTiming(isTyping ? 0 : 1, { duration: 250 }));
  }, [isTyping, opacity]);

  return (
    <Row pt={2} pb={4} ph={3} alignItems="center" backgroundColor="qz-color-fill-default">
      <BoxAnimated style={fading}>
        <ButtonIcon
          icon="remove"
          variant="subtle"
          accessibilityLabel="Decrease budget amount"
          onPress={handleDecrement}
        />
      </BoxAnimated>
      <Box flex={1} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {/* This margin is the same for all amounts, so that the field keeps its size. After a
            change of size, Android selects the whole text, and the next key replaces it. */}
        <Box mh={LEAST_ROOM}>
          <TextInputBase
            type="currency"
            accessibilityLabel="Budget amount"
            value={text}
            onChange={(next) => {
              setTyped(next);
              handleInputChange(next);
            }}
            onFocus={() => setIsFocused(true)}
            onBlur={() => {
              setIsFocused(false);
              setTyped('');
            }}
            returnKeyType="done"
            selectTextOnFocus
            fontSize={FONT_SIZE}
            minHeight={Math.ceil(FONT_SIZE * LINE_HEIGHT * getTextScale(MAX_SCALE))}
            textAlign="center"
            color={props.color ?? 'qz-color-text-data'}
          />
        </Box>
        <Box
          mh={isTooLong(text, width) ? LEAST_ROOM : ROOM}
          height={2}
          backgroundColor={isFocused ? 'qz-color-border-bold' : 'qz-color-border-default'}
        />
      </Box>
      <BoxAnimated style={fading}>
        <ButtonIcon
          icon="add"
          variant="subtle"
          accessibilityLabel="Increase budget amount"
          onPress={handleIncrement}
        />
      </BoxAnimated>
    </Row>
  );
}
