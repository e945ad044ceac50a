/*
 * Asks for the wanted card benefits as the first question and collects up to three of them.
 * Presses run through toggled, and Question gets no onContinue while the list is empty.
 */
import { useState } from 'react';
import type { CardBenefit } from '~/models/offers/creditCardQuiz';
import type { QuizStepProps } from '../QuizStepProps';
import { useCloseButton } from '../useCloseButton';
import { Options } from './Options';
import { Question } from './Question';

const MOST_BENEFITS = 3;

const BENEFITS = [
  { label: 'Travel perks and benefits', value: 'travel' },
  { label: 'Consolidating existing debt', value: 'debt_consolidation' },
  { label: 'Building my credit', value: 'credit_builder' },
  { label: 'Cashback rewards', value: 'cashback' },
] as const;

/**
 * Returns a new array and never changes the old one, so React sees the update. A chosen benefit is
 * removed, and a new one goes to the end. With three already chosen, the slice drops the fourth,
 * so that press has no effect until another benefit is cleared.
 */
const toggled = (chosen: CardBenefit[], benefit: CardBenefit): CardBenefit[] =>
  chosen.includes(benefit)
    ? chosen.filter((other) => other !== benefit)
    : [...chosen, benefit].slice(0, MOST_BENEFITS);

export function CreditCardQuizDesiredBenefits({ onContinue, setNavigationOptions }: QuizStepProps) {
  const [desiredBenefits, setChosen] = useState<CardBenefit[]>([]);
  useCloseButton(setNavigationOptions, 'qz-color-icon-default');
  return (
    <Question
      number={1}
      title="What are the top benefits you're looking for in a new credit card?"
      description="Select up to three"
      onContinue={desiredBenefits.length > 0 ? () => onContinue({ desiredBenefits }) : undefined}
    >
      <Options
        input="checkbox"
        options={BENEFITS}
        isSelected={({ value }) => desiredBenefits.includes(value)}
        onPress={({ value }) => setChosen((chosen) => toggled(chosen, value))}
      />
    </Question>
  );
}
