import type { StyleRecord } from './cssToStyle';

const GROUPS = [
  ['margin', 'marginTop', 'marginRight', 'marginBottom', 'marginLeft'],
  ['padding', 'paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'],
  ['borderWidth', 'borderTopWidth', 'borderRightWidth', 'borderBottomWidth', 'borderLeftWidth'],
] as const;

/**
 * Replaces the values of four sides with a common value and its exceptions, such as
 * `{ margin: 8, marginTop: 0 }`. Otherwise, a caller's `style={{ margin: 8 }}` would have no
 * effect, because values for single sides override it.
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
