/*
 * Connects three pages to their routes. Each puts the content that `screenFor` gives for its route
 * into a `FullScreen` and turns route params and navigation into props.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { screenFor } from '../screenFor';
import { FullScreen } from './FullScreen';

/**
 * Obtained once per module, so React sees the same component type at each render and keeps the
 * content's state.
 */
const BiometricsContent = screenFor(Route.Authentication_EnableBiometrics);
const RememberMeContent = screenFor(Route.Authentication_EnableRememberMe);
const ForgotPasswordContent = screenFor(Route.Authentication_ForgotPassword);

// The sign-in waits for the user's choice on these two pages, so the back button is disabled.

export const EnableBiometrics = ({ route }: ScreenProps<Route.Authentication_EnableBiometrics>) => (
  <FullScreen route={Route.Authentication_EnableBiometrics} disableAndroidBackButton>
    <BiometricsContent {...route.params} />
  </FullScreen>
);

export const EnableRememberMe = ({ route }: ScreenProps<Route.Authentication_EnableRememberMe>) => (
  <FullScreen route={Route.Authentication_EnableRememberMe} disableAndroidBackButton>
    <RememberMeContent onContinue={route.params.onContinue} />
  </FullScreen>
);

/**
 * The params are optional, so the page can open without a default email. Once the instructions are
 * sent, it returns to the page that opened it.
 */
export const ForgotPassword = ({
  navigation,
  route,
}: ScreenProps<Route.Authentication_ForgotPassword>) => (
  <FullScreen route={Route.Authentication_ForgotPassword}>
    <ForgotPasswordContent
      defaultEmail={route.params?.email}
      onResetInstructionsSent={() => navigation.goBack()}
    />
  </FullScreen>
);
