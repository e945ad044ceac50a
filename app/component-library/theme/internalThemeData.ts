type Table = Readonly<Record<string, unknown>>;

export interface InternalThemeData {
  dimensions: Table;
  motionDuration: Table;
  motionEasing: Table;
  colors: Readonly<Record<string, string>>;
  utilities: Table;
}

// A symbol, so that only themes have this key. `{ ...theme }` also copies the key, so the copy is a
// valid theme, too.
const THEME_DATA = Symbol('themeData');

export const withInternalThemeData = <Value extends object>(
  theme: Value,
  data: InternalThemeData,
): Value => Object.assign(theme, { [THEME_DATA]: data });

export function extractInternalThemeData(theme: unknown): InternalThemeData | undefined {
  if (typeof theme !== 'object' || theme === null) return undefined;
  return (theme as { [THEME_DATA]?: InternalThemeData })[THEME_DATA];
}
