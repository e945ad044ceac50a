import { DateTime } from 'luxon';
import { trackEvent } from '~/analytics/trackEvent';
import { BannerInline, Box } from '~/component-library';
import type { ValidatedChallenge } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { getShownStatus } from '~/models/challenges/dueChange';
import { getDaysLeftTextAndColor } from '~/models/challenges/getDaysLeftTextAndColor';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { ChallengeProgress } from '../ChallengeProgress';
import { ChallengeButton } from './ChallengeButton';
import { ChallengeCardTemplate } from './ChallengeCardTemplate';
import { dismissChallenge } from './dismissChallenge';
import { useDueChange } from './useDueChange';

const TASKS = {
  financial_pulse: 'Check in on your finances',
  weekly_snapshot: 'Review spending insights',
  bad_habit_breaker: 'Reduce your spending',
};

const OUTCOMES = {
  completed: 'Challenge completed',
  failed: 'Challenge ended',
  claimed: 'Unknown challenge status',
};

const openSheet = () => void openModal(Route.AppModal_ChallengeSheet);

const reviewStateOf = (challenge: ValidatedChallenge) =>
  challenge.type === 'weekly_snapshot' ? challenge.reviewState : null;

function NextStep({ challenge }: { challenge: ValidatedChallenge }) {
  const status = getShownStatus(challenge);
  const giveFeedback = () => {
    void dismissChallenge(challenge.id);
    void openModal(Route.AppModal_ChallengesFeedback);
  };
  if (status === 'claimed') return null;
  if (status === 'completed')
    return (
      <ChallengeButton
        buttonLabel="Claim your badge"
        buttonIcon="trophy_experiment"
        onPress={openSheet}
      />
    );
  if (status === 'failed')
    return (
      <ChallengeButton
        buttonLabel="Submit feedback"
        buttonIcon="questionAnswer"
        onPress={giveFeedback}
      />
    );
  if (reviewStateOf(challenge) === 'ready')
    return <ChallengeButton buttonLabel="See your review" onPress={openSheet} />;

  const firstReview = formatDate(DateTime.fromISO(challenge.startDate).plus({ days: 7 }), 'MMMM d');
  return (
    <Box pointerEvents="none">
      {reviewStateOf(challenge) === 'waiting' ? (
        <BannerInline icon="info" body={`Your review will be ready ${firstReview}`} />
      ) : (
        <ChallengeProgress challenge={challenge} />
      )}
    </Box>
  );
}

export function CurrentChallengeCard({
  challenge,
  isShown,
}: {
  challenge: ValidatedChallenge;
  isShown: boolean;
}) {
  useDueChange(challenge, isShown);
  const { type } = challenge;
  const status = getShownStatus(challenge);
  const { daysLeftColor } = getDaysLeftTextAndColor({ ...challenge, challengeType: type });
  return (
    <ChallengeCardTemplate
      title={challengeConfig[type].title}
      description={status === 'active' ? TASKS[type] : OUTCOMES[status]}
      label={challenge.daysLeftText}
      labelColor={daysLeftColor === 'qz-color-text-subtle' ? undefined : daysLeftColor}
      imageSource={
        reviewStateOf(challenge) === 'waiting' ? undefined : challengeConfig[type].badgeImage
      }
      bottomContent={<NextStep challenge={challenge} />}
      onPress={() => {
        openSheet();
        trackEvent('Challenge Details Viewed', { challengeType: type });
      }}
    />
  );
}
