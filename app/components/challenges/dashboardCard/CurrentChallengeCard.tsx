import { DateTime } from 'luxon';
import { BannerInline, Box } from '~/component-library';
import type { JoinableType, ValidatedChallenge } from '~/models/challenges/Challenge';
import { formatDate } from '~/utilities/dates/formatDate';
import { ChallengeProgress } from '../ChallengeProgress';
import { ChallengeButton } from './ChallengeButton';
import { ChallengeCard, openChallengeSheet } from './ChallengeCard';
import { useDueChange } from './useDueChange';

type Kind<Type extends JoinableType> = ValidatedChallenge & { type: Type };

const Progress = (challenge: ValidatedChallenge) => (
  <Box pointerEvents="none">
    <ChallengeProgress challenge={challenge} />
  </Box>
);

const FinancialPulse = (challenge: Kind<'financial_pulse'>) => (
  <ChallengeCard challenge={challenge} task="Check in on your finances">
    <Progress {...challenge} />
  </ChallengeCard>
);

function WeeklySnapshot(challenge: Kind<'weekly_snapshot'>) {
  const { reviewState, startDate } = challenge;
  const firstReview = formatDate(DateTime.fromISO(startDate).plus({ days: 7 }), 'MMMM d');
  const steps = {
    waiting: (
      <Box pointerEvents="none">
        <BannerInline icon="info" body={`Your review will be ready ${firstReview}`} />
      </Box>
    ),
    ready: <ChallengeButton buttonLabel="See your review" onPress={openChallengeSheet} />,
    reviewed: <Progress {...challenge} />,
  };
  return (
    <ChallengeCard
      challenge={challenge}
      task="Review spending insights"
      hasBadge={reviewState !== 'waiting'}
    >
      {steps[reviewState]}
    </ChallengeCard>
  );
}

const BadHabitBreaker = (challenge: Kind<'bad_habit_breaker'>) => (
  <ChallengeCard challenge={challenge} task="Reduce your spending">
    <Progress {...challenge} />
  </ChallengeCard>
);

export function CurrentChallengeCard({
  challenge,
  isShown,
}: {
  challenge: ValidatedChallenge;
  isShown: boolean;
}) {
  useDueChange(challenge, isShown);
  if (challenge.type === 'financial_pulse') return <FinancialPulse {...challenge} />;
  if (challenge.type === 'weekly_snapshot') return <WeeklySnapshot {...challenge} />;
  return <BadHabitBreaker {...challenge} />;
}
