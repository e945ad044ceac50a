/*
 * Asks for the credit score as the fourth question and answers with a coarse range. The chosen
 * option is kept whole in state, and only its value is sent on.
 */
import { useState } from 'react';
import type { QuizStepProps } from '../QuizStepProps';
import { useCloseButton } from '../useCloseButton';
import { Options } from './Options';
import { Question } from './Question';

/**
 * Two bands share the value "excellent". The selection therefore compares option objects, since
 * comparing values would mark both rows at once.
 */
const BANDS = [
  { label: 'Over 740', value: 'excellent' },
  { label: '680-740', value: 'excellent' },
  { label: '580-680', value: 'fair_good' },
  { label: 'Below 580', value: 'low' },
  { label: "I don't know my credit score", value: 'not_sure' },
] as const;

export function CreditCardQuizCreditScore({ onContinue, setNavigationOptions }: QuizStepProps) {
  // Undefined until a band is picked, and so is the onContinue given to Question.
  const [band, choose] = useState<(typeof BANDS)[number]>();
  useCloseButton(setNavigationOptions);
  return (
    <Question
      number={4}
      title="One last thing, what is your credit score?"
      description="If you're unsure, make your best guess"
      onContinue={band && (() => onContinue({ creditRange: band.value }))}
    >
      <Options
        input="radio"
        options={BANDS}
        isSelected={(option) => option === band}
        onPress={choose}
      />
    </Question>
  );
}
