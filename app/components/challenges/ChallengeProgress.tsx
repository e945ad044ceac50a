import {
  LOGINS_NEEDED,
  REVIEWS_NEEDED,
  type ValidatedChallenge,
} from '~/models/challenges/Challenge';
import { getLogins, getShownStatus } from '~/models/challenges/dueChange';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { ChallengeProgressBar } from './ChallengeProgressBar';
import { ChallengeStepper } from './ChallengeStepper';
import type { DaysLeftProps } from './ProgressLabels';

const WARN_FROM_PERCENT = 90;

/** Shows a challenge's progress as money spent, logins or reviews, depending on its type. */
export function ChallengeProgress({
  challenge,
  ...days
}: DaysLeftProps & { challenge: ValidatedChallenge }) {
  if (challenge.type === 'bad_habit_breaker') {
    const { spend, spend_limit: limit } = challenge;
    const progress = limit > 0 ? Math.min(100, Math.max(0, (spend * 100) / limit)) : 0;
    return (
      <ChallengeProgressBar
        progress={progress}
        label={`${formatWholeAmount(spend)} of ${formatWholeAmount(limit)}`}
        labelColor={
          progress >= WARN_FROM_PERCENT
            ? 'qz-color-text-semantic-metricWarning'
            : 'qz-color-text-subtle'
        }
        {...days}
      />
    );
  }
  const status = getShownStatus(challenge);
  const [count, total, noun] =
    challenge.type === 'financial_pulse'
      ? [status === 'failed' ? challenge.logins : getLogins(challenge), LOGINS_NEEDED, 'logins']
      : [challenge.reviews, REVIEWS_NEEDED, 'reviews'];
  const steps = Math.min(count, total);
  return (
    <ChallengeStepper
      completedSteps={steps}
      totalSteps={total}
      progressLabel={`${steps}/${total} ${noun}`}
      status={status}
      {...days}
    />
  );
}
