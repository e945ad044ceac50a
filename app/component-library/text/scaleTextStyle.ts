/*
 * Multiplies a text style's size, line height and letter spacing by a factor.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { StyleRecord } from '../styling/cssToStyle';

const SCALED = ['fontSize', 'lineHeight', 'letterSpacing'] as const;

export function scaleTextStyle(style: StyleProp<TextStyle>, scale: number): StyleProp<TextStyle> {
  if (scale === 1) return style;
  // Copies the style first, because flattening a single style can return the caller's own object.
  const flat: StyleRecord = { ...StyleSheet.flatten(style) };
  for (const name of SCALED) {
    const value = flat[name];
    if (typeof value === 'number') flat[name] = value * scale;
  }
  return flat as TextStyle;
}
