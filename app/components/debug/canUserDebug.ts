/*
 * Tells whether the viewer may use debugging features: being an admin or a test user is enough,
 * and absent rights count as no.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { Debug_ViewerFragmentDoc } from './Debug_viewer.generated';

export function canUserDebug(
  viewer: FragmentType<typeof Debug_ViewerFragmentDoc> | null | undefined,
): boolean {
  const rights = getFragment(Debug_ViewerFragmentDoc, viewer);
  return Boolean(rights?.admin || rights?.isTestUser);
}
