/*
 * Draws the number keys and turns touches into new values. A touch on a key goes to the keyboard,
 * which asks pressKey for the next value, reports it through onChange and returns whether the key
 * should flash. The value itself belongs to the caller.
 */
import { useRef } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {
  Arrow_Deprecated,
  Box,
  BoxAnimated,
  Pressable,
  Row,
  Text,
  useMediaQueries,
  useTheme,
} from '~/component-library';
import { BACKSPACE, POINT, pressKey } from '~/models/budget/keyboardValue';

/**
 * The order is the layout: each key takes a third of the width, so the row wraps after every third
 * one.
 */
const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', POINT, '0', BACKSPACE];
/**
 * Names for keys whose own value would not read well aloud. The digits are missing here and fall
 * back to their value.
 */
const SPOKEN: Record<string, string> = { [POINT]: 'Decimal point', [BACKSPACE]: 'Backspace' };
const HALF_FLASH = { duration: 200, easing: Easing.linear };
const THIRD = '33.33%';

/**
 * A key of the keyboard. `onTouch` returns false if the key is not allowed, so it does not flash.
 */
function Key({ value, onTouch }: { value: string; onTouch: () => boolean }) {
  const isSmall = useMediaQueries().mediaHeight === 'small';
  const isDark = useTheme().colorScheme === 'dark';
  const flash = useSharedValue(0);
  const flashStyle = useAnimatedStyle(() => ({ opacity: flash.get() }));
  // Remembers that onPressIn has already typed the key, so the onPress that follows the same touch
  // does not type it again.
  const wasTouched = useRef(false);
  const Label = isSmall ? Text.HeadingXXSmall : Text.HeadingSmall;
  const height = isSmall ? 48 : 56;

  // Calls onTouch first, since its result decides about the flash. The flash takes 200 ms to
  // appear and 200 ms to fade.
  const type = (): void => {
    if (onTouch()) flash.set(withSequence(withTiming(1, HALF_FLASH), withTiming(0, HALF_FLASH)));
  };

  return (
    <Pressable
      width={THIRD}
      height={height}
      alignItems="center"
      justifyContent="center"
      pressedStyle="none"
      accessibilityLabel={SPOKEN[value] ?? value}
      onPressIn={() => {
        wasTouched.current = true;
        type();
      }}
      // Types the digit for screen readers, because they call `onPress` without calling `onPressIn`
      // first.
      onPress={() => {
        if (!wasTouched.current) type();
        // Cleared so that a later onPress without onPressIn types again.
        wasTouched.current = false;
      }}
    >
      <BoxAnimated
        position="absolute"
        width={height}
        height={height}
        backgroundColor={isDark ? 'qz-color-fill-accent' : 'gray100'}
        style={[{ borderRadius: 8 }, flashStyle]}
      />
      {value === BACKSPACE ? (
        <Arrow_Deprecated type="chevron" direction="left" />
      ) : (
        <Label weight="medium">{value}</Label>
      )}
    </Pressable>
  );
}

interface Props {
  value: string;
  onChange: (value: string) => void;
  shakeNumbers: () => void;
  allowZero: boolean;
  allowDecimal: boolean;
}

export function Keyboard({ value, onChange, shakeNumbers, allowZero, allowDecimal }: Props) {
  // Reports the result to the caller even when the key is refused or the display shakes, so
  // pressKey alone decides what the value becomes.
  const touch = (key: string): boolean => {
    const result = pressKey(value, key, allowZero);
    if (result.shakes) shakeNumbers();
    onChange(result.value);
    return result.flashes;
  };

  return (
    <Row wrap width="100%">
      {KEYS.map((key) =>
        key === POINT && !allowDecimal ? (
          <Box key={key} width={THIRD} />
        ) : (
          <Key key={key} value={key} onTouch={() => touch(key)} />
        ),
      )}
    </Row>
  );
}
