/*
 * Lets the user pick a challenge in a carousel and join it. The carousel reports its settled page
 * into index, and the button joins the card at that index. Success goes through confirm, which
 * records the join before it calls onContinue. A user who arrives with a challenge sees
 * AlreadyJoined instead.
 */
import { useState } from 'react';
import {
  Box,
  Button,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useMediaQueries,
} from '~/component-library';
import { useJoinChallenge } from '~/components/challenges/useJoinChallenge';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import type { ChallengeEntryPoint } from '~/models/challenges/Challenge';
import { useCarouselCards } from '~/models/challenges/useCarouselCards';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { AlreadyJoined } from './AlreadyJoined';
import { ChallengeCarousel } from './ChallengeCarousel';
import { ChallengesCohortDocument } from './ChallengesCohort.generated';

interface Props {
  entryPoint: ChallengeEntryPoint;
  onContinue: () => void;
  onSkipConfirmation: () => void;
}

export function Challenges({ entryPoint, onContinue, onSkipConfirmation }: Props) {
  const [{ data }] = useQuery({ query: ChallengesCohortDocument, isEssential: true });
  const viewer = data?.viewer;
  // Called before the loading check, since React needs the same hooks on each render. Until the
  // viewer has loaded, the comparison yields false.
  const cards = useCarouselCards(viewer?.challengesCohort.slug === 'challenges-2025-08_ctf');
  const { isSmallScreen } = useMediaQueries();
  const { isJoining, join } = useJoinChallenge();
  const [index, setIndex] = useState(0);
  const [isMoving, setIsMoving] = useState(false);
  // A user who has just joined a challenge here must not see the message “You’ve already joined a
  // challenge”.
  const [isJoinedHere, setIsJoinedHere] = useState(false);

  if (!viewer) return <PageLoader />;
  // isJoining covers the time while the join is pending and confirm has not yet set isJoinedHere.
  if (viewer.challenges.length > 0 && !isJoining && !isJoinedHere)
    return <AlreadyJoined onDone={onSkipConfirmation} />;

  const confirm = () => {
    setIsJoinedHere(true);
    onContinue();
  };
  const start = async () => {
    // The button is disabled while the carousel moves, so index belongs to the card that has
    // settled.
    const { type } = cards[index]!;
    // This type goes through the spending sheet first, which gets confirm as its callback, so
    // nothing is joined here. For the other types, a falsy result of join leaves the user on this
    // screen.
    if (type === 'bad_habit_breaker')
      await openModal(Route.AppModal_ChallengesSpendingSheet, { entryPoint, onContinue: confirm });
    else if (await join({ type, entryPoint })) confirm();
  };

  return (
    <ScrollBoxWithFooter_Deprecated
      flex={1}
      color="qz-color-surface-subtle"
      footerColor="qz-color-surface-subtle"
      footer={
        <Button
          mh={3}
          mt={2}
          label="Join challenge"
          isDisabled={isMoving}
          isLoading={isJoining}
          onPress={() => void start()}
        />
      }
    >
      <Box mt={2} mh={6} mb={isSmallScreen ? 3 : 7} gap={1}>
        <Text.HeadingSmall align="center" accessibilityRole="header">
          Rise to the challenge
        </Text.HeadingSmall>
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          Join over{' '}
          <Text.ParagraphRegular color="qz-color-text-brand" weight="demibold">
            2 million members
          </Text.ParagraphRegular>{' '}
          challenging themselves to better their financial life.
        </Text.ParagraphRegular>
      </Box>
      <ChallengeCarousel
        cards={cards}
        index={index}
        onSettle={setIndex}
        onMovingChange={setIsMoving}
      />
    </ScrollBoxWithFooter_Deprecated>
  );
}
