/*
 * Draws the text of a button in the size that `buttonMetrics` gives for it.
 */
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { buttonFontSize, buttonLineHeight, type ButtonSize } from './buttonMetrics';
import { mayWrap } from './mayWrap';

const STYLES = {
  medium: Text.ParagraphRegular,
  large: Text.ParagraphLarge,
  xLarge: Text.LabelLarge,
} as const;

interface Props {
  textColor: ColorName;
  size: ButtonSize;
  label: string;
}

/**
 * Asks `mayWrap` the same question as `Button`, so a second line is allowed exactly when the
 * button can grow to hold it.
 */
export function Label({ textColor, size, label }: Props) {
  // Supplies the base style; the font size and line height below override its own.
  const Style = STYLES[size];
  return (
    <Style
      color={textColor}
      weight="medium"
      size={buttonFontSize[size]}
      lineHeight={buttonLineHeight[size]}
      align="center"
      numberOfLines={mayWrap(label) ? 2 : 1}
    >
      {label}
    </Style>
  );
}
