/*
 * Shows a security question as a card with a radio button for each answer. The parent keeps the
 * choice: the card marks the option whose id equals `selectedAnswer` and reports a tap through
 * `setSelected`.
 */
import { Box, Card, CardText, ContentRowSelectable } from '~/component-library';
import type { Question } from './useQuestions';

interface Props extends Question {
  /**
   * An `AnswerChoiceId`, or undefined as long as nothing is chosen.
   */
  selectedAnswer: string | undefined;
  setSelected: (answerChoiceId: string) => void;
}

export const QuestionInput = ({
  QuestionNumber: number,
  Question: text,
  AnswerOption: options,
  selectedAnswer,
  setSelected,
}: Props) => (
  <Card variant="secondary" text={<CardText headline={`Question ${number}`} description={text} />}>
    <Box accessibilityRole="radiogroup" accessibilityLabel={text}>
      {options.map(({ Answer: answer, AnswerChoiceId: id }, index) => (
        <ContentRowSelectable
          key={id}
          input="radio"
          label={{ text: answer, numberOfLines: 2 }}
          border={index < options.length - 1}
          formProps={{ selected: selectedAnswer === id, onPress: () => setSelected(id) }}
        />
      ))}
    </Box>
  </Card>
);
