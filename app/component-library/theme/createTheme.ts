/*
 * Builds a theme in place: the resolvers are bound to the same object that afterwards receives
 * them as its own properties.
 */
import { bindAllResolvers } from '../resolvers/bindAllResolvers';
import { type InternalThemeData, withInternalThemeData } from './internalThemeData';
import type { Theme, ThemeConfig } from './Theme';

export function createTheme(config: ThemeConfig, data: InternalThemeData): Theme {
  const theme = withInternalThemeData({ ...config }, data) as Theme;
  const resolvers = bindAllResolvers(theme);
  return Object.assign(theme, resolvers, { fade: resolvers.color.fade });
}
