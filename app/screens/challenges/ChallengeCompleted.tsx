/*
 * Congratulates the user on a completed challenge, which it loads by id, and offers to share the
 * badge or to view the earned ones. The challenge type selects the animation and title from
 * challengeConfig, and getBadgeDates turns the completion date into one text for the screen and
 * one for the shared message.
 */
import { Box, Link, Text } from '~/component-library';
import { AnimatedChallengeBadge } from '~/components/challenges/ChallengeBadge';
import { getBadgeDates } from '~/components/challenges/getBadgeDates';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { challengeConfig, isChallengeType } from '~/models/challenges/challengeConfig';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { ChallengeCompletedDocument } from './ChallengeCompleted.generated';
import { ShareBadgeButton } from './ShareBadgeButton';

export function ChallengeCompleted({
  challengeId,
  onRequestClose,
}: {
  challengeId: string;
  onRequestClose: () => void;
}) {
  const [{ data }] = useQuery({
    query: ChallengeCompletedDocument,
    variables: { id: challengeId },
    isEssential: true,
  });
  const [, run] = useBusy();
  const challenge = data?.viewer?.challenges[0];
  // A missing viewer, an empty list and a type that isChallengeType rejects all end here, so the
  // lookup in challengeConfig below gets a known type.
  if (!challenge || !isChallengeType(challenge.type)) return <PageLoader />;

  const { riveSource, title } = challengeConfig[challenge.type];
  const { dateText, shareDateText } = getBadgeDates(challenge.completedDate);
  const viewBadges = async () => {
    // The order decides what the user sees: the profile first, then the feedback modal.
    // onRequestClose runs last, so it is not reached if either navigation rejects.
    await navigateHomeStack(Route.HomeStack_SettingsProfile, {});
    await openModal(Route.AppModal_ChallengesFeedback);
    onRequestClose();
  };

  return (
    <Box flex={1} ph={3} pb={6} backgroundColor="qz-color-surface-default">
      <Box flex={1} alignItems="center" justifyContent="center">
        <AnimatedChallengeBadge riveSource={riveSource} size={152} hasStars />
        <Text.ParagraphRegular mt={4} color="qz-color-text-subtle">
          {dateText}
        </Text.ParagraphRegular>
        <Text.HeadingRegular mt={2} align="center" accessibilityRole="header">
          Challenge completed!
        </Text.HeadingRegular>
        <Text.ParagraphLarge mt={1} align="center" color="qz-color-text-subtle">
          {`Congratulations! You completed the ${title} challenge and earned a new badge.`}
        </Text.ParagraphLarge>
      </Box>
      <ShareBadgeButton type={challenge.type} date={shareDateText} />
      <Box mt={2} alignItems="center">
        <Link label="View your badges" onPress={() => void run(viewBadges)} />
      </Box>
    </Box>
  );
}
