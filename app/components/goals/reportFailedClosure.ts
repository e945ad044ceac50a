import { isOutcomeUnknown } from '~/graphql/isOutcomeUnknown';
import { refreshSavings } from '~/mutations/savingsPlan/refreshSavings';
import { showGoalsToast } from './showGoalsToast';

const IN_DOUBT =
  'We didn’t hear back, so the closure may have gone through. If it still shows as open, it’s safe to try again.';

export function reportFailedClosure(error: unknown, refusalText: string): void {
  const isInDoubt = isOutcomeUnknown(error);
  if (isInDoubt) refreshSavings();
  showGoalsToast({ variant: 'warning', description: isInDoubt ? IN_DOUBT : refusalText });
}
