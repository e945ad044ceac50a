/*
 * Asks for one amount of money and hands it in cents to the caller's onContinue. The form holds
 * the value and its limits, and the footer button starts the submit. After onContinue has settled
 * successfully, the screen goes back unless the caller has turned that off to close it by other
 * means.
 */
import { Box, Input, KeyboardAvoidingView, Text, useForm } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import type { StepControls } from '~/components/goals/layout/StepHeader';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';
import { MiscLayout } from '../MiscLayout';

export interface MoneySelectorParams {
  /** The button shows a loader until the returned promise settles. */
  onContinue: (cents: number) => unknown;
  /**
   * An amount of 0 is treated like a missing one: the field starts empty.
   */
  initialCents?: number;
  minimumCents?: number;
  maximumCents?: number;
  headerTitle?: string;
  title?: string;
  subtitle?: string;
  prompt?: string;
  buttonLabel?: string;
  currentStep?: number;
  /**
   * Keeps the screen open after `onContinue`. By default, the app returns to the previous screen.
   */
  disableGoBack?: boolean;
}

export function MoneySelector(props: MoneySelectorParams & StepControls) {
  // Whatever is not picked out here, such as the title, the subtitle and the header's button
  // handlers, stays in layout and is spread onto MiscLayout.
  const {
    onContinue,
    initialCents = 0,
    minimumCents,
    maximumCents,
    headerTitle = '',
    prompt,
    buttonLabel = 'Continue',
    currentStep,
    disableGoBack = false,
    ...layout
  } = props;
  // Null stands for an empty field. Turning an initial 0 into null makes the placeholder appear,
  // so the user need not delete a zero before typing.
  const { formProps, values, errors, handleSubmit, isSubmitting } = useForm({
    inputs: {
      cents: Input.Text.Currency.config({
        allowNull: true,
        centsMode: 'never',
        initialValue: initialCents || null,
        minimum: minimumCents,
        maximum: maximumCents,
      }),
    },
    // Going back comes after the await, so a rejected promise from onContinue keeps the screen
    // open. A caller that handles its own errors resolves the promise and must set disableGoBack
    // to stay here.
    async onSubmit({ cents }) {
      await onContinue(cents ?? 0);
      if (!disableGoBack) layout.onBackButtonPress?.();
    },
  });

  // The button is disabled for null and for 0 alike, so it cannot submit 0 even when minimumCents
  // is 0.
  return (
    <KeyboardAvoidingView flex={1} behavior="padding">
      <MiscLayout
        {...layout}
        headerTitle={getSavingsCreationHeaderTitle(headerTitle, currentStep)}
        footer={
          <FooterButton
            label={buttonLabel}
            isDisabled={!values.cents || Boolean(errors.cents)}
            isLoading={isSubmitting}
            onPress={() => void handleSubmit()}
          />
        }
      >
        <Box flexGrow={1} justifyContent="center" gap={2}>
          <Input.Text.Currency
            formProps={formProps.cents}
            accessibilityLabel="Amount"
            placeholder="$0"
            autoFocus
            textAlign="center"
            fontSize={40}
            lineHeight={48}
          />
          {prompt ? (
            <Text.CaptionRegular align="center" color="qz-color-text-subtle">
              {prompt}
            </Text.CaptionRegular>
          ) : null}
        </Box>
      </MiscLayout>
    </KeyboardAvoidingView>
  );
}
