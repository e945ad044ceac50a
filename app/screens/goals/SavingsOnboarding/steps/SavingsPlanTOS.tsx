/*
 * Collects the source account, the minimum balance and the user's consent to the savings plan
 * terms. The account hook supplies the options, or the screen offers to link an account when there
 * are none. Answers already in the setup state take precedence over the defaults, so going back
 * restores them. On submit, the consent is recorded first, and only then do the account and
 * balance go to onSubmit as a state update.
 */
import { useState } from 'react';
import { Box, Checkbox, Input, Link, Text, useForm } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { LinkSourceAccount } from '~/components/goals/LinkSourceAccount';
import { useSourceAccountSelectOptions } from '~/components/goals/useSourceAccountSelectOptions';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { URLS } from '~/config/URLS';
import { handleMutationError } from '~/graphql/handleMutationError';
import { formatCurrencyForGoal } from '~/models/goals/formatCurrencyForGoal';
import { MIN_SOURCE_BALANCE_CENTS_OPTIONS } from '~/models/goals/goalConstants';
import { getMinimumSourceBalanceCents } from '~/models/goals/minimumSourceBalance';
import { trackConsentAgreement } from '~/mutations/savingsAccount/trackConsentAgreement';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { getSavingsCreationHeaderTitle } from '../../getSavingsCreationHeaderTitle';
import type { StateUpdates } from '../setupState';
import type { StepProps } from './StepProps';
import { WarningBanner } from './WarningBanner';

interface Props extends StepProps {
  goalCreationErrorMessage: string | null;
  onSubmit: (updates: StateUpdates) => void;
}

export function SavingsPlanTOS({
  currentState,
  goalCreationErrorMessage,
  onSubmit,
  ...controls
}: Props) {
  const {
    sourceAccountOptions,
    defaultSourceAccount,
    hasNoSourceAccountOptions,
    refetchAccounts,
    fetching,
  } = useSourceAccountSelectOptions();
  // Starts unchecked each time the screen is mounted, even if the account and balance are
  // restored, so the user has to agree again.
  const [hasAgreed, setHasAgreed] = useState(false);
  const settings = currentState.savingsGoalTypeDetail?.config.settings;
  // Only settings with a fixed monthly amount have this property. Automated plans are configured
  // by risk tolerance, so they pass null.
  const lowest = getMinimumSourceBalanceCents(
    settings && 'monthlySavingsCents' in settings ? settings.monthlySavingsCents : null,
  );
  const earlier = currentState.sourceAccountDetail;

  // The balance options start at the lowest permitted value, followed by the standard ones above
  // it. If the lowest were 30,000 cents and the standard values 10,000, 30,000 and 50,000, the
  // list would hold 30,000 and 50,000. The strict comparison keeps the lowest value from appearing
  // twice.
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      source: Input.Select.config({
        options: sourceAccountOptions,
        required: 'Please select a source account',
        initialValue: earlier?.sourceAccountNodeId ?? defaultSourceAccount?.id,
      }),
      minimum: Input.Select.config({
        options: [
          lowest,
          ...MIN_SOURCE_BALANCE_CENTS_OPTIONS.filter((cents) => cents > lowest),
        ].map((value) => ({ value, label: formatCurrencyForGoal(value) })),
        required: 'Minimum source balance is required',
        initialValue: earlier?.minimumSourceBalanceCents ?? lowest,
      }),
    },
    async onSubmit({ source, minimum }) {
      if (!source || !minimum) return;
      // Awaited so that the setup does not move on without recorded consent: if this rejects,
      // onSubmit is not called. The button's handler passes errors from the submission to
      // handleMutationError.
      await trackConsentAgreement({ agreement: 'savings_plan_terms' });
      onSubmit({
        sourceAccountDetail: { sourceAccountNodeId: source, minimumSourceBalanceCents: minimum },
      });
    },
  });
  // Only the first load shows the loader. A refetch while options are present keeps the form on
  // screen along with the user's choices.
  if (fetching && sourceAccountOptions.length === 0) return <PageLoader />;

  // Continue needs both the checkbox and a selected account. After an account is linked,
  // refetchAccounts reloads the options so that the form can replace the linking view.
  return (
    <PrimaryLayout
      {...controls}
      headerTitle={getSavingsCreationHeaderTitle('Goals', currentState.step)}
      title="Where should the money come from?"
      footerBorder
      footer={
        <>
          <WarningBanner message={goalCreationErrorMessage} />
          <FooterButton
            label="Agree and Continue"
            isDisabled={!hasAgreed || !values.source}
            isLoading={isSubmitting}
            onPress={() => void handleSubmit().catch(handleMutationError)}
          />
        </>
      }
    >
      {hasNoSourceAccountOptions ? (
        <LinkSourceAccount onLinked={refetchAccounts} />
      ) : (
        <Box gap={2}>
          <Input.Select
            formProps={formProps.source}
            label="Transfer From"
            title="Transfer From"
            placeholder="Select an account..."
          />
          <Input.Select
            formProps={formProps.minimum}
            label="Minimum Balance"
            title="Minimum Balance"
          />
          <Text.ParagraphRegular color="qz-color-text-subtle">
            We skip any automatic transfer that would take your account below this balance.
          </Text.ParagraphRegular>
          <Checkbox
            mt={1}
            verticalAlign="top"
            size="small"
            isChecked={hasAgreed}
            onChange={setHasAgreed}
            label="I agree to the savings plan terms, and allow Velmor Money to move money between this account and my goal."
          />
          <Link
            alignSelf="flex-start"
            label="Read the terms"
            iconRight="exit"
            onPress={() => void openExternalLink(URLS.TERMS_OF_SERVICE_SAVINGS_PLANS)}
          />
        </Box>
      )}
    </PrimaryLayout>
  );
}
