/*
 * Turns a failed closure into a warning toast. An error with an unknown outcome gets the fixed
 * in-doubt text, and any other error gets the caller's `refusalText`.
 */
import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import { showGoalsToast } from './showGoalsToast';

export function reportClosureInDoubt(): void {
  showGoalsToast({
    variant: 'warning',
    description:
      'We didn’t hear back, so the closure may have gone through. If it still shows as open, it’s safe to try again.',
  });
}

export function reportFailedClosure(error: unknown, refusalText: string): void {
  if (isOutcomeUnknown(error)) reportClosureInDoubt();
  else showGoalsToast({ variant: 'warning', description: refusalText });
}
