/*
 * Collects the data for a new account in one form and hands it to `signUp`, which keeps its
 * progress and its errors in the store. This screen reads both from there: the progress drives the
 * button, and the errors become a list below the fields. The keyboard’s submit key moves from the
 * name through both emails to the password, and there submits the form. The emails are not
 * compared here, so a mismatch has to come back from the service.
 */
import { Keyboard, Platform } from 'react-native';
import {
  BiometricToggle,
  Box,
  Button,
  hasError,
  Input,
  PasswordMeter,
  Text,
  useForm,
} from '~/component-library';
import { signUp } from '~/state/slices/session/signUp';
import { useRedux } from '~/state/store/useRedux';
import { useFieldFocus } from '~/components/authentication/useFieldFocus';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { ExistingAccountWarning } from './ExistingAccountWarning';
import { Title } from './Title';
import { useExistingAccounts } from './useExistingAccounts';

/**
 * Returns the errors of a rejected sign-up, in the order of the fields. Leaves out that the email
 * already has an account, because an alert says so.
 */
function getSignupMessages(errors: Record<string, string> | null): string[] {
  if (!errors) return [];
  // The list sets the order and drops unknown fields. For example, `{ form: 'Later', email: 'User
  // already exists', name: 'Bad' }` becomes `['Bad', 'Later']`.
  return ['name', 'email', 'confirmEmail', 'password', 'form'].flatMap((field) => {
    const message = errors[field];
    // Matches without the final “s”, so that both “already exists” and “already existed” are left
    // out. An empty message is dropped too.
    return message && !message.includes('already exist') ? [message] : [];
  });
}

/**
 * Returns null for a valid name, which includes an empty one, since that is up to the `required`
 * flag of the field. `<Ann>` gives the message.
 */
const checkName = (name: string) =>
  /[<>]/.test(name) ? 'Name may not contain any of the following: < >' : null;

/** Creates an account with a name, an email and a password in a single form. */
export function GetStartedScreen() {
  const existingAccounts = useExistingAccounts();
  // Lives in the store and not in the form, so it still tells the truth if this screen is opened
  // again during a sign-up.
  const isSigningUp = useRedux((state) => state.session.isSigningUp);
  const signupErrors = useRedux((state) => state.session.signupErrors);
  // Pairs a ref for a field with a function that focuses it. The field before it in the form uses
  // that function for its submit key.
  const [email, focusEmail] = useFieldFocus();
  const [confirmEmail, focusConfirmEmail] = useFieldFocus();
  const [password, focusPassword] = useFieldFocus();

  const { formProps, errors, values, handleSubmit } = useForm({
    inputs: {
      name: Input.Text.config({
        extraValidate: checkName,
        onSubmitEditing: focusEmail,
      }),
      email: Input.Text.Email.config({ onSubmitEditing: focusConfirmEmail }),
      confirmEmail: Input.Text.Email.config({ onSubmitEditing: focusPassword }),
      password: Input.Text.Password.config({ onSubmitEditing: () => void handleSubmit() }),
    },
    onSubmit: async (entered) => {
      Keyboard.dismiss();
      // The password field can submit without the button, so the loading state of the button alone
      // would not stop a second sign-up. The last argument says whether this device already has
      // accounts.
      if (!isSigningUp) await signUp({ ...entered, token: '' }, existingAccounts.length > 0);
    },
  });

  return (
    <AuthenticationPage>
      <Title weight="medium" accessibilityRole="header">
        Get Started
      </Title>
      <ExistingAccountWarning existingAccounts={existingAccounts} />
      <Box mt={3} gap={2}>
        <Input.Text
          formProps={{ ...formProps.name, required: true }}
          type="name"
          label="Full Name"
          autoFocus={Platform.OS === 'web'}
          autoCapitalize="words"
          returnKeyType="next"
        />
        <Input.Text.Email
          formProps={{ ...formProps.email, required: true }}
          inputRefProp={email}
          label="Email Address"
          isUsernameInput
          returnKeyType="next"
        />
        <Input.Text.Email
          formProps={{ ...formProps.confirmEmail, required: true }}
          inputRefProp={confirmEmail}
          label="Confirm Email Address"
          returnKeyType="next"
        />
        <Box>
          <Input.Text.Password
            formProps={{ ...formProps.password, required: true }}
            inputRefProp={password}
            label="Password"
            autoComplete="new-password"
            textContentType="newPassword"
            returnKeyType="done"
          />
          <PasswordMeter currentPassword={values.password} />
        </Box>
        <Box accessibilityLiveRegion="polite">
          {getSignupMessages(signupErrors).map((message) => (
            <Text.ParagraphRegular key={message} color="qz-color-text-semantic-systemWarning">
              {message}
            </Text.ParagraphRegular>
          ))}
        </Box>
        <BiometricToggle />
        <Text.ParagraphRegular color="qz-color-text-subtle">
          By signing up for Velmor Money, you agree that you’re a cool person doing awesome
          development work. Keep it up!
        </Text.ParagraphRegular>
        <Button
          width="full-width"
          label="Create Account"
          isLoading={isSigningUp}
          isDisabled={hasError(errors)}
          onPress={() => void handleSubmit()}
        />
      </Box>
    </AuthenticationPage>
  );
}
