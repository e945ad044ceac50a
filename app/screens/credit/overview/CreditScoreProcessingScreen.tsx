/*
 * Fills the page with an icon and a message in place of the score.
 */
import { Box, Text } from '~/component-library';
import { useNoScoreMessage } from '~/components/credit/noScoreMessage';
import { CreditScoreProcessingIcon } from '../pictures';

export function CreditScoreProcessingScreen({
  currentScore,
}: {
  currentScore: string | undefined;
}) {
  // `currentScore` is the unparsed text from the data, so it may be a code such as "9002" instead
  // of a score, or undefined.
  const message = useNoScoreMessage(
    currentScore,
    'CreditScoreScreen_CreditScoreProcessingScreen',
    'We’re processing your credit score.\nPlease check back again later.',
  );
  return (
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor="qz-color-surface-subtle"
    >
      <CreditScoreProcessingIcon width={140} height={140} />
      <Text.ParagraphRegular mt={3} mh={3} align="center" color="qz-color-text-subtle">
        {message}
      </Text.ParagraphRegular>
    </Box>
  );
}
