import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Theme } from './Theme';

type Records<Styles> = { [Name in keyof Styles]: ViewStyle | TextStyle | ImageStyle };

export const ThemedStyleSheet = {
  /** Creates styles that depend on the theme. They are built once per theme. */
  create<Styles extends Records<Styles>>(
    build: (theme: Theme) => Styles,
  ): (theme: Theme) => Styles {
    const sheets = new WeakMap<Theme, Styles>();
    return (theme) => {
      let sheet = sheets.get(theme);
      if (!sheet) {
        sheet = StyleSheet.create(build(theme)) as Styles;
        sheets.set(theme, sheet);
      }
      return sheet;
    };
  },
};
