import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';
import { buttonFontSize, buttonLineHeight, type ButtonSize } from './buttonMetrics';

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

/** The one-line text of a button. */
export function Label({ textColor, size, label }: Props) {
  const Style = STYLES[size];
  return (
    <Style
      color={textColor}
      weight="medium"
      size={buttonFontSize[size]}
      lineHeight={buttonLineHeight[size]}
      numberOfLines={1}
    >
      {label}
    </Style>
  );
}
