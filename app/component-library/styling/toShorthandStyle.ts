/*
 * Translates short property names into native style properties through two tables. Spacing is
 * multiplied by the base unit, while border widths are used unchanged. The exported name list
 * comes from the same tables, so a new entry also keeps that property from the native components
 * of `createStyledMaker`.
 */
import type { Theme } from '../theme/Theme';
import type { ColorName } from '../tokens/ColorName';
import { commonStyles } from './commonStyles';
import type { StyleRecord } from './cssToStyle';
import type { BorderWidthProps, SpacingProps } from './LayoutProps';

export interface ShorthandProps extends SpacingProps, BorderWidthProps {
  borderColor?: ColorName | undefined;
}

const SPACING = {
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mh: 'marginHorizontal',
  mv: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  ph: 'paddingHorizontal',
  pv: 'paddingVertical',
} as const;

const BORDERS = {
  b: 'borderWidth',
  br: 'borderRightWidth',
  bl: 'borderLeftWidth',
  bt: 'borderTopWidth',
  bb: 'borderBottomWidth',
} as const;

const entriesOf = <Table extends object>(table: Table) =>
  Object.entries(table) as [keyof Table, Table[keyof Table]][];

const SPACING_ENTRIES = entriesOf(SPACING);
const BORDER_ENTRIES = entriesOf(BORDERS);

/**
 * `borderColor` is not in this list, so users of the list must add it themselves.
 */
export const SHORTHAND_NAMES: readonly string[] = [SPACING, BORDERS].flatMap(Object.keys);

/**
 * Returns the style for shorthands such as `mt`. A value of 0 is ignored, so it cannot override a
 * fixed style.
 */
export function toShorthandStyle(props: ShorthandProps, theme: Theme): StyleRecord | undefined {
  let style: StyleRecord | undefined;
  for (const [name, key] of SPACING_ENTRIES) {
    const units = props[name];
    // The object is created at the first nonzero value, so the result is undefined if there is
    // none.
    if (units) (style ??= {})[key] = units * commonStyles.baseUnit;
  }
  for (const [name, key] of BORDER_ENTRIES) {
    const width = props[name];
    if (!width) continue;
    (style ??= {})[key] = width;
    // The color depends on a width: `{ b: 1 }` gets `gray200`, but `borderColor` alone adds
    // nothing.
    style.borderColor = theme.color(props.borderColor ?? 'gray200');
  }
  return style;
}
