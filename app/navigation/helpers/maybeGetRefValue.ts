/*
 * Reads a navigation ref immediately, without waiting, so callers must handle null.
 */
import { navigationRefs, type NavigationRefName, type NavigationRefValue } from './navigationRefs';

export const maybeGetRefValue = <Name extends NavigationRefName>(
  name: Name,
): NavigationRefValue<Name> => navigationRefs[name].current;
