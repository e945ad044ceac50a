/*
 * Confirms that the user has joined a challenge and moves on by itself: it has no button, and
 * onContinue is handed to a timer.
 */
import { Box, Text } from '~/component-library';
import { AnimatedChallengeBadge } from '~/components/challenges/ChallengeBadge';
import { useTimeout } from '~/utilities/react/useTimeout';

/**
 * In milliseconds: three seconds to see the badge and read the text.
 */
const SHOWN_MS = 3000;

export function ChallengeAccepted({ onContinue }: { onContinue: () => void }) {
  useTimeout(onContinue, SHOWN_MS);

  return (
    <Box
      flex={1}
      ph={3}
      pb={16}
      gap={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor="qz-color-surface-default"
    >
      <AnimatedChallengeBadge riveSource="challenge_accepted" size={152} hasStars />
      <Text.HeadingRegular mt={1} accessibilityRole="header">
        Challenge accepted
      </Text.HeadingRegular>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        You earned your first badge!
      </Text.ParagraphLarge>
    </Box>
  );
}
