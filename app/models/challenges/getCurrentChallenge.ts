/*
 * Picks the challenge to show from the viewer’s list and validates it. `challenge_accepted` is
 * filtered out first, because `validateChallenge` answers it with an error. If several remain,
 * this is logged and the first is used; if none remains, the result is null.
 */
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { logger } from '~/utilities/logger/logger';
import type { ValidationResult } from './Challenge';
import { CurrentChallenge_ViewerFragmentDoc as Document } from './CurrentChallenge.generated';
import { validateChallenge } from './validateChallenge';

export function getCurrentChallenge(
  viewer: FragmentType<typeof Document>,
): ValidationResult | null {
  const { challenges } = getFragment(Document, viewer);
  const [first, second] = challenges.filter(({ type }) => type !== 'challenge_accepted');
  if (second) logger.error('Multiple challenges found');
  return first ? validateChallenge(first) : null;
}
