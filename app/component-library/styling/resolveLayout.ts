import type { StyleProp, ViewStyle } from 'react-native';
import type { Theme } from '../theme/Theme';
import { borderRadiusToStyle } from './borderRadius';
import { collapseSides } from './collapseSides';
import { cssToStyle } from './cssToStyle';
import { flexStylesToCss } from './flexStylesToCss';
import type { LayoutProps, ViewLayoutProps } from './LayoutProps';
import { registerStyle } from './registerStyle';
import { rowStylesToCss } from './rowStylesToCss';
import { shadowToStyle } from './shadows';
import { StyleCache } from './StyleCache';
import { stylesToCss } from './stylesToCss';

type LayoutKind = 'view' | 'box' | 'row';

interface LayoutStyles {
  /**
   * The styles that the caller's own `style` overrides. Without a `style` from the caller, `base`
   * also contains the styles of `overlay`.
   */
  base: ViewStyle;
  /** The styles for `shadow` and `borderRadius`, which override the caller's own `style`. */
  overlay: ViewStyle | null;
}

const names = (list: string) => new Set(list.split(' '));

const VIEW_PROPS = names(
  'm mh mv mt mb ml mr p ph pv pt pb pl pr b bt bb bl br borderWidth borderColor borderStyle ' +
    'borderRadius shadow position display top bottom left right width',
);
const BOX_PROPS = names(
  [...VIEW_PROPS].join(' ') +
    ' height minWidth maxWidth minHeight maxHeight flexBasis zIndex gap rowGap columnGap flex ' +
    'flexDirection flexGrow flexShrink flexWrap alignItems alignSelf alignContent ' +
    'justifyContent overflow backgroundColor color opacity',
);
const PROPS: Record<LayoutKind, ReadonlySet<string>> = {
  view: VIEW_PROPS,
  box: BOX_PROPS,
  row: new Set([...BOX_PROPS, 'wrap']),
};

const caches: Record<LayoutKind, StyleCache<LayoutStyles>> = {
  view: new StyleCache(),
  box: new StyleCache(),
  row: new StyleCache(),
};

function computeStyles(
  theme: Theme,
  kind: LayoutKind,
  props: LayoutProps & { wrap?: boolean },
  hasOwnStyle: boolean,
): LayoutStyles {
  const { borderRadius, shadow, ...declared } = props;
  const properties = { ...declared, theme };
  const css = [
    stylesToCss(properties),
    kind === 'view' ? '' : flexStylesToCss(properties),
    kind === 'row' ? rowStylesToCss(properties) : '',
  ];
  const base = collapseSides(cssToStyle(css.join('')));
  const overlay = {
    ...(shadow ? shadowToStyle(shadow) : undefined),
    ...borderRadiusToStyle(borderRadius, theme),
  };
  // Registering a style is slow in browsers. So without a `style` from the caller, `base` and
  // `overlay` are merged and registered as one style.
  if (!hasOwnStyle) return { base: registerStyle({ ...base, ...overlay }), overlay: null };
  const hasOverlay = Object.keys(overlay).length > 0;
  return { base: registerStyle(base), overlay: hasOverlay ? registerStyle(overlay) : null };
}

/**
 * Replaces the layout properties with a `style`. Caches each style, because long lists call this
 * function for every view on every render.
 */
export function resolveLayout<Props extends ViewLayoutProps & { style?: StyleProp<ViewStyle> }>(
  theme: Theme,
  kind: LayoutKind,
  props: Props,
): Omit<Props, keyof LayoutProps | 'wrap' | 'style'> & { style: StyleProp<ViewStyle> } {
  const layoutNames = PROPS[kind];
  const rest: Record<string, unknown> = {};
  const layout: Record<string, unknown> = {};
  const own = props.style;
  let key = own == null ? '' : 'style;';
  for (const name in props) {
    const value: unknown = props[name];
    if (!layoutNames.has(name)) {
      rest[name] = value;
    } else if (value != null) {
      layout[name] = value;
      key += `${name}:${typeof value === 'string' ? value : JSON.stringify(value)};`;
    }
  }

  const { base, overlay } = caches[kind].get(theme, key, () =>
    computeStyles(theme, kind, layout, own != null),
  );
  if (own == null) rest.style = base;
  else rest.style = overlay ? [base, own, overlay] : [base, own];
  return rest as ReturnType<typeof resolveLayout<Props>>;
}
