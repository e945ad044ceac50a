/*
 * Shows a message next to an empty chart when an enrolled user has no score to display.
 */
import { Card, CardTitle, Row, Text } from '~/component-library';
import { EmptyCreditScoreChart } from '../EmptyCreditScoreChart';
import { useNoScoreMessage } from '../noScoreMessage';

export function CreditScoreProcessingCard({ firstScore }: { firstScore: string | undefined }) {
  // Without a code, the hook returns its general processing message and sends no event.
  const message = useNoScoreMessage(firstScore);
  return (
    <Card mh={2} mb={3} title={<CardTitle title="Credit Score" />}>
      <Row p={3} gap={2} alignItems="center">
        <EmptyCreditScoreChart />
        <Text.ParagraphRegular flex={1} color="qz-color-text-subtle">
          {message}
        </Text.ParagraphRegular>
      </Row>
    </Card>
  );
}
