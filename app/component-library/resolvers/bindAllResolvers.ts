/*
 * Gathers the resolvers for one theme in a single object. Each entry closes over the theme passed
 * in, so a different theme needs its own call to get its values.
 */
import type { Theme } from '../theme/Theme';
import { bindBorderRadiusResolver } from './bindBorderRadiusResolver';
import { bindColorResolver } from './bindColorResolver';
import { bindMotionResolver } from './bindMotionResolver';
import { bindOpacityResolver } from './bindOpacityResolver';
import { bindStatusBarResolver } from './bindStatusBarResolver';

export const bindAllResolvers = (theme: Theme) => ({
  borderRadius: bindBorderRadiusResolver(theme),
  color: bindColorResolver(theme),
  motion: bindMotionResolver(theme),
  opacity: bindOpacityResolver(theme),
  statusBar: bindStatusBarResolver(theme),
});
