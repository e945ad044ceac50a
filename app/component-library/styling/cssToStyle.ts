import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

type Mutable<Style> = { -readonly [Key in keyof Style]?: Style[Key] | undefined };

/**
 * All style properties of views, texts and images. They are writable, because styles are built step
 * by step.
 */
export type StyleRecord = Mutable<Omit<TextStyle, keyof ViewStyle> & ViewStyle> &
  Mutable<Omit<ImageStyle, keyof TextStyle>>;
type Value = string | number;
type Draft = Record<string, unknown>;

const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;
const CORNERS = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'] as const;
const NUMBER = /^[+-]?(?:\d+\.?\d*|\.\d+)(?:px)?$/;

const toCamelCase = (name: string) => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const toValue = (text: string): Value => (NUMBER.test(text) ? parseFloat(text) : text);

/**
 * Splits a text at its spaces, but not inside parentheses. For example, `1px rgb(0, 0, 0)` becomes
 * `1px` and `rgb(0, 0, 0)`.
 */
const toWords = (text: string) => text.match(/(?:[^\s(]|\([^)]*\))+/g) ?? [];

/** Expands a CSS shorthand to its four values: `8px 12px` becomes 8, 12, 8 and 12. */
function spread(text: string): Value[] {
  const [first = 0, second = first, third = first, fourth = second] = toWords(text).map(toValue);
  return [first, second, third, fourth];
}

const setSides =
  (prefix: string, suffix = '', places: readonly string[] = SIDES) =>
  (draft: Draft, text: string) => {
    const values = spread(text);
    places.forEach((place, index) => {
      draft[`${prefix}${place}${suffix}`] = values[index];
    });
  };

const LINES = new Set(['underline', 'line-through', 'none']);
const LINE_STYLES = new Set(['solid', 'double', 'dotted', 'dashed']);

function setTextDecoration(draft: Draft, text: string) {
  const words = toWords(text);
  draft.textDecorationLine = words.filter((word) => LINES.has(word)).join(' ');
  for (const word of words) {
    if (LINE_STYLES.has(word)) draft.textDecorationStyle = word;
    else if (!LINES.has(word)) draft.textDecorationColor = word;
  }
}

function setBorder(draft: Draft, text: string) {
  for (const word of toWords(text)) {
    if (NUMBER.test(word)) setSides('border', 'Width')(draft, word);
    else if (LINE_STYLES.has(word)) draft.borderStyle = word;
    else draft.borderColor = word;
  }
}

function setFlex(draft: Draft, text: string) {
  const [grow, shrink, basis] = toWords(text).map(toValue);
  if (shrink === undefined) {
    draft.flex = grow;
    return;
  }
  draft.flexGrow = grow;
  draft.flexShrink = shrink;
  if (basis !== undefined) draft.flexBasis = basis;
}

// Converts the CSS declarations that need more than a new name. For example, `margin: 8px 12px`
// becomes one native property for each side.
const SPECIAL: Record<string, (draft: Draft, text: string) => void> = {
  margin: setSides('margin'),
  padding: setSides('padding'),
  'border-width': setSides('border', 'Width'),
  'border-radius': setSides('border', 'Radius', CORNERS),
  border: setBorder,
  flex: setFlex,
  'text-decoration': setTextDecoration,
  'font-variant': (draft, text) => {
    draft.fontVariant = toWords(text);
  },
  'font-weight': (draft, text) => {
    draft.fontWeight = text;
  },
  'font-family': (draft, text) => {
    draft.fontFamily = text.replace(/["']/g, '');
  },
};

/**
 * Converts declarations in CSS syntax to a native style. Later declarations override earlier ones.
 */
export function cssToStyle(text: string): StyleRecord {
  const draft: Draft = {};
  for (const declaration of text.split(';')) {
    const colon = declaration.indexOf(':');
    if (colon < 0) continue;
    const name = declaration.slice(0, colon).trim();
    const value = declaration.slice(colon + 1).trim();
    const set = SPECIAL[name];
    if (set) set(draft, value);
    else draft[toCamelCase(name)] = toValue(value);
  }
  return draft as StyleRecord;
}
