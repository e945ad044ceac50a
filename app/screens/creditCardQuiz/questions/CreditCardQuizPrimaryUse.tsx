/*
 * Asks for the main use of the card as the third question, with an icon beside each choice. State
 * holds just the value of the chosen option, which is also what onContinue receives.
 */
import { useState } from 'react';
import type { ColorName, IconName } from '~/component-library';
import type { PrimaryUse } from '~/models/offers/creditCardQuiz';
import type { QuizStepProps } from '../QuizStepProps';
import { useCloseButton } from '../useCloseButton';
import { Options } from './Options';
import { Question } from './Question';

/**
 * Fixes the variant in one place, so the options differ only in icon name and color. The const
 * assertion keeps the variant a literal type instead of a plain string.
 */
const icon = (name: IconName, containerColor: ColorName) =>
  ({ name, containerColor, variant: 'spendingCategory' }) as const;

/**
 * The const assertion keeps each value a literal, which lets it be stored as a PrimaryUse. The
 * values must stay distinct, because the selected row is found by value.
 */
const USES = [
  {
    label: 'Everyday spending',
    value: 'everyday_spending',
    icon: icon('wallet', 'qz-color-category-spending-everythingElse'),
  },
  {
    label: 'Dining out',
    value: 'dining',
    icon: icon('diningDrinks', 'qz-color-category-spending-diningDrinks'),
  },
  {
    label: 'Travel expenses',
    value: 'travel',
    icon: icon('travelVacation', 'qz-color-category-spending-travelVacation'),
  },
  {
    label: 'To cover a large purchase',
    value: 'large_purchase',
    icon: icon('receipt', 'qz-color-category-spending-cashChecks'),
  },
] as const;

export function CreditCardQuizPrimaryUse({ onContinue, setNavigationOptions }: QuizStepProps) {
  // Starts undefined, so no row is selected and Question gets no onContinue until a choice is
  // made.
  const [primaryUse, choose] = useState<PrimaryUse>();
  useCloseButton(setNavigationOptions);
  return (
    <Question
      number={3}
      title="How do you think you'd primarily use this card?"
      onContinue={primaryUse && (() => onContinue({ primaryUse }))}
    >
      <Options
        input="radio"
        options={USES}
        isSelected={({ value }) => value === primaryUse}
        onPress={({ value }) => choose(value)}
      />
    </Question>
  );
}
