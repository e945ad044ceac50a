/*
 * Asks for the goal's name, starting from a suggested default, and passes it to onContinue. The
 * Continue button and the keyboard's submit action share one handler, and a blank name blocks
 * both.
 */
import { useState } from 'react';
import { Input } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import type { StepProps } from './StepProps';

interface Props extends StepProps {
  defaultGoalName: string | undefined;
  onContinue: (update: { goalName: string }) => void;
}

export function GoalsOnboardingNameGoal({
  currentState,
  defaultGoalName = '',
  onContinue,
  ...controls
}: Props) {
  // The default is read only on the first render, so a later change of the prop does not overwrite
  // what the user typed.
  const [goalName, setGoalName] = useState(defaultGoalName);
  const isValid = goalName.trim() !== '';
  const proceed = () => {
    // Submitting from the keyboard bypasses the disabled button, so the handler has to check the
    // name itself.
    if (isValid) onContinue({ goalName });
  };

  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step)}
      title="What should we call this goal?"
      subtitle="Personalizing and naming your goal makes you more likely to achieve it."
      footerBorder
      footer={<FooterButton label="Continue" isDisabled={!isValid} onPress={proceed} />}
    >
      <Input.Text
        label="Goal Name"
        formProps={{
          value: goalName,
          required: true,
          onChange: setGoalName,
          onSubmitEditing: proceed,
          error: isValid ? null : 'Please enter a name for your goal.',
        }}
      />
    </PrimaryLayout>
  );
}
