/**
 * Decides a screen's navigation border: when it is controlled, `isShown` alone counts and
 * `requested` is ignored.
 */
export type NavigationBorder = 'none' | 'dynamic' | 'persistent';

export function getNavigationBorder(
  requested: NavigationBorder | undefined,
  isShown: boolean,
  isControlled: boolean,
): NavigationBorder {
  if (isControlled) return isShown ? 'persistent' : 'none';
  return requested ?? 'none';
}
