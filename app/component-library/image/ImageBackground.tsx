/*
 * Wraps the styled image background: layout properties become the style through `toImageStyle`,
 * while a color token tints the picture through `imageStyle`.
 */
import { type ComponentProps, memo } from 'react';
import type { ImageBackground as HostImageBackground } from '../primitives/ImageBackground';
import { Styled } from '../primitives/Styled';
import type { ShorthandProps } from '../styling/toShorthandStyle';
import { useTheme } from '../theme/useTheme';
import { IMAGE_LAYOUT_PROPS, type ImageLayoutProps, toImageStyle } from './imageLayout';

const Background = Styled.ImageBackground<ImageLayoutProps>(null, toImageStyle, {
  displayName: 'ImageBackground.Picture',
  styleProps: IMAGE_LAYOUT_PROPS,
});

type HostProps = ComponentProps<typeof HostImageBackground>;

export type ImageBackgroundProps = Omit<HostProps, keyof ImageLayoutProps | 'borderColor'> &
  ImageLayoutProps &
  ShorthandProps;

/**
 * An image behind its children, with the layout properties and color tokens of the design system.
 */
export const ImageBackground = memo(function ImageBackground({
  color,
  imageStyle,
  ...props
}: ImageBackgroundProps) {
  const { color: resolve } = useTheme();
  // The tint comes first in the array, so a `tintColor` in the caller's `imageStyle` wins. Without
  // a color, `imageStyle` passes through unchanged and no new array is created.
  return (
    <Background
      {...(props as HostProps)}
      imageStyle={color == null ? imageStyle : [{ tintColor: resolve(color) }, imageStyle]}
    />
  );
});
