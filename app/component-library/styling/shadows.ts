import type { ViewStyle } from 'react-native';

// The vertical offset in px, the blur in px and the opacity of each shadow.
const SHADOWS = {
  shadow03: [2, 8, 0.08],
  shadow06: [4, 12, 0.1],
  shadow08: [4, 16, 0.12],
  shadow12: [4, 16, 0.2],
  card: [4, 20, 0.03],
  large: [8, 32, 0.16],
  largeNegative: [-8, 32, 0.16],
  small: [1, 4, 0.08],
} as const;

export type ShadowName = keyof typeof SHADOWS;

const DEFAULT_SHADOW = 'card';

function toBoxShadow(name: ShadowName | true): string {
  const [y, blur, opacity] = SHADOWS[name === true ? DEFAULT_SHADOW : name];
  return `0px ${y}px ${blur}px rgba(0,0,0,${opacity})`;
}

export const shadowToCss = (name: ShadowName | true): string => `box-shadow: ${toBoxShadow(name)}`;

/**
 * Returns a shadow as a native style. Turns off `elevation`, because Android would draw a second
 * shadow for it.
 */
export const shadowToStyle = (name: ShadowName | true): ViewStyle => ({
  boxShadow: toBoxShadow(name),
  elevation: 0,
});
