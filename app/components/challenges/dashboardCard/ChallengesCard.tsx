import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useState } from 'react';
import { Box, CardTitle } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import type { ValidationResult } from '~/models/challenges/Challenge';
import { getCurrentChallenge } from '~/models/challenges/getCurrentChallenge';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { useIsAppActive } from '~/utilities/react/useIsAppActive';
import { ChallengesCard_ViewerFragmentDoc as Document } from './ChallengesCard.generated';
import { ChallengesEntryCarousel } from './ChallengesEntryCarousel';
import { CurrentChallengeCard } from './CurrentChallengeCard';
import { dismissChallenge } from './dismissChallenge';

const seeAll = () => void openModal(Route.AppModal_Challenges, { entryPoint: 'dashboard' });

export const ChallengesCard = memo(function ChallengesCard(props: {
  viewer: FragmentType<typeof Document> | undefined;
}) {
  // The dashboard can stay open for days. `useIsFocused` and `useIsAppActive` render the card again
  // when the user returns, so it shows today's progress.
  const isFocused = useIsFocused();
  const isActive = useIsAppActive();
  const [isHidden, setIsHidden] = useState(false);
  const [joined, setJoinedChallenge] = useState<ValidationResult | null>(null);

  const viewer = getFragment(Document, props.viewer);
  const isOffered = viewer && viewer.challengesCohort.slug !== 'challenges-2025-08_off';
  const challenge = isOffered ? (getCurrentChallenge(viewer) ?? joined) : null;
  const error = challenge && 'error' in challenge ? challenge.error : null;
  useEffect(() => {
    if (error) logger.error(error);
  }, [error]);

  if (!isOffered) return null;
  if (!challenge) {
    return (
      <Box mb={3}>
        <Box mh={2}>
          <CardTitle
            title="Challenges"
            rightContent="link"
            label="See all challenges"
            onPress={seeAll}
          />
        </Box>
        <ChallengesEntryCarousel setJoinedChallenge={setJoinedChallenge} />
      </Box>
    );
  }
  if ('error' in challenge || challenge.dismissed || isHidden) return null;

  const dismiss = async () => {
    setIsHidden(true);
    setIsHidden(await dismissChallenge(challenge.id));
  };
  return (
    <Box mh={2} mb={3}>
      <CardTitle
        title="Challenges"
        rightContent={challenge.status === 'failed' ? 'dismissable' : 'none'}
        onPress={() => void dismiss()}
      />
      <CurrentChallengeCard challenge={challenge} isShown={isFocused && isActive} />
    </Box>
  );
});
