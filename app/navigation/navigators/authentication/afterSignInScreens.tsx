import { Route } from '~/navigation/helpers/Route';
import { screenFor } from '../screenFor';
import type { ScreenProps } from '../screenTypes';
import { FullScreen } from './FullScreen';

const BiometricsContent = screenFor(Route.Authentication_EnableBiometrics);
const RememberMeContent = screenFor(Route.Authentication_EnableRememberMe);
const ForgotPasswordContent = screenFor(Route.Authentication_ForgotPassword);

interface Offer {
  onContinue: (isWanted: boolean) => void;
}

// The sign-in waits for an answer, so both offers can only be left by giving one.

export const EnableBiometrics = ({
  route,
}: ScreenProps<Offer & { supportedAuthenticationType: string }>) => (
  <FullScreen route={Route.Authentication_EnableBiometrics} disableAndroidBackButton>
    <BiometricsContent {...route.params} />
  </FullScreen>
);

export const EnableRememberMe = ({ route }: ScreenProps<Offer>) => (
  <FullScreen route={Route.Authentication_EnableRememberMe} disableAndroidBackButton>
    <RememberMeContent onContinue={route.params.onContinue} />
  </FullScreen>
);

export const ForgotPassword = ({
  navigation,
  route,
}: ScreenProps<{ email?: string } | undefined>) => (
  <FullScreen route={Route.Authentication_ForgotPassword}>
    <ForgotPasswordContent
      defaultEmail={route.params?.email}
      onResetInstructionsSent={() => navigation.goBack()}
    />
  </FullScreen>
);
