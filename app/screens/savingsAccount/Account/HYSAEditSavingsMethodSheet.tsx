/*
 * Lets the user change how a savings plan is funded. The plan is loaded first and supplies the
 * initial values of the form, with defaults where it has none. On save, the chosen strategy is
 * turned into a config for `editHYSA`, and the sheet closes only if that returns data.
 */
import { Box, Button, Input, ScreenLoader, Text, useForm } from '~/component-library';
import { showGoalsToast } from '~/components/goals/showGoalsToast';
import { handleMutationError } from '~/graphql/handleMutationError';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useFormQuery } from '~/graphql/useFormQuery';
import { DEFAULT_CUSTOM_TRANSFER_CADENCE } from '~/models/goals/goalConstants';
import { TRANSFER_CADENCE_OPTIONS } from '~/models/goals/savingsConfig';
import { editHYSA } from '~/mutations/savingsAccount/editHYSA';
import { HysaSavingsMethodDocument } from './HYSASavingsMethod.generated';
import { getSavingStrategy, SAVING_STRATEGIES } from './savingStrategies';

/**
 * In cents, so the suggestion is $100 a month.
 */
const SUGGESTED_MONTHLY_CENTS = 10_000;

export function HYSAEditSavingsMethodSheet({
  savingsPlanNodeId,
  onRequestClose,
}: {
  savingsPlanNodeId: string;
  onRequestClose: () => void;
}) {
  const [{ data }] = useFormQuery({
    query: HysaSavingsMethodDocument,
    variables: { savingsPlanNodeId },
  });
  const plan = narrowNodeType(data?.plan, 'SavingsPlan');
  // `??` replaces only null and undefined, so a saved amount of 25,000 cents, or even 0, is kept
  // rather than replaced by the suggestion.
  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      strategy: Input.Radio.config({
        options: SAVING_STRATEGIES,
        initialValue: getSavingStrategy(plan?.saving_strategy ?? '')?.value,
      }),
      monthly: Input.Text.Currency.config({
        allowNull: true,
        initialValue: plan?.monthlySavingsCents ?? SUGGESTED_MONTHLY_CENTS,
      }),
      cadence: Input.Select.config({
        options: TRANSFER_CADENCE_OPTIONS,
        initialValue: plan?.frequency ?? DEFAULT_CUSTOM_TRANSFER_CADENCE,
      }),
    },
    async onSubmit({ strategy, monthly, cadence }) {
      // Returning an object keyed by input reports an error on that input. Null and 0 are both
      // refused, but only for the custom strategy, because the amount field is hidden for the
      // others.
      if (strategy === 'custom' && !monthly) return { monthly: 'Amount is required' };
      // The config carries exactly one key, named after the strategy. A custom plan of $100
      // becomes `custom` with `monthlySavingsCents` 10,000 and the chosen cadence. An automatic
      // plan keeps its present risk tolerance, or 'moderate' if it has none. The `?? 0` just
      // satisfies the type, since the check above has already refused null.
      const savingsConfig =
        strategy === 'custom'
          ? {
              custom: {
                monthlySavingsCents: monthly ?? 0,
                transferCadence: cadence ?? DEFAULT_CUSTOM_TRANSFER_CADENCE,
              },
            }
          : strategy === 'automatic'
            ? { automatic: { savingsRiskTolerance: plan?.riskTolerance ?? 'moderate' } }
            : { manual: true };
      // Without data the sheet stays open and shows no success toast, so the user's entries remain
      // for another try.
      if (!(await editHYSA({ savingsPlanNodeId, savingsConfig })).data) return undefined;
      showGoalsToast({ variant: 'success', description: 'We’ve updated your savings method.' });
      return onRequestClose();
    },
  });
  // This return must stay below the hooks, which have to run in the same order on each render.
  if (!data)
    return (
      <Box height={240}>
        <ScreenLoader loading />
      </Box>
    );

  return (
    <Box p={3} gap={2}>
      <Text.HeadingXXSmall accessibilityRole="header">Edit savings method</Text.HeadingXXSmall>
      <Input.Radio formProps={formProps.strategy} verticalAlign="top" size="small" />
      {values.strategy === 'custom' && (
        <>
          <Input.Text.Currency formProps={formProps.monthly} label="Monthly Savings" />
          <Input.Select
            formProps={formProps.cadence}
            label="Transfer Frequency"
            title="Transfer Frequency"
            disableClearingOfField
          />
        </>
      )}
      <Button
        label="Save"
        isLoading={isSubmitting}
        onPress={() => void handleSubmit().catch(handleMutationError)}
      />
    </Box>
  );
}
