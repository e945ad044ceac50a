/*
 * Asks for the employment status and the yearly income as a step of the loan application. The form
 * checks both, with `MINIMUM_ANNUAL_INCOME` as the lower limit, and passes them to `onContinue`.
 * Notes below the fields explain which income to enter.
 */
import { Box, Form, Input, InputGroup, Text, useForm, useMediaQueries } from '~/component-library';
import { MINIMUM_ANNUAL_INCOME } from '~/models/offers/loanRules';
import type { LoanStepProps } from '~/models/offers/VelmorLoansFormState';
import { ContinueButton } from './ContinueButton';
import { StepScreenWrapper } from './StepScreenWrapper';

/**
 * The `value` is what the application receives. 'other' is also the fallback in `onSubmit`, so
 * change the two together.
 */
const EMPLOYMENTS = [
  { label: 'Employed', value: 'employed' },
  { label: 'Self-Employed', value: 'selfEmployed' },
  { label: 'Retired', value: 'retired' },
  { label: 'Other', value: 'other' },
];

/**
 * By the last note, a user with $10,000 of non-taxable benefits enters $12,000. The code does not
 * do this sum; the amount is passed on as entered.
 */
const NOTES = [
  'Please provide only your personal annual income (before taxes) that can be verified.',
  'Alimony, child support or separate maintenance income need not be included unless you want it considered as a basis for repaying the loan.',
  'If you include non-taxable income/benefits, increase the amount by 20%.',
];

export function VelmorLoansIncome({
  onContinue,
}: LoanStepProps<'employmentStatus' | 'annualIncome'>) {
  // Makes the body at least 60% of the screen's height, for example 480 on a screen 800 high. The
  // spare room goes between the fields and the notes, which puts the notes at the bottom.
  const { screenHeight } = useMediaQueries();
  const { formProps, values, isSubmitting, handleSubmit } = useForm({
    inputs: {
      employmentStatus: Input.Select.config({
        options: EMPLOYMENTS,
        required: 'Employment Status is required',
      }),
      annualIncome: Input.Text.Currency.config({
        required: 'Annual Income is required',
        minimum: MINIMUM_ANNUAL_INCOME,
      }),
    },
    // Both fields are required, so the fallbacks mainly turn nullable form values into the plain
    // types that the step must hand over.
    onSubmit: ({ employmentStatus, annualIncome }) =>
      onContinue({
        employmentStatus: employmentStatus ?? 'other',
        annualIncome: annualIncome ?? 0,
      }),
  });

  // The button needs a status and an income other than zero. A positive income below the minimum
  // still enables it and is left to the form's `minimum` rule.
  return (
    <StepScreenWrapper
      isScrollable
      isKeyboardAvoiding
      title="What is your individual income?"
      body={
        <Box minHeight={screenHeight * 0.6} ph={3} pb={1} gap={3} justifyContent="space-between">
          <Form>
            <InputGroup>
              <Input.Select label="Employment Status" formProps={formProps.employmentStatus} />
              <Input.Text.Currency label="Annual Income" formProps={formProps.annualIncome} />
            </InputGroup>
          </Form>
          <Box gap={1}>
            {NOTES.map((note) => (
              <Text.CaptionRegular key={note} color="qz-color-text-subtle">
                {note}
              </Text.CaptionRegular>
            ))}
          </Box>
        </Box>
      }
      footer={
        <ContinueButton
          isDisabled={!values.employmentStatus || !values.annualIncome}
          isLoading={isSubmitting}
          onPress={handleSubmit}
        />
      }
    />
  );
}
