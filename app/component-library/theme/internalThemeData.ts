type Table = Readonly<Record<string, unknown>>;

export interface InternalThemeData {
  dimensions: Table;
  motionDuration: Table;
  motionEasing: Table;
  colors: Readonly<Record<string, string>>;
  utilities: Table;
}

// An enumerable symbol: spreading a theme copies it along, so copies stay valid themes, while
// no configuration record can carry it by accident.
const THEME_DATA = Symbol('themeData');

export const withInternalThemeData = <Value extends object>(
  theme: Value,
  data: InternalThemeData,
): Value => Object.assign(theme, { [THEME_DATA]: data });

export function extractInternalThemeData(theme: unknown): InternalThemeData | undefined {
  if (typeof theme !== 'object' || theme === null) return undefined;
  return (theme as { [THEME_DATA]?: InternalThemeData })[THEME_DATA];
}
