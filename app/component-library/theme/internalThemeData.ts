type Table = Readonly<Record<string, unknown>>;

export interface InternalThemeData {
  dimensions: Table;
  motionDuration: Table;
  motionEasing: Table;
  colors: Readonly<Record<string, string>>;
  utilities: Table;
}

// The key of a theme's internal data. Because it is a symbol, no other object contains it by
// accident. `{ ...theme }` copies the data, too, so the copy is also a valid theme.
const THEME_DATA = Symbol('themeData');

export const withInternalThemeData = <Value extends object>(
  theme: Value,
  data: InternalThemeData,
): Value => Object.assign(theme, { [THEME_DATA]: data });

export function extractInternalThemeData(theme: unknown): InternalThemeData | undefined {
  if (typeof theme !== 'object' || theme === null) return undefined;
  return (theme as { [THEME_DATA]?: InternalThemeData })[THEME_DATA];
}
