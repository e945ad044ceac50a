/*
 * Wraps the styled native image: layout properties become a style through `toImageStyle`, and a
 * color token becomes a tint.
 */
import { type ComponentProps, memo } from 'react';
import type { Image as NativeImage } from 'react-native';
import { Styled } from '../primitives/Styled';
import type { ShorthandProps } from '../styling/toShorthandStyle';
import { useTheme } from '../theme/useTheme';
import { IMAGE_LAYOUT_PROPS, type ImageLayoutProps, toImageStyle } from './imageLayout';

const Picture = Styled.Image<ImageLayoutProps>(null, toImageStyle, {
  displayName: 'Image.Picture',
  styleProps: IMAGE_LAYOUT_PROPS,
});

type NativeProps = ComponentProps<typeof NativeImage>;

export type ImageProps = Omit<NativeProps, keyof ImageLayoutProps | 'borderColor'> &
  ImageLayoutProps &
  ShorthandProps;

/** React Native's image, with the layout properties and color tokens of the design system. */
export const Image = memo(function Image({ color, resizeMode = 'contain', ...props }: ImageProps) {
  const { color: resolve } = useTheme();
  // Without a color this stays `undefined`, and spreading it adds nothing, so a `tintColor` from
  // the caller survives. With a color, the tint is spread last and replaces it.
  const tint = color == null ? undefined : { tintColor: resolve(color) };
  return <Picture {...(props as NativeProps)} resizeMode={resizeMode} {...tint} />;
});
