/*
 * Collects an email address and passes it to `findWayToSignIn`, which asks the service for the
 * next step and opens it. The button and the keyboard’s submit key share one submit handler. A
 * failure comes back as a message for the email field, so the user stays here and can try again.
 */
import { Keyboard, Platform } from 'react-native';
import { Box, Button, Input, Text, useForm } from '~/component-library';
import { CentredLink } from '../parts/CentredLink';
import { SignInCover } from './SignInCover';
import { findWayToSignIn, type WaysToSignIn } from './findWayToSignIn';

/**
 * The inherited functions open the possible next screens. They are gathered in `ways` and handed
 * on unchanged.
 */
interface Props extends WaysToSignIn {
  defaultEmail?: string;
  navigateToCreateAccount: () => void;
}

/** Asks for the user’s email. The service then decides how the user signs in. */
export function LoginEmailScreen({ defaultEmail, navigateToCreateAccount, ...ways }: Props) {
  const { formProps, handleSubmit, isSubmitting } = useForm({
    inputs: {
      email: Input.Text.Email.config({
        initialValue: defaultEmail,
        required: 'Email Address is required',
        validateOnChange: false,
        validateOnBlur: false,
        // The arrow function delays the access to `handleSubmit`, which has no value yet while
        // this configuration is being built.
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    onSubmit: async ({ email }) => {
      Keyboard.dismiss();
      // The result is null once the next screen has been opened, and otherwise a message such as
      // `Email is invalid`, returned under the name of the input.
      return { email: await findWayToSignIn(email, ways) };
    },
  });

  return (
    <SignInCover greeting={'Good to see\nyou again.'}>
      <Text.HeadingXSmall accessibilityRole="header">Log in</Text.HeadingXSmall>
      <Box mt={2.5} gap={2}>
        <Input.Text.Email
          formProps={formProps.email}
          label="Email Address"
          isUsernameInput
          // Focuses the field only in a browser. On a phone, the keyboard would hide the rest of
          // the page.
          autoFocus={Platform.OS === 'web'}
          showClearButton={formProps.email.value !== ''}
          returnKeyType="next"
        />
        <Button
          width="full-width"
          label="Continue"
          isLoading={isSubmitting}
          onPress={() => void handleSubmit()}
        />
      </Box>
      <Box mt={3}>
        <CentredLink label="Create account" onPress={navigateToCreateAccount} />
      </Box>
    </SignInCover>
  );
}
