/*
 * Draws the contact step from props alone; the form state belongs to the caller. Its fields
 * scroll, while the “Continue” button sits below the scrolling part.
 */
import {
  BannerInline,
  Box,
  Input,
  InputGroup,
  KeyboardAvoidingView,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
  type TextFormProps,
} from '~/component-library';
import { ContinueButton } from './ContinueButton';

interface Props {
  /**
   * Needs an entry for each of the three fields, since each input is bound to its entry by name.
   */
  formProps: Record<'firstName' | 'lastName' | 'emailAddress', TextFormProps>;
  isDisabled: boolean;
  /**
   * Shown as the button's loading state. It is separate from `isDisabled`, which this component
   * does not combine with it.
   */
  isSubmitting: boolean;
  onSubmit: () => unknown;
}

export function VelmorLoansContactUI({ formProps, isDisabled, isSubmitting, onSubmit }: Props) {
  // The button is outside the `ScrollBox` but inside the `KeyboardAvoidingView`, so it moves up
  // with the content when the keyboard opens. With `handled`, a tap on a control works even while
  // the keyboard is open.
  return (
    <KeyboardAvoidingView flex={1} behavior="padding" backgroundColor="qz-color-surface-default">
      <ScrollBox keyboardShouldPersistTaps="handled">
        <Box ph={3} pv={2} gap={3}>
          <ScreenTitle title="Let’s Get To Know You" />
          <BannerInline
            variant="informational"
            icon="info"
            body="Please ensure your legal name and all provided information is accurate."
          />
          <InputGroup>
            <Input.Text label="First Name" formProps={formProps.firstName} />
            <Input.Text label="Last Name" formProps={formProps.lastName} />
            <Input.Text.Email label="Email Address" formProps={formProps.emailAddress} />
          </InputGroup>
        </Box>
      </ScrollBox>
      <SafeAreaBox edges={['bottom']} ph={3} pt={1} pb={3}>
        <ContinueButton isDisabled={isDisabled} isLoading={isSubmitting} onPress={onSubmit} />
      </SafeAreaBox>
    </KeyboardAvoidingView>
  );
}
