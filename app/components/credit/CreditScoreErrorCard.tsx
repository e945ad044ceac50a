/*
 * Takes the place of the credit score when there is none, with an empty half ring above a sentence
 * that gives the reason. `useNoScoreMessage` chooses the sentence from the score code and the
 * public error message.
 */
import { Box, Card, Text } from '~/component-library';
import { CARD_HEIGHT } from '~/components/dashboard/chartCard/chartCardSizes';
import { EmptyCreditScoreChart } from './EmptyCreditScoreChart';
import { useNoScoreMessage } from './noScoreMessage';

interface Props {
  /** A code from the credit bureau that replaces the score and explains why there is none. */
  firstScore?: string | undefined;
  publicErrorMessage?: string | null | undefined;
}

export function CreditScoreErrorCard({ firstScore, publicErrorMessage }: Props) {
  // The error message can be null, but is passed on as undefined, so the hook has just one form of
  // “no message” to handle.
  const message = useNoScoreMessage(
    firstScore,
    'Dashboard_CreditScoreErrorCard',
    publicErrorMessage ?? undefined,
  );
  return (
    <Card>
      <Box height={CARD_HEIGHT} p={3} gap={2} alignItems="center" justifyContent="center">
        <EmptyCreditScoreChart />
        <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
          {message}
        </Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
