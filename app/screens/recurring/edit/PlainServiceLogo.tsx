import type { ImageSourcePropType } from 'react-native';
import { Box, type ColorName, Logo, TextIcon } from '~/component-library';

interface Props {
  image?: string | ImageSourcePropType | null | undefined;
  name: string;
  color?: ColorName | undefined;
  textColor?: ColorName | undefined;
  size?: number;
  shadow?: boolean;
  grayscale?: boolean;
  rounded?: boolean;
  hasBorder?: boolean;
  borderColor?: ColorName;
  useFallbackTextIcon?: boolean;
}

function getRadius(size: number, isRounded = false): number {
  if (isRounded) return 100;
  if (size > 40) return 10;
  return size <= 24 ? 4 : 6;
}

/** Shows `image` as a square tile, or the first letter of `name` if there is no image. */
export function PlainServiceLogo({
  image,
  name,
  color,
  textColor,
  size = 40,
  shadow = true,
  grayscale = false,
  useFallbackTextIcon = true,
  ...frame
}: Props) {
  if (!image) {
    const colors = grayscale
      ? ({ textColor: 'gray200', color: 'gray50' } as const)
      : { textColor, color };
    return (
      useFallbackTextIcon && (
        <TextIcon text={name} size={size} shadow={shadow} {...colors} {...frame} />
      )
    );
  }
  const borderRadius = getRadius(size, frame.rounded);
  return (
    <Box borderRadius={borderRadius} b={frame.hasBorder ? 1 : 0} borderColor={frame.borderColor}>
      <Logo
        source={image}
        size={frame.hasBorder ? size - 2 : size}
        isGrayscale={grayscale}
        borderRadius={borderRadius}
        // Fills the corners of the square in the browser, where `Logo` adds only a round white
        // background.
        backgroundColor="qz-color-fill-alwaysLight"
      />
    </Box>
  );
}
