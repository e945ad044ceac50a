/*
 * Collects declarations in a list where an unset property is undefined, which `toCSSString` leaves
 * out. Margins and paddings are the exception: all eight sides are written, with 0 as the last
 * fallback. Spacing is given in base units and converted with the theme, while border widths and
 * positions are plain lengths.
 */
import type { Theme } from '../theme/Theme';
import { baseToPxUnits } from './baseUnits';
import { borderRadiusToCss } from './borderRadius';
import { declare, declareLength } from './declare';
import type { ViewLayoutProps } from './LayoutProps';
import { shadowToCss } from './shadows';
import { toCSSString } from './toCSSString';

type Properties = ViewLayoutProps & { theme: Theme };

const BORDER_PROPS = [
  'b',
  'bb',
  'bl',
  'br',
  'bt',
  'borderStyle',
  'borderWidth',
  'borderColor',
] as const;

/**
 * Returns spacing, borders and position as CSS declarations. Their order matters, because later
 * ones override earlier ones: `borderWidth` overrides `b`.
 */
export function stylesToCss(properties: Properties): string {
  // `resolveLayout` removes `borderRadius` and `shadow` before its call, because it builds their
  // styles separately.
  const { theme, borderRadius, shadow } = properties;
  const { m, mh, mv, p, ph, pv } = properties;
  const space = (name: string, units: number) => declareLength(name, baseToPxUnits(units, theme));
  // A width of 0 counts as set, so `{ bt: 0 }` also writes the default border color.
  const hasBorder = BORDER_PROPS.some((name) => properties[name] != null);

  // For each side, the most specific property that is set wins, and 0 counts as set: `{ p: 2, ph:
  // 0 }` gives 2 units at the top and bottom and 0 at the left and right. The text for the radius
  // loses its last semicolon, because `toCSSString` adds one. If it is empty, it becomes
  // undefined, so no stray semicolon appears.
  return toCSSString([
    declareLength('border-width', properties.b),
    declareLength('border-bottom-width', properties.bb),
    declareLength('border-left-width', properties.bl),
    hasBorder
      ? `border-color: ${theme.color(properties.borderColor ?? 'qz-color-border-default')}`
      : undefined,
    borderRadius == null
      ? undefined
      : borderRadiusToCss(borderRadius, theme).replace(/;$/, '') || undefined,
    declare('border-style', properties.borderStyle),
    declareLength('border-width', properties.borderWidth),
    declareLength('bottom', properties.bottom),
    declareLength('border-right-width', properties.br),
    declareLength('border-top-width', properties.bt),
    declare('display', properties.display),
    declareLength('left', properties.left),
    declare('position', properties.position),
    declareLength('right', properties.right),
    space('margin-top', properties.mt ?? mv ?? m ?? 0),
    space('margin-bottom', properties.mb ?? mv ?? m ?? 0),
    space('margin-left', properties.ml ?? mh ?? m ?? 0),
    space('margin-right', properties.mr ?? mh ?? m ?? 0),
    space('padding-top', properties.pt ?? pv ?? p ?? 0),
    space('padding-bottom', properties.pb ?? pv ?? p ?? 0),
    space('padding-left', properties.pl ?? ph ?? p ?? 0),
    space('padding-right', properties.pr ?? ph ?? p ?? 0),
    shadow ? shadowToCss(shadow) : undefined,
    declareLength('top', properties.top),
    declareLength('width', properties.width),
  ]);
}
