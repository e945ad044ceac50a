/*
 * Centers a glyph in a square of 24 px, turns it if needed, and makes it pressable only when there
 * is a handler. The square has the same size for every type, even for an empty placeholder, so
 * rows stay aligned.
 */
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import type { ColorName } from '../tokens/ColorName';
import { IndicatorGlyph, type IndicatorType } from './IndicatorGlyph';

interface Props {
  type?: IndicatorType;
  /** Only applies to arrows and chevrons. */
  direction?: 'right' | 'left' | 'up' | 'down';
  color?: ColorName;
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/**
 * Angles are relative to a glyph that points right, and positive ones turn clockwise, so `down` is
 * 90 degrees.
 */
const ROTATIONS = { left: '-180deg', up: '-90deg', down: '90deg', right: undefined };
const PRESS_FRAME = { borderWidth: 2, borderColor: 'transparent', borderRadius: 28 };

/**
 * The icon at the end of a row, such as a chevron. With `onPress`, the icon is a separate button.
 */
export function Indicator_Deprecated({
  type = 'chevron',
  direction = 'right',
  color = 'qz-color-icon-default',
  onPress,
  accessibilityLabel,
  accessibilityHint,
}: Props) {
  // Other types ignore the direction: a gear with `left` stays upright.
  const rotate = type === 'arrow' || type === 'chevron' ? ROTATIONS[direction] : undefined;
  const box = (
    <Box
      width={24}
      height={24}
      alignItems="center"
      justifyContent="center"
      style={rotate ? { transform: [{ rotate }] } : undefined}
    >
      <IndicatorGlyph type={type} color={color} />
    </Box>
  );
  // Without a handler there is no nested button that could take the touch from an enclosing row.
  if (!onPress) return box;
  return (
    <Box style={PRESS_FRAME}>
      <Pressable {...{ onPress, accessibilityLabel, accessibilityHint }} hitSlop={8}>
        {box}
      </Pressable>
    </Box>
  );
}
