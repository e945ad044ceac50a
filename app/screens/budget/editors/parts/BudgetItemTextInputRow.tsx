import { useEffect, useState } from 'react';
import { TextInput, type TextStyle } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  ButtonIcon,
  type ColorName,
  fontStyles,
  Row,
  useTheme,
} from '~/component-library';
import { fitFontSize } from '~/component-library/input/fitFontSize';
import { readBudgetAmount } from '~/models/budget/budgetAmounts';

export interface InputRowProps {
  amount: number;
  formattedAmount: string;
  handleDecrement: () => void;
  handleIncrement: () => void;
  handleInputChange: (text: string) => void;
  color?: ColorName | undefined;
}

const FIELD = {
  ...fontStyles.getFontStyle({ family: 'ZUDO Text', weight: 'medium' }),
  fontSize: 36,
  fontVariant: ['tabular-nums'],
  textAlign: 'center',
  width: '100%',
  padding: 0,
  // The rule under it shows the focus.
  outlineWidth: 0,
} satisfies TextStyle;

const MAX_SCALE = 1.2;

/** Between the field and each of its buttons, in base units. */
const ROOM = 5;
const LEAST_ROOM = 1;

/** A long amount first takes the room beside it, and gets smaller where that isn't enough. */
function fitAmount(text: string, width: number) {
  const fit = (room: number) =>
    fitFontSize(text, {
      fontSize: FIELD.fontSize,
      width: Math.max(0, width - 2 * 8 * room),
      maxScale: MAX_SCALE,
    });
  return fit(ROOM) === FIELD.fontSize
    ? { room: ROOM, fontSize: FIELD.fontSize }
    : { room: LEAST_ROOM, fontSize: fit(LEAST_ROOM) };
}

/**
 * The amount is shown to the dollar. While cents are typed their text stays: without its point,
 * "$12.50" would go on as $1,250.
 */
function useTypedText({ amount, formattedAmount, handleInputChange }: InputRowProps) {
  const [draft, setDraft] = useState('');
  return {
    // The buttons, the graph and the limits change the amount as well.
    text: readBudgetAmount(draft) === amount ? draft : formattedAmount,
    change: (text: string) => {
      const typed = readBudgetAmount(text);
      // A slip, such as onto "-" or a second point, must not cost the dollars.
      const isSlip = typed === null || (typed < 0 && amount >= 0);
      if (isSlip && /[\d.]/.test(text)) return;
      setDraft(text.includes('.') ? text : '');
      handleInputChange(text);
    },
    finish: () => setDraft(''),
  };
}

export function BudgetItemTextInputRow(props: InputRowProps) {
  const { handleDecrement, handleIncrement, color = 'qz-color-text-data' } = props;
  const { text, change, finish } = useTypedText(props);
  const theme = useTheme();
  const [isFocused, setIsFocused] = useState(false);
  const [width, setWidth] = useState(0);
  const { room, fontSize } = fitAmount(text, width);
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    opacity.set(withTiming(isFocused ? 0 : 1, { duration: 250 }));
  }, [isFocused, opacity]);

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
        <Box
          mh={room}
          bb={2}
          borderColor={isFocused ? 'qz-color-border-bold' : 'qz-color-border-default'}
        >
          <TextInput
            accessibilityLabel="Budget amount"
            value={text}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            onBlur={() => {
              setIsFocused(false);
              finish();
            }}
            keyboardType="numeric"
            returnKeyType="done"
            selectTextOnFocus
            maxFontSizeMultiplier={MAX_SCALE}
            style={[FIELD, { fontSize, color: theme.color(color) }]}
          />
        </Box>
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
