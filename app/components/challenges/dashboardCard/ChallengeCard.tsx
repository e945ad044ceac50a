import type { ReactNode } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import type { ChallengeStatus, ValidatedChallenge } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { getShownStatus } from '~/models/challenges/dueChange';
import { getDaysLeftTextAndColor } from '~/models/challenges/getDaysLeftTextAndColor';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ChallengeButton } from './ChallengeButton';
import { ChallengeCardTemplate } from './ChallengeCardTemplate';
import { dismissChallenge } from './dismissChallenge';

interface Props {
  challenge: ValidatedChallenge;
  /** The description while the challenge is active. `children` appear below it. */
  task: string;
  children: ReactNode;
  hasBadge?: boolean;
}

export const openChallengeSheet = (): void => void openModal(Route.AppModal_ChallengeSheet);

/**
 * The layout that all challenge types share on the dashboard. Once a challenge is completed or
 * failed, its result replaces `task` and `children`.
 */
export function ChallengeCard({ challenge, task, children, hasBadge = true }: Props) {
  const { id, type } = challenge;
  const { title, badgeImage } = challengeConfig[type];
  const { daysLeftColor } = getDaysLeftTextAndColor({ ...challenge, challengeType: type });
  const giveFeedback = () => {
    void dismissChallenge(id);
    void openModal(Route.AppModal_ChallengesFeedback);
  };

  const contents: Record<ChallengeStatus, { description: string; bottomContent: ReactNode }> = {
    active: { description: task, bottomContent: children },
    completed: {
      description: 'Challenge completed',
      bottomContent: (
        <ChallengeButton
          buttonLabel="Claim your badge"
          buttonIcon="trophy_experiment"
          onPress={openChallengeSheet}
        />
      ),
    },
    failed: {
      description: 'Challenge ended',
      bottomContent: (
        <ChallengeButton
          buttonLabel="Submit feedback"
          buttonIcon="questionAnswer"
          onPress={giveFeedback}
        />
      ),
    },
    claimed: { description: 'Unknown challenge status', bottomContent: null },
  };

  return (
    <ChallengeCardTemplate
      {...contents[getShownStatus(challenge)]}
      title={title}
      label={challenge.daysLeftText}
      labelColor={daysLeftColor === 'qz-color-text-subtle' ? undefined : daysLeftColor}
      imageSource={hasBadge ? badgeImage : undefined}
      onPress={() => {
        openChallengeSheet();
        trackEvent('Challenge Details Viewed', { challengeType: type });
      }}
    />
  );
}
