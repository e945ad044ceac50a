import { createElement } from 'react';
import { Box } from '../primitives/Box';
import type { SpacingProps } from '../styling/LayoutProps';
import { Text } from '../text/Text';
import type { ColorName } from '../tokens/ColorName';

export interface TextIconProps extends SpacingProps {
  text: string;
  /** The number of characters of `text` to show. */
  charCount?: number | undefined;
  /** The background color. */
  color?: ColorName | undefined;
  size?: number | undefined;
  textColor?: ColorName | undefined;
  rounded?: boolean | undefined;
  hasBorder?: boolean | undefined;
  borderColor?: ColorName | undefined;
  /** Has no effect. Declared only because callers such as `PlainServiceLogo` pass it. */
  shadow?: boolean | undefined;
}

function getTextStyle(size: number) {
  if (size >= 64) return Text.HeadingXSmall;
  return size <= 24 ? Text.Tracked : Text.CaptionRegular;
}

function getRadius(size: number, isRounded: boolean) {
  if (isRounded) return 100;
  return size > 40 ? 10 : 6;
}

/** A colored tile with the first characters of a text, such as a grade or a number. */
export function TextIcon({
  text,
  charCount = 1,
  color,
  size = 40,
  textColor = 'white',
  rounded = false,
  hasBorder = false,
  borderColor,
  shadow: _,
  ...spacing
}: TextIconProps) {
  return (
    <Box
      width={size}
      height={size}
      backgroundColor={color}
      borderRadius={getRadius(size, rounded)}
      alignItems="center"
      justifyContent="center"
      {...(hasBorder && { b: 1, borderColor })}
      {...spacing}
    >
      {createElement(
        getTextStyle(size),
        // The tile does not grow with the system's text size, so its text must not grow, either.
        { weight: 'demibold', align: 'center', color: textColor, allowFontScaling: false },
        Array.from(text).slice(0, charCount).join(''),
      )}
    </Box>
  );
}
