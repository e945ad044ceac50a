/*
 * Connects the email sign-up form to the session, the analytics and the auth helpers, and leaves
 * the drawing to `SignupVelmorEmailScreenUI`. A submission passes the check of the terms, then the
 * form’s validation, and then goes to `handleSubmitSignupVelmorEmail`. Its error comes back
 * through `useAuthUtils` and is combined with the form’s own email error. One checkbox stands for
 * either biometrics or staying signed in, depending on the device.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Input, useForm } from '~/component-library';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { URLS } from '~/config/URLS';
import { toggleRememberMe } from '~/sso/localAuthentication/toggleRememberMe';
import { toggleTouchId } from '~/sso/localAuthentication/toggleTouchId';
import { useRedux } from '~/state/store/useRedux';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { useDetermineAuthToggle } from './useDetermineAuthToggle';
import { getSignupEmailError } from './getSignupEmailError';
import { SignupVelmorEmailScreenUI } from './SignupVelmorEmailScreenUI';

const PAGE = 'SSO Signup';

export function SignupVelmorEmailScreen() {
  const { name: routeName } = useRoute();
  const { handleSubmitSignupVelmorEmail, signupVelmorErrorMessage, clearSignupVelmorErrorMessage } =
    useAuthUtils();
  const sessionAuthToggle = useDetermineAuthToggle();
  const offersBiometrics = sessionAuthToggle.toggle === 'biometrics';
  // Follows the same choice as the checkbox title, so that the tick belongs to the setting that is
  // on offer.
  const isStayingSignedIn = useRedux(({ session }) =>
    offersBiometrics ? session.touchIdEnabled : session.rememberMeEnabled,
  );

  // Turns off biometrics and staying signed in, because a new user decides about them on this
  // screen.
  useEffect(() => {
    // The last argument sets these resets apart from a change by the user, which is passed as
    // `user_toggle`.
    toggleRememberMe(false, routeName, 'default-value');
    toggleTouchId(false, routeName, 'default-value');
  }, [routeName]);

  const { formProps, errors, values, handleSubmit, isSubmitting } = useForm({
    inputs: {
      email: Input.Text.Email.config({
        required: 'Email Address is required',
        validateOnChange: false,
        onInvalid: () =>
          trackEvent('Mobile Signup Page Client-side Error', { details: 'Email is not valid' }),
        // `submit` is declared further down, so it is looked up when the key is pressed and not
        // while the form is set up.
        onSubmitEditing: () => submit(),
      }),
      terms: Input.Checkbox.config({ initialValue: false }),
    },
    onSubmit: async ({ email }) => {
      trackEvent('Authentication Signup email screen "Continue" clicked');
      await handleSubmitSignupVelmorEmail({ email });
    },
  });
  const submit = () => {
    // Both the button and the keyboard come through here. Without the consent nothing happens at
    // all, not even the validation of the email.
    if (values.terms) void handleSubmit();
  };

  // Changes the one setting that the checkbox stands for and leaves the other as it is. The early
  // return keeps the touch ID event out of the remember-me case.
  const changeStayingSignedIn = (isWanted: boolean) => {
    if (!offersBiometrics) {
      toggleRememberMe(isWanted, routeName, 'user_toggle');
      return;
    }
    trackEvent('Authentication User toggled touch id', { touchidEnabled: isWanted, page: PAGE });
    toggleTouchId(isWanted, PAGE, 'user_toggle');
  };

  return (
    <SignupVelmorEmailScreenUI
      error={getSignupEmailError(signupVelmorErrorMessage, errors.email)}
      clearErrorMessage={clearSignupVelmorErrorMessage}
      onPressPrivacy={() => void openExternalLink(URLS.PRIVACY)}
      onPressTermsOfService={() => void openExternalLink(URLS.TERMS_OF_SERVICE)}
      onPressAccountTerms={() => void openExternalLink(URLS.VELMOR_ACCOUNT_TERMS_OF_USE)}
      onSubmit={submit}
      isLoading={isSubmitting}
      formProps={formProps}
      onBiometricsChange={changeStayingSignedIn}
      areBiometricsEnabled={isStayingSignedIn}
      sessionAuthToggle={sessionAuthToggle}
    />
  );
}
