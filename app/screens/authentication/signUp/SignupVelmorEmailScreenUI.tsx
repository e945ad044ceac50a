/*
 * Draws the email step of the sign-up: an email field, a biometrics toggle, the terms checkbox and
 * a Continue button in the footer. It keeps no state of its own; the values, the error and the
 * callbacks all come from the caller. The type of the error decides where its message appears and
 * whether the user can go on. A taken email blocks the step until the caller clears the error, for
 * which the email field gets `clearErrorMessage` as its `onUpdate`.
 */
import type { ComponentProps } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Checkbox, Input, ScreenTitle, useMediaQueries } from '~/component-library';
import type { AuthToggle } from './useDetermineAuthToggle';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { BiometricsToggle } from './BiometricsToggle';
import { ErrorMessage } from './ErrorMessage';
import type { SignupEmailError } from './getSignupEmailError';

interface Props {
  error: SignupEmailError | null;
  clearErrorMessage: () => void;
  onPressPrivacy: () => void;
  onPressTermsOfService: () => void;
  onPressAccountTerms: () => void;
  onSubmit: () => void;
  isLoading: boolean;
  formProps: {
    email: ComponentProps<typeof Input.Text.Email>['formProps'];
    terms: { value: boolean; onChange: (isChecked: boolean) => void };
  };
  onBiometricsChange: (isEnabled: boolean) => void;
  areBiometricsEnabled: boolean;
  sessionAuthToggle: AuthToggle;
  subtitle?: string;
}

const SUBTITLE = 'Enter your email address below. This will be your login to Velmor Money.';

/**
 * Takes the props of the whole screen, because it needs the terms field as well as the three link
 * callbacks. The accessibility label names all three documents, since the visible label stops at
 * the colon and the rest is made of links.
 */
function TermsCheckbox(props: Props) {
  const { value, onChange } = props.formProps.terms;
  return (
    <Checkbox
      label="I agree to the:"
      verticalAlign="top"
      isChecked={value}
      onChange={onChange}
      accessibilityLabel="I agree to the Velmor Money Terms of Service, Velmor Account Terms of Use, and Privacy Policy"
      inlineLinks={[
        {
          label: 'Velmor Money Terms of Service',
          accessibilityRole: 'link',
          onPress: props.onPressTermsOfService,
        },
        {
          label: 'Velmor Account Terms of Use',
          accessibilityRole: 'link',
          onPress: props.onPressAccountTerms,
        },
        { label: 'Privacy Policy', accessibilityRole: 'link', onPress: props.onPressPrivacy },
      ]}
    />
  );
}

export function SignupVelmorEmailScreenUI(props: Props) {
  const { error, formProps, subtitle = SUBTITLE } = props;
  const { isSmallScreen } = useMediaQueries();
  // False when `error` is null. An `exists` error shows its message both at the field and in the
  // box below, disables Continue and hides the toggle and the terms. An `email` error shows only
  // at the field, and an `other` error only in the box. Neither of these two disables the button,
  // so the user can submit again.
  const isTaken = error?.type === 'exists';
  return (
    <AuthenticationPage
      footer={
        <Button
          width="full-width"
          size={isSmallScreen ? 'medium' : 'large'}
          label="Continue"
          isLoading={props.isLoading}
          isDisabled={!formProps.email.value || !formProps.terms.value || isTaken}
          onPress={props.onSubmit}
        />
      }
    >
      <ScreenTitle title="What’s your email?" description={subtitle} testID="email_screen_title" />
      <Box mt={3} gap={3}>
        <Input.Text.Email
          formProps={{
            ...formProps.email,
            error: error && error.type !== 'other' ? error.message : null,
          }}
          label="Email Address"
          placeholder=" "
          isUsernameInput
          autoFocus
          returnKeyType="done"
          testID="signup-email-text-input"
          onFocus={() => trackEvent('Mobile Signup Page Focus Input', { input: 'Email' })}
          onUpdate={props.clearErrorMessage}
        />
        {error && error.type !== 'email' && <ErrorMessage errorMessage={error.message} />}
        {!isTaken && (
          <>
            <BiometricsToggle
              sessionAuthToggle={props.sessionAuthToggle}
              enabled={props.areBiometricsEnabled}
              onChange={props.onBiometricsChange}
            />
            <TermsCheckbox {...props} />
          </>
        )}
      </Box>
    </AuthenticationPage>
  );
}
