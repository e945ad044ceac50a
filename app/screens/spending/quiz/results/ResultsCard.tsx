/*
 * Shows the outcome of the quiz: a picture, title and description that `getPersona` picks for the
 * score, and a chip with the score out of 5. The total is fixed in the chip's text, so a change in
 * the number of questions must be made here too.
 */
import { Box, Card, Chip, Row, Text } from '~/component-library';
import { getPersona } from '../getPersona';

export function ResultsCard({ numberOfCorrectAnswers: score }: { numberOfCorrectAnswers: number }) {
  const persona = getPersona(score);
  return (
    <Card m={3}>
      <Box
        m={0.75}
        mb={0}
        pv={1}
        alignItems="center"
        backgroundColor="qz-color-surface-subtle"
        borderRadius="qz-dimension-border-radius-medium"
      >
        <persona.image size={160} />
      </Box>
      <Box mh={2} mt={2.5} mb={3} gap={1}>
        <Row wrap alignItems="center" gap={1}>
          <Text.HeadingXSmall accessibilityRole="header">{persona.title}</Text.HeadingXSmall>
          <Chip label={`${score}/5`} />
        </Row>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          {persona.description}
        </Text.ParagraphRegular>
      </Box>
    </Card>
  );
}
