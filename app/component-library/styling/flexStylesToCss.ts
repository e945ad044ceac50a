import { Platform } from 'react-native';
import type { Theme } from '../theme/Theme';
import { baseToPxUnits } from './baseUnits';
import { declare, declareLength } from './declare';
import type { LayoutProps } from './LayoutProps';
import { toCSSString } from './toCSSString';

type Properties = LayoutProps & { theme: Theme };

// Uses `clip` in a browser. There, focusing a control can scroll content that is only `hidden`, and
// users could not scroll it back.
const HIDDEN = Platform.OS === 'web' ? 'clip' : 'hidden';

/**
 * Returns the flex layout, sizes, gaps and colors as CSS declarations. By default, the layout is a
 * column.
 */
export function flexStylesToCss(properties: Properties): string {
  const { theme, opacity } = properties;
  const background = properties.backgroundColor ?? properties.color;
  const space = (name: string, units: number | null | undefined) =>
    units == null ? undefined : declareLength(name, baseToPxUnits(units, theme));

  return toCSSString([
    declare('align-content', properties.alignContent),
    declare('align-items', properties.alignItems),
    declare('align-self', properties.alignSelf),
    background == null ? undefined : `background-color: ${theme.color(background)}`,
    space('column-gap', properties.columnGap),
    declare('flex', properties.flex),
    declareLength('flex-basis', properties.flexBasis),
    `flex-direction: ${properties.flexDirection ?? 'column'}`,
    declare('flex-grow', properties.flexGrow),
    declare('flex-shrink', properties.flexShrink),
    declare('flex-wrap', properties.flexWrap),
    space('gap', properties.gap),
    declareLength('height', properties.height),
    declare('justify-content', properties.justifyContent),
    declareLength('max-height', properties.maxHeight),
    declareLength('max-width', properties.maxWidth),
    declareLength('min-height', properties.minHeight),
    declareLength('min-width', properties.minWidth),
    // Leaves out an animated opacity, which only animated views support.
    opacity == null || typeof opacity === 'object'
      ? undefined
      : `opacity: ${theme.opacity(opacity)}`,
    declare('overflow', properties.overflow === 'hidden' ? HIDDEN : properties.overflow),
    space('row-gap', properties.rowGap),
    declareLength('width', properties.width),
    declare('z-index', properties.zIndex),
  ]);
}
