/*
 * Renders its children in one of three text styles from `TextConfig`, with a default for the
 * style, color, weight and size. The size arrives as a name and goes through `getFontSize` before
 * it reaches the text component.
 */
import type { ReactNode } from 'react';
import { type FontSizeName, getFontSize } from '../fonts/fontStyles';
import { TextConfig } from '../text/TextConfig';
import type { TextWeight } from '../text/TextStyleProps';
import type { ColorName } from '../tokens/ColorName';

interface Props {
  wrapper?: 'ParagraphLarge' | 'CaptionRegular' | 'LabelRegular';
  color?: ColorName;
  weight?: TextWeight;
  size?: FontSizeName;
  children?: ReactNode;
}

/** Shows an amount or another number in the text style `wrapper`. */
export function Value_Deprecated({
  wrapper = 'ParagraphLarge',
  color = 'qz-color-text-default',
  weight = 'medium',
  size = 'regular',
  children,
}: Props) {
  const Style = TextConfig[wrapper];
  return (
    <Style color={color} weight={weight} size={getFontSize(size)}>
      {children}
    </Style>
  );
}
