/*
 * Asks for the monthly earnings as a single figure, for users who enter it by hand. The form
 * checks that it lies between 0 and `MAX_BUDGET_AMOUNT`; a valid submit stores it as the custom
 * selection and moves on.
 */
import { Box, Input, Pictogram, Text, useForm, useMediaQueries } from '~/component-library';
import { PossibleSelections } from '~/models/budget/amountOptions';
import { MAX_BUDGET_AMOUNT } from '~/models/budget/budgetConstants';
import { BudgetWorkFlowTemplate } from '../frame/BudgetWorkFlowTemplate';
import { ContinueButton, type StepProps } from '../frame/footerControls';
import { useBudgetSelectionState } from '../state/workflowState';

export function BudgetWorkflowEstimateEarnings({ onContinue }: StepProps) {
  const { isSmallScreen } = useMediaQueries();
  const { setState } = useBudgetSelectionState();
  const { formProps, values, handleSubmit } = useForm({
    inputs: {
      amount: Input.Text.Currency.config({
        required: 'Please enter your monthly earnings.',
        minimum: 0,
        maximum: MAX_BUDGET_AMOUNT,
      }),
    },
    onSubmit: ({ amount }) => {
      // Rules out a missing amount for the types and at run time. The comparison with `null` also
      // covers `undefined` but lets 0 through, which the form permits; the button below uses the
      // same test.
      if (amount == null) return;
      // Stored before `onContinue`, so that the next step finds it. `customAmount` gets the same
      // figure as `amount`, because the selection is the custom one.
      setState({ selection: PossibleSelections.CUSTOM, amount, customAmount: amount });
      onContinue();
    },
  });

  return (
    <BudgetWorkFlowTemplate
      icon={<Pictogram name="monthlyEarnings" />}
      headingText="Estimate your typical monthly earnings."
      paragraphText="This will be the total amount that you have to set your budget."
      linearizeContent={isSmallScreen}
      footer={
        <>
          <ContinueButton isDisabled={values.amount == null} onPress={() => void handleSubmit()} />
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            You can always edit this later.
          </Text.CaptionRegular>
        </>
      }
    >
      <Box ph={3} pb={2}>
        <Input.Text.Currency
          formProps={formProps.amount}
          label="Total Monthly Earnings"
          placeholder="$0"
        />
      </Box>
    </BudgetWorkFlowTemplate>
  );
}
