/*
 * Draws the question with its options and a Continue button that stays disabled until something is
 * chosen. The component holds no selection of its own: it turns goals into selector options, and a
 * press travels back to the parent as a whole goal.
 */
import { useMemo } from 'react';
import { ScreenTitle } from '~/component-library';
import type { ChosenGoal } from '~/state/slices/goals/goalsReducer';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { OnboardingMultiOptionSelector } from '~/components/onboarding/OnboardingMultiOptionSelector';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { formatForDisplay } from './formatForDisplay';
import { getGoalOptions } from './getGoalOptions';

interface Props {
  subGoals: readonly ChosenGoal[];
  chosenGoals: readonly ChosenGoal[];
  onPickGoal: (goal: ChosenGoal) => void;
  onContinue: () => void;
}

export function SavingsGoalUI({ subGoals, chosenGoals, onPickGoal, onContinue }: Props) {
  // `getGoalOptions` shuffles on each call. Without the memo, the options would change places
  // whenever a selection renders the screen again.
  const options = useMemo(
    () =>
      getGoalOptions(subGoals).map((option) => ({
        ...option,
        accessibilityHint: `Select ${formatForDisplay(option.label)}`,
      })),
    [subGoals],
  );
  return (
    <AuthenticationPage
      footerButton={
        <OnboardingFooterButton
          label="Continue"
          isDisabled={chosenGoals.length === 0}
          onPress={onContinue}
        />
      }
    >
      <ScreenTitle
        align="left"
        title="Are you saving for something specific?"
        description="Choose your top savings goal"
      />
      <OnboardingMultiOptionSelector
        options={options}
        selectedOptions={new Set(chosenGoals.map(({ id }) => id))}
        onSelect={(id) => {
          // The selector reports just an id, while the parent needs the full goal. An id that is
          // not among `subGoals` is ignored.
          const goal = subGoals.find((offered) => offered.id === id);
          if (goal) onPickGoal(goal);
        }}
      />
    </AuthenticationPage>
  );
}
