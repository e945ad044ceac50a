import type { DimensionValue, ViewStyle } from 'react-native';
import type { OpacityName, RadiusName } from '../tokens/TokenName';
import type { ColorName } from '../tokens/ColorName';
import type { ShadowName } from './shadows';

/** Margins and paddings in base units, which are 8 px by default. */
export interface SpacingProps {
  m?: number | undefined;
  mh?: number | undefined;
  mv?: number | undefined;
  mt?: number | undefined;
  mb?: number | undefined;
  ml?: number | undefined;
  mr?: number | undefined;
  p?: number | undefined;
  ph?: number | undefined;
  pv?: number | undefined;
  pt?: number | undefined;
  pb?: number | undefined;
  pl?: number | undefined;
  pr?: number | undefined;
}

/** Border widths in px. */
export interface BorderWidthProps {
  b?: number | undefined;
  bt?: number | undefined;
  bb?: number | undefined;
  bl?: number | undefined;
  br?: number | undefined;
}

export interface CornerRadii {
  topLeft?: RadiusName;
  topRight?: RadiusName;
  bottomRight?: RadiusName;
  bottomLeft?: RadiusName;
}

export type BorderRadiusValue = RadiusName | CornerRadii;

export interface ViewLayoutProps extends SpacingProps, BorderWidthProps {
  borderWidth?: number | undefined;
  borderColor?: ColorName | undefined;
  borderStyle?: ViewStyle['borderStyle'] | undefined;
  borderRadius?: BorderRadiusValue | undefined;
  /** The name of a shadow, or `true` for the default one. */
  shadow?: ShadowName | boolean | undefined;
  position?: ViewStyle['position'] | undefined;
  display?: ViewStyle['display'] | undefined;
  top?: DimensionValue | undefined;
  bottom?: DimensionValue | undefined;
  left?: DimensionValue | undefined;
  right?: DimensionValue | undefined;
  width?: DimensionValue | undefined;
}

/**
 * The layout properties of `Box`, `Row` and `Pressable`. Sizes such as `height` are in px. Gaps,
 * margins and paddings are in base units, which are 8 px by default.
 */
export interface LayoutProps extends ViewLayoutProps {
  height?: DimensionValue | undefined;
  minWidth?: DimensionValue | undefined;
  maxWidth?: DimensionValue | undefined;
  minHeight?: DimensionValue | undefined;
  maxHeight?: DimensionValue | undefined;
  flexBasis?: DimensionValue | undefined;
  zIndex?: number | undefined;
  gap?: number | undefined;
  rowGap?: number | undefined;
  columnGap?: number | undefined;
  flex?: number | undefined;
  flexDirection?: ViewStyle['flexDirection'] | undefined;
  flexGrow?: number | undefined;
  flexShrink?: number | undefined;
  flexWrap?: ViewStyle['flexWrap'] | undefined;
  alignItems?: ViewStyle['alignItems'] | undefined;
  alignSelf?: ViewStyle['alignSelf'] | undefined;
  alignContent?: ViewStyle['alignContent'] | undefined;
  justifyContent?: ViewStyle['justifyContent'] | undefined;
  overflow?: ViewStyle['overflow'] | undefined;
  backgroundColor?: ColorName | undefined;
  /** The background color if `backgroundColor` is absent. */
  color?: ColorName | undefined;
  opacity?: OpacityName | undefined;
}
