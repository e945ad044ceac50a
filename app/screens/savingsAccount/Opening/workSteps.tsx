/*
 * Asks for the employment status and then the occupation during the savings application. The first
 * screen just stores the status in the shared onboarding data. The second reads it from there,
 * sends it with the occupation, and then continues or, after a denial, calls `onRejected`. The
 * status has to be stored first, because the second screen sends nothing without it.
 */
import { useState } from 'react';
import { Box, Input, useForm } from '~/component-library';
import { ChoiceCard } from '~/components/goals/layout/ChoiceCard';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { submitHYSACddAnswers } from '~/mutations/savingsAccount/submitHYSACddAnswers';
import { HysaCddOccupationChoicesDocument } from './HysaCddOccupationChoices.generated';
import { useHYSAOnboarding } from './HYSAOnboardingProvider';
import { Step, type StepProps } from './Step';

/**
 * Pairs the value that is stored and sent with the label on the card. They can differ, as in
 * `Self_employed` and "Self-employed", so rewording a label must leave the value alone.
 */
const EMPLOYMENT = [
  ['Employed', 'Employed'],
  ['Retired', 'Retired'],
  ['Self_employed', 'Self-employed'],
  ['Stay_at_home_parent', 'Stay-at-home parent'],
  ['Student', 'Student'],
  ['Unemployed', 'Unemployed'],
] as const;

export function HYSAOnboardingEmploymentStatusScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  // Starts from the stored status and stays local until Continue is pressed.
  const [employmentStatus, setEmploymentStatus] = useState(data.employmentStatus);
  const proceed = () => {
    updateData({ employmentStatus });
    props.onContinue();
  };
  return (
    <Step
      {...props}
      title="What is your employment status?"
      subtitle="We're required to ask you for your employment status."
      isDisabled={!employmentStatus}
      onContinue={proceed}
    >
      <Box gap={2}>
        {EMPLOYMENT.map(([value, label]) => (
          <ChoiceCard
            key={value}
            label={label}
            selected={value === employmentStatus}
            onPress={() => setEmploymentStatus(value)}
          />
        ))}
      </Box>
    </Step>
  );
}

export function HYSAOnboardingOccupationScreen({
  onRejected,
  ...props
}: StepProps & { onRejected: () => void }) {
  const { data, updateData } = useHYSAOnboarding();
  const [{ data: loaded }] = useQuery({
    query: HysaCddOccupationChoicesDocument,
    isEssential: true,
  });
  // Empty while the choices load, because the form hook below runs before the loader is returned.
  const options =
    loaded?.hysaCddOccupationChoices.map(({ choiceId, choiceDescription }) => ({
      value: choiceId,
      label: choiceDescription,
    })) ?? [];
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      occupation: Input.Select.config({
        options,
        required: 'Please select an occupation',
        initialValue: data.occupationChoiceId,
      }),
    },
    async onSubmit({ occupation }) {
      const choice = options.find(({ value }) => value === occupation);
      if (!choice || !data.employmentStatus) return;
      // Awaited before the update, so a rejection leaves the stored occupation and the current
      // step unchanged.
      await submitHYSACddAnswers({
        employmentStatus: data.employmentStatus,
        occupationChoiceId: choice.value,
      });
      updateData({ occupationChoiceId: choice.value, occupationChoiceName: choice.label });
      // The answers are sent even for a denied application; the denial merely changes where the
      // user goes next. A status that is still missing continues as usual.
      (data.requestOpenHYSAStatus === 'denied' ? onRejected : props.onContinue)();
    },
  });
  if (!loaded) return <PageLoader />;
  return (
    <Step
      {...props}
      title="What is your occupation?"
      subtitle="Choose the closest match. If you aren’t working now, choose your most recent occupation."
      isDisabled={!values.occupation}
      isLoading={isSubmitting}
      onContinue={() => void handleSubmit().catch(handleMutationError)}
    >
      <Input.Select
        formProps={formProps.occupation}
        label="Occupation"
        title="Occupation"
        placeholder="Select an occupation..."
      />
    </Step>
  );
}
