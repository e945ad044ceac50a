type Table = Readonly<Record<string, unknown>>;

export interface InternalThemeData {
  dimensions: Table;
  motionDuration: Table;
  motionEasing: Table;
  colors: Readonly<Record<string, string>>;
  utilities: Table;
}

// A symbol, so that no configuration contains it by accident. It is enumerable, so that a copy made
// with `{ ...theme }` is also a valid theme.
const THEME_DATA = Symbol('themeData');

export const withInternalThemeData = <Value extends object>(
  theme: Value,
  data: InternalThemeData,
): Value => Object.assign(theme, { [THEME_DATA]: data });

export function extractInternalThemeData(theme: unknown): InternalThemeData | undefined {
  if (typeof theme !== 'object' || theme === null) return undefined;
  return (theme as { [THEME_DATA]?: InternalThemeData })[THEME_DATA];
}
