/*
 * Guards a function that derives a theme, checking both its input and its result.
 */
import { identityOrDefaultTheme } from './identityOrDefaultTheme';
import { isThemeValid } from './isThemeValid';
import type { Theme } from './Theme';

export type AugmentTheme = (enclosing: Theme) => Theme;

export const wrapThemeAugmentFunction =
  (augment: AugmentTheme) =>
  (enclosing: unknown): Theme => {
    // Without a surrounding theme, `augment` gets the default one.
    const theme = augment(identityOrDefaultTheme(enclosing));
    if (!isThemeValid(theme)) throw new Error('Theme function did not return a valid theme');
    return theme;
  };
