/*
 * Asks for the expected monthly spending as the second question. The slider works in cents, and
 * the answer is sent in whole dollars.
 */
import { useState } from 'react';
import { Box } from '~/component-library';
import { Slider } from '~/components/tickSlider/Slider';
import type { QuizStepProps } from '../QuizStepProps';
import { useCloseButton } from '../useCloseButton';
import { Question } from './Question';

/**
 * From 100,000 to 900,000 cents, or $1,000 to $9,000 in steps of $1,000.
 */
const AMOUNTS = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((thousands) => thousands * 100_000);

export function CreditCardQuizExpenditureAmount({
  onContinue,
  setNavigationOptions,
}: QuizStepProps) {
  // A negative amount means that the slider has not reported a value yet, which withholds
  // onContinue. A choice of 300,000 cents is sent as 3000.
  const [cents, setCents] = useState(-1);
  useCloseButton(setNavigationOptions, 'qz-color-icon-default');
  const answer = () => onContinue({ monthlyExpenditure: Math.floor(cents / 100) });
  return (
    <Question
      number={2}
      title="How much do you think you’d spend per month with this card?"
      description="Move the slider to estimate your monthly spend"
      onContinue={cents < 0 ? undefined : answer}
    >
      <Box mt={4} mh={-3}>
        <Slider values={AMOUNTS} disabled={false} onSelectedValueChange={setCents} />
      </Box>
    </Question>
  );
}
