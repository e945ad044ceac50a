/*
 * Asks for the password of an email that was entered earlier and logs in with both. Progress and
 * errors come from the session state in the store, not from the form, so `onSubmit` returns no
 * message. The screen clears the stored error when it closes.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { BiometricToggle, Box, Button, Input, Text, useForm } from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { clearLoginError } from '~/state/slices/session/clearLoginError';
import { loginEmail } from '~/state/slices/session/loginEmail';
import { useRedux } from '~/state/store/useRedux';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { CentredLink } from '../parts/CentredLink';
import { PageHeading } from '../parts/PageHeading';

interface Props {
  email: string;
  navigateToForgotPassword: () => void;
}

export function PasswordScreen({ email, navigateToForgotPassword }: Props) {
  const appName = useAppName();
  // Shows progress on the button and disables it, so that it cannot start a second login
  // meanwhile.
  const isLoggingIn = useRedux((state) => state.session.isLoggingInEmail);
  // Null or undefined hides the message box.
  const loginError = useRedux((state) => state.session.loginError);
  // The effect does nothing at first and returns only a cleanup function. With the empty list,
  // that runs when the screen is removed, so an old error does not greet the user on the next
  // visit.
  useEffect(() => () => void clearLoginError(), []);
  const isMounted = useIsMounted();

  const { formProps, handleSubmit } = useForm({
    inputs: {
      password: Input.Text.Password.config({
        required: 'Password is required',
        // Wrapped in a function because `handleSubmit` is assigned only after `useForm` has
        // returned.
        onSubmitEditing: () => void handleSubmit(),
      }),
    },
    onSubmit: async ({ password }) => {
      Keyboard.dismiss();
      // The last argument returns true once this screen has been removed, so `loginEmail` can find
      // out during the request that the user has left.
      await loginEmail({ email, password }, undefined, () => !isMounted());
    },
  });

  return (
    <AuthenticationPage>
      <PageHeading title="Enter your password">
        {`What’s your ${appName} account password?`}
      </PageHeading>
      {loginError != null && (
        <Box mt={2} accessibilityLiveRegion="polite">
          <Text.ParagraphLarge color="qz-color-text-semantic-systemWarning">
            {loginError}
          </Text.ParagraphLarge>
        </Box>
      )}
      <Box mt={3} gap={2}>
        <Input.Text.Password
          formProps={formProps.password}
          label="Password"
          autoFocus
          returnKeyType="done"
        />
        <BiometricToggle enabledByDefault />
        <Button
          width="full-width"
          label="Continue"
          isLoading={isLoggingIn}
          isDisabled={isLoggingIn}
          onPress={() => void handleSubmit()}
        />
        <Box mt={1}>
          <CentredLink label="Forgot password?" onPress={navigateToForgotPassword} />
        </Box>
      </Box>
    </AuthenticationPage>
  );
}
