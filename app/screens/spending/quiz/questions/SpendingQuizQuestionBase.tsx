/*
 * Lays out a quiz question in two phases, told apart by `isCorrect`. While it is null, the footer
 * holds the Submit button. Once it is true or false, that button gives way to the `AnswerFooter`
 * panel with the explanation and the way onward. The parent owns the choice and the verdict, and
 * the only state kept here is the height of the panel.
 */
import { useState, type ReactNode } from 'react';
import { Box, Button, ScrollBoxWithFooter_Deprecated, Text } from '~/component-library';
import { AnswerFooter } from './AnswerFooter';
import type { QuestionNumber } from './useAnswer';

interface Props {
  questionNumber: QuestionNumber;
  title: string;
  description?: string | undefined;
  options: ReactNode;
  /** Null until the answer is submitted. */
  isCorrect: boolean | null;
  /**
   * Parents compute this even before submission, but it is shown only once `isCorrect` is not
   * null.
   */
  answerText: ReactNode;
  onCheckAnswer: () => void;
  onContinue: () => void;
  /**
   * Blocks Submit while the parent has no choice to check. If left out, it counts as false and the
   * button stays pressable.
   */
  disabled?: boolean;
}

export function SpendingQuizQuestionBase({ isCorrect, disabled = false, ...question }: Props) {
  // The panel with the result covers the bottom of the question. Its height is added as padding, so
  // that the user can scroll to the covered part.
  const [verdictHeight, setVerdictHeight] = useState(0);
  return (
    <Box flex={1} overflow="hidden">
      <ScrollBoxWithFooter_Deprecated
        color="qz-color-surface-subtle"
        footerColor="qz-color-surface-subtle"
        footer={
          isCorrect === null && (
            <Button
              mt={3}
              mh={3}
              label="Submit"
              isDisabled={disabled}
              onPress={question.onCheckAnswer}
            />
          )
        }
      >
        <Box mh={3} mt={3} style={{ paddingBottom: verdictHeight }}>
          <Text.Tracked>{`Question ${question.questionNumber} of 5`}</Text.Tracked>
          <Text.HeadingRegular mt={2} accessibilityRole="header">
            {question.title}
          </Text.HeadingRegular>
          {question.description && (
            <Text.ParagraphLarge mt={1.5} color="qz-color-text-subtle">
              {question.description}
            </Text.ParagraphLarge>
          )}
          {question.options}
        </Box>
      </ScrollBoxWithFooter_Deprecated>
      {isCorrect !== null && (
        <AnswerFooter
          isCorrect={isCorrect}
          answerText={question.answerText}
          onContinue={question.onContinue}
          onLayout={({ nativeEvent }) => setVerdictHeight(nativeEvent.layout.height)}
        />
      )}
    </Box>
  );
}
