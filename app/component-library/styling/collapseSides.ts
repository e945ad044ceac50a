import type { StyleRecord } from './cssToStyle';

const GROUPS = [
  ['margin', 'marginTop', 'marginRight', 'marginBottom', 'marginLeft'],
  ['padding', 'paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'],
  ['borderWidth', 'borderTopWidth', 'borderRightWidth', 'borderBottomWidth', 'borderLeftWidth'],
] as const;

/**
 * Merges equal values for the sides into one `margin`, `padding` or `borderWidth`. If they stayed
 * separate, a caller's `style={{ margin: 8 }}` would have no effect, because `marginTop` overrides
 * `margin`.
 */
export function collapseSides(style: StyleRecord): StyleRecord {
  const collapsed: Record<string, unknown> = { ...style };
  for (const [all, ...sides] of GROUPS) {
    if (sides.some((side) => style[side] === undefined)) continue;
    const common = style[sides[3]];
    collapsed[all] = common;
    for (const side of sides) {
      if (style[side] === common) delete collapsed[side];
    }
  }
  return collapsed as StyleRecord;
}
