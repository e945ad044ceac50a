/*
 * Asks for the user's legal first and last name and hands it to the next step of the goal setup. A
 * query first tells whether the name must be validated and whether identity steps follow.
 * Validation has three outcomes: a blocked user sees a final screen, a valid name moves on, and
 * anything else asks the user to check the name. The component does not navigate itself but
 * reports through the callbacks in its props.
 */
import { useState } from 'react';
import { Box, Input, useForm } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { WarningTrianglePictogram } from '~/components/pictures/savingsPictograms';
import { useQuery } from '~/graphql/useQuery';
import { validateGoalAccountHolderName } from '~/mutations/goals/validateGoalAccountHolderName';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import { isOnboarding, type StateUpdates, type StepParams } from '../setupState';
import { WarningBanner } from '../steps/WarningBanner';
import { GoalNameValidationDocument } from './GoalNameValidation.generated';

interface Props extends StepParams {
  isKYCVaporExperimentEligible: boolean;
  goalCreationErrorMessage: string | null;
  onBackButtonPress: () => void;
  onCloseButtonPress: (withoutAsking?: boolean) => void;
  onFooterButtonPress: (updates: StateUpdates, hasIdentitySteps: boolean) => void;
}

/**
 * The close button and the footer button share one handler, so both leave the screen in the same
 * way.
 */
const FinancialGoalsBlocked = ({ onContinuePress }: { onContinuePress: () => void }) => (
  <PrimaryLayout
    onCloseButtonPress={onContinuePress}
    footer={<FooterButton label="Continue" onPress={onContinuePress} />}
  >
    <Outcome
      align="left"
      picture={<WarningTrianglePictogram />}
      pictureLabel="Warning triangle"
      title="We're sorry, you're not eligible to open a Financial Goals account."
      description="Continue to explore what Velmor Money has to offer you."
    />
  </PrimaryLayout>
);

export function SavingsNameConfirmation({
  currentState,
  isKYCVaporExperimentEligible,
  goalCreationErrorMessage,
  onFooterButtonPress,
  ...controls
}: Props) {
  const [{ data }] = useQuery({
    query: GoalNameValidationDocument,
    variables: { isKYCVaporExperimentEligible },
    isEssential: true,
  });
  // This is false until the data arrives, but the form is not rendered before then, so a
  // submission cannot use that early value.
  const isNameChecked =
    data?.viewer?.financialGoalsNameValidation?.slug === 'financial-goals-name-validation_on';
  const hasIdentitySteps =
    data?.viewer?.hysaExtendedKycGoalsVapor?.slug === 'hysa-extended-kyc-goals-vapor_on';
  // Holds problems found on this screen. It has its own banner, so it can appear together with
  // `goalCreationErrorMessage`, which comes from the parent.
  const [message, setMessage] = useState('');
  // Nothing sets this back to false, so a blocked user cannot return to the form while the screen
  // is mounted.
  const [isBlocked, setIsBlocked] = useState(false);

  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      firstName: Input.Text.config({ required: 'Must provide first name' }),
      lastName: Input.Text.config({ required: 'Must provide last name' }),
    },
    async onSubmit(name) {
      // With validation off, the name goes on as entered, subject only to both fields being filled
      // in.
      if (!isNameChecked) return onFooterButtonPress({ name }, hasIdentitySteps);
      // Clears the last warning so that it does not stay visible during the new check.
      setMessage('');
      const verdict = (await validateGoalAccountHolderName(name)).data
        ?.validateGoalAccountHolderName;
      // Being blocked is tested first, so it outweighs a name that is also valid. A response
      // without a verdict ends in the last branch and asks for another try. A rejected call does
      // not get this far; the `catch` at the button reports it.
      if (verdict?.isBlocked) setIsBlocked(true);
      else if (verdict?.isValid) onFooterButtonPress({ name }, hasIdentitySteps);
      else setMessage('Please double-check the name and try again.');
    },
  });
  // Keeps the user from going back while a check is running, since its result could still move the
  // setup forward. Once the user is blocked, the buttons on the final screen are the way out. As a
  // hook, this has to run before the early returns below.
  useBlockSystemBack(isSubmitting || isBlocked);

  // Passing true leaves the setup without the question about abandoning it.
  if (isBlocked)
    return <FinancialGoalsBlocked onContinuePress={() => controls.onCloseButtonPress(true)} />;
  if (!data) return <PageLoader />;
  // Spreading `false` adds no props, so the layout gets no back or close handler while the name is
  // being checked.
  return (
    <PrimaryLayout
      {...(!isSubmitting && controls)}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step, {
        includeKYCVaporSteps: hasIdentitySteps,
      })}
      title="Please confirm your legal name"
      subtitle="This is to verify your identity."
      footer={
        <>
          <WarningBanner message={goalCreationErrorMessage} />
          <WarningBanner message={message} />
          <FooterButton
            label={isOnboarding(currentState) ? 'Continue' : 'Confirm'}
            isDisabled={isSubmitting}
            isLoading={isSubmitting}
            onPress={() =>
              void handleSubmit().catch(() =>
                setMessage('Failed to validate name. Please try again.'),
              )
            }
          />
        </>
      }
    >
      <Box gap={2}>
        <Input.Text
          formProps={formProps.firstName}
          label="First Name"
          type="givenName"
          returnKeyType="done"
        />
        <Input.Text
          formProps={formProps.lastName}
          label="Last Name"
          type="familyName"
          returnKeyType="done"
        />
      </Box>
    </PrimaryLayout>
  );
}
