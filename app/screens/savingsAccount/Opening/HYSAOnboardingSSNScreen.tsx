/*
 * Collects the Social Security number and submits the application together with the earlier
 * answers. The number stays with the collector, which the input and `submitApplication` share;
 * this component's own state records only whether the input is valid. A successful submission is
 * merged into the onboarding answers before the flow continues.
 */
import { useState } from 'react';
import { Box, Chip, Pictogram, Text } from '~/component-library';
import { WaitingBar } from '~/components/goals/layout/WaitingView';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { useVgsCollect } from '~/components/identity/useVgsCollect';
import { VgsSsnInput } from '~/components/identity/VgsSsnInput';
import { HYSAOnboardingLoadingPictogram } from '~/components/pictures/savingsPictograms';
import { useBusy } from '~/utilities/react/useBusy';
import { ScrimCard } from '../ScrimCard';
import { useHYSAOnboarding } from './HYSAOnboardingProvider';
import { Step, type StepProps } from './Step';
import { readApplicant, submitApplication } from './submitApplication';

const OPENING = 'Opening your High-Yield Savings Account';

/**
 * Returning null while hidden means that the picture and the waiting bar are mounted only during a
 * submission.
 */
function HYSAOnboardingLoadingModal({ visible }: { visible: boolean }) {
  if (!visible) return null;
  return (
    <ScrimCard visible>
      <Box alignItems="center">
        <Pictogram
          size={80}
          isCustomPicto={<HYSAOnboardingLoadingPictogram />}
          accessibilityLabel={OPENING}
        />
      </Box>
      <Text.HeadingXSmall align="center" accessibilityRole="header">
        Making sure everything looks good
      </Text.HeadingXSmall>
      <WaitingBar accessibilityLabel={OPENING} />
    </ScrimCard>
  );
}

const warn = (description: string) =>
  showGoalsToast({ variant: 'warning', title: 'Something went wrong', description });

export function HYSAOnboardingSSNScreen(props: StepProps) {
  const { data, updateData } = useHYSAOnboarding();
  const collector = useVgsCollect();
  const [isValid, setIsValid] = useState(false);
  const [isSubmitting, runAlone] = useBusy();

  // Passed to `Step` after the spread props, so it replaces the `onContinue` that came from the
  // flow. That one runs only at the end, once the application has been submitted.
  const submit = () => {
    // Checked before anything is sent: if earlier answers are missing, the user gets a warning and
    // no request starts.
    const applicant = readApplicant(data);
    if (!applicant) return warn('Please complete all previous steps and try again.');
    void runAlone(async () => {
      const application = await submitApplication(collector, applicant);
      // Without a result the user stays on this step with the input still in place and can submit
      // again.
      if (!application) return warn('Please try again.');
      // Stored first, so that whatever follows `onContinue` can read the result of the
      // application.
      updateData(application);
      props.onContinue();
    });
  };

  return (
    <Step
      {...props}
      title="Next, enter your social security number"
      subtitle="We require your Social Security number to verify your identity, comply with federal banking regulations, and help protect against fraud."
      isDisabled={!isValid}
      isLoading={isSubmitting}
      onContinue={submit}
    >
      <VgsSsnInput
        collector={collector}
        showHelperText={false}
        onStateChange={(state) => setIsValid(state.isValid)}
      />
      <Chip
        mt={3}
        alignSelf="center"
        variant="secondary"
        iconLeft="lock"
        label="Protected by bank-level security"
      />
      <HYSAOnboardingLoadingModal visible={isSubmitting} />
    </Step>
  );
}
