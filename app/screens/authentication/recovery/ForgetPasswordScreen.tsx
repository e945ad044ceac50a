/*
 * Collects an email address, asks the service to send reset instructions and reports the outcome
 * in an alert. The button and the keyboard’s submit key both go through the form’s `handleSubmit`,
 * which leads to the request in `onSubmit`. Errors bring the user back to the field, while success
 * ends in an alert whose button hands control to the caller.
 */
import { useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { resetPassword } from '~/api/resetPassword';
import {
  Box,
  Button,
  Input,
  LinkInline,
  Text,
  useForm,
  type TextFieldHandle,
} from '~/component-library';
import { showAuthenticationAlert } from '~/navigation/helpers/authenticationModal';
import { showForgotPassword } from '~/navigation/helpers/support/showForgotPassword';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { PageHeading } from '../parts/PageHeading';

interface Props {
  defaultEmail?: string;
  /**
   * Runs when the user presses OK in the success alert, not as soon as the service has replied.
   */
  onResetInstructionsSent: () => void;
}

/** Sends the user an email with a link for choosing a new password. */
export function ForgetPasswordScreen({ defaultEmail, onResetInstructionsSent }: Props) {
  const emailInput = useRef<TextFieldHandle>(null);

  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      email: Input.Text.Email.config({
        initialValue: defaultEmail,
        required: 'Email is required',
        // Wrapped in a function because `handleSubmit` is still being declared by this statement.
        // Reading it directly here would throw a ReferenceError.
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    onSubmit: async (values) => {
      const { status, errors } = await resetPassword(values);
      if (errors) {
        emailInput.current?.focus();
        // Shows one message even if several fields were refused: `{ email: 'A', form: 'B' }` gives
        // `A`. The fallback covers an errors object without entries.
        await showAuthenticationAlert({ title: 'Error', message: Object.values(errors)[0] ?? '' });
      }
      // Any status but `ok` stops here, so the event below counts requests that the service
      // accepted.
      if (status !== 'ok') return;
      trackEvent('Authentication Password reset requested');
      await showAuthenticationAlert({
        title: 'Password reset instructions sent',
        message: 'A link has been sent to your email address. Use it to reset your password.',
        buttons: [
          { text: 'OK', variant: 'secondary', shouldWait: false, onPress: onResetInstructionsSent },
        ],
      });
    },
  });

  return (
    <AuthenticationPage>
      <PageHeading title="Forgot Password">
        Enter the email address associated with your Velmor Money account and we’ll send you a link
        to reset your password.
      </PageHeading>
      <Box mt={3} gap={2}>
        <Input.Text.Email
          formProps={formProps.email}
          inputRefProp={emailInput}
          label="Email Address"
          isUsernameInput
          autoCapitalize="none"
          returnKeyType="done"
        />
        <Button
          width="full-width"
          label="Reset Password"
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
        />
        <Box mt={1} alignItems="center">
          <LinkInline
            textType="ParagraphLarge"
            align="center"
            onPress={() => void showForgotPassword()}
          >
            Need help? <Text.WithLinkInline>Send us a message</Text.WithLinkInline>.
          </LinkInline>
        </Box>
      </Box>
    </AuthenticationPage>
  );
}
