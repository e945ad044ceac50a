/*
 * Defines the layout properties shared by the image components and converts them to a style. The
 * list of names tells `Styled` which properties are style input, and `toImageStyle` computes the
 * values with the theme.
 */
import type { DimensionValue, ImageStyle } from 'react-native';
import { borderRadiusToStyle } from '../styling/borderRadius';
import type { StyleRecord } from '../styling/cssToStyle';
import type { BorderRadiusValue } from '../styling/LayoutProps';
import type { Theme } from '../theme/Theme';
import type { ColorName } from '../tokens/ColorName';

/** The properties that the design system adds to React Native's image. */
export interface ImageLayoutProps {
  /** The default for `width` and `height`, in px. */
  size?: number | undefined;
  width?: DimensionValue | undefined;
  height?: DimensionValue | undefined;
  /** Replaces the color of all opaque pixels. */
  color?: ColorName | undefined;
  bgcolor?: ColorName | undefined;
  borderRadius?: BorderRadiusValue | undefined;
  position?: ImageStyle['position'] | undefined;
  /**
   * For the four offsets, `null` means the same as absent.
   */
  top?: DimensionValue | null | undefined;
  right?: DimensionValue | null | undefined;
  bottom?: DimensionValue | null | undefined;
  left?: DimensionValue | null | undefined;
  zIndex?: number | undefined;
  transform?: ImageStyle['transform'] | undefined;
  flex?: number | undefined;
  overflow?: ImageStyle['overflow'] | undefined;
  alignSelf?: ImageStyle['alignSelf'] | undefined;
}

/**
 * `satisfies` rejects a name that is not in `ImageLayoutProps`, but does not report one that is
 * missing here. Add a new property to both.
 */
export const IMAGE_LAYOUT_PROPS = [
  'size',
  'width',
  'height',
  'color',
  'bgcolor',
  'borderRadius',
  'position',
  'top',
  'right',
  'bottom',
  'left',
  'zIndex',
  'transform',
  'flex',
  'overflow',
  'alignSelf',
] as const satisfies readonly (keyof ImageLayoutProps)[];

/**
 * `size` only fills in a missing side: size 32 with height 20 gives 32 by 20. A `flex` of 0
 * becomes `undefined`. `color` is left out because the components turn it into a tint themselves.
 */
export const toImageStyle = (props: ImageLayoutProps, theme: Theme): StyleRecord => ({
  width: props.width ?? props.size,
  height: props.height ?? props.size,
  backgroundColor: props.bgcolor && theme.color(props.bgcolor),
  position: props.position,
  top: props.top ?? undefined,
  right: props.right ?? undefined,
  bottom: props.bottom ?? undefined,
  left: props.left ?? undefined,
  zIndex: props.zIndex,
  transform: props.transform,
  flex: props.flex || undefined,
  overflow: props.overflow,
  alignSelf: props.alignSelf,
  ...borderRadiusToStyle(props.borderRadius, theme),
});
