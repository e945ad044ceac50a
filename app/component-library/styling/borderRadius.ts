/*
 * Turns a radius, either one value or an object with values for the corners, into CSS text or a
 * native style. Both functions look up the numbers with `theme.borderRadius` and share one table
 * of corner names, and both skip corners that are null or undefined.
 */
import type { ViewStyle } from 'react-native';
import type { Theme } from '../theme/Theme';
import type { BorderRadiusValue, CornerRadii } from './LayoutProps';

const CORNERS = [
  ['topLeft', 'top-left', 'borderTopLeftRadius'],
  ['topRight', 'top-right', 'borderTopRightRadius'],
  ['bottomRight', 'bottom-right', 'borderBottomRightRadius'],
  ['bottomLeft', 'bottom-left', 'borderBottomLeftRadius'],
] as const;

const isPerCorner = (radius: BorderRadiusValue): radius is CornerRadii =>
  typeof radius === 'object';

export function borderRadiusToCss(radius: BorderRadiusValue, theme: Theme): string {
  if (!isPerCorner(radius)) return `border-radius: ${theme.borderRadius(radius)}px;`;
  return CORNERS.map(([corner, css]) => {
    const value = radius[corner];
    // A corner of 0 is still written. If no corner is set, the whole text is empty.
    return value == null ? '' : `border-${css}-radius: ${theme.borderRadius(value)}px;`;
  }).join('');
}

export function borderRadiusToStyle(
  radius: BorderRadiusValue | null | undefined,
  theme: Theme,
): ViewStyle | undefined {
  if (radius == null) return undefined;
  if (!isPerCorner(radius)) return { borderRadius: theme.borderRadius(radius) };
  const style: { -readonly [Key in (typeof CORNERS)[number][2]]?: number } = {};
  for (const [corner, , key] of CORNERS) {
    const value = radius[corner];
    if (value != null) style[key] = theme.borderRadius(value);
  }
  // An object without a set corner counts as no radius, so callers never get an empty style.
  return Object.keys(style).length > 0 ? style : undefined;
}
