/*
 * Draws one decimal place and animates it when its digit changes. The digit is the key of the box,
 * so a new digit mounts a new box, and that is what starts the entering and exiting animations.
 */
import { FadeInUp, FadeOutDown } from 'react-native-reanimated';
import { BoxAnimated, Text, useReducedMotion } from '~/component-library';

const SPRING_MS = 1000;
/**
 * Also used by AmountDisplay, so the placeholder zeros on both sides of the point look equally
 * faint.
 */
export const DIM = { opacity: 0.2 };

interface Props {
  char: string | undefined;
  charSize: number;
  hasError: boolean;
}

/** A digit after the decimal point. Shows a faint 0 until the user types the digit. */
export function Decimal({ char, charSize, hasError }: Props) {
  const moves = !useReducedMotion();
  return (
    <BoxAnimated
      key={char ?? 'none'}
      entering={moves ? FadeInUp.springify(SPRING_MS) : undefined}
      exiting={moves ? FadeOutDown.springify(SPRING_MS) : undefined}
    >
      <Text.HeadingRegular
        size={charSize}
        color={hasError ? 'orange800' : undefined}
        style={char ? undefined : DIM}
      >
        {char ?? '0'}
      </Text.HeadingRegular>
    </BoxAnimated>
  );
}
