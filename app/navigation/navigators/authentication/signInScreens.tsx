import type { ProfileUpdateConfig } from '~/api/verifySSOEmail';
import type { Names } from '~/components/authentication/AuthUtils';
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../screenFor';
import type { ScreenProps } from '../screenTypes';
import { FullScreen } from './FullScreen';

const EmailContent = screenFor(Route.Authentication_LogIn);
const PasswordContent = screenFor(Route.Authentication_Password);
const PoweredByVelmorContent = screenFor(Route.Authentication_PoweredByVelmor);
const WelcomeToVelmorContent = screenFor(Route.Authentication_WelcomeToVelmor);
const VerifyEmailContent = screenFor(Route.Authentication_VerifyEmailSSO);
const CreatePasswordContent = screenFor(Route.Authentication_CreateVelmorPassword);
const HostedSignUpContent = screenFor(Route.Authentication_CreateVelmorAccountAndLink);
const VerifyAndLinkContent = screenFor(Route.Authentication_VerifyEmailThenLinkSSO);

interface Email {
  email: string;
}

interface Verification extends Email {
  token: string;
  isLegacyOnboarding: boolean;
}

export function LoginEmail({ navigation, route }: ScreenProps<Partial<Email> | undefined>) {
  const goTo = (next: Route) => (params: object) => navigation.navigate(next, params);
  return (
    <FullScreen route={Route.Authentication_LogIn} statusBarColor="qz-color-surface-sunbeam-start">
      <EmailContent
        defaultEmail={route.params?.email}
        navigateToAuthenticationPassword={goTo(Route.Authentication_Password)}
        navigateToPoweredByVelmor={goTo(Route.Authentication_PoweredByVelmor)}
        navigateToWelcomeToVelmor={goTo(Route.Authentication_WelcomeToVelmor)}
        navigateToVerifyEmailSSO={goTo(Route.Authentication_VerifyEmailSSO)}
        navigateToCreateAccount={() => navigation.navigate(Route.Authentication_ChooseSignupIntent)}
      />
    </FullScreen>
  );
}

export const Password = ({ navigation, route }: ScreenProps<Email>) => (
  <FullScreen route={Route.Authentication_Password}>
    <PasswordContent
      email={route.params.email}
      navigateToForgotPassword={() =>
        navigation.navigate(Route.Authentication_ForgotPassword, route.params)
      }
    />
  </FullScreen>
);

export const PoweredByVelmor = ({ route }: ScreenProps<Email>) => (
  <FullScreen route={Route.Authentication_PoweredByVelmor}>
    <PoweredByVelmorContent email={route.params.email} />
  </FullScreen>
);

export const WelcomeToVelmor = ({ navigation, route }: ScreenProps<Email>) => (
  <FullScreen route={Route.Authentication_WelcomeToVelmor}>
    <WelcomeToVelmorContent
      email={route.params.email}
      navigateToVerifyEmailSSO={(params: Verification) =>
        navigation.navigate(Route.Authentication_VerifyEmailSSO, params)
      }
    />
  </FullScreen>
);

export const VerifyEmailSSO = ({ navigation, route }: ScreenProps<Verification>) => (
  <FullScreen route={Route.Authentication_VerifyEmailSSO}>
    <VerifyEmailContent
      {...route.params}
      navigateToCreateVelmorPassword={(params: object) =>
        navigation.navigate(Route.Authentication_CreateVelmorPassword, params)
      }
    />
  </FullScreen>
);

type CreatePassword = Verification & { profileUpdateConfig: ProfileUpdateConfig | undefined };

export const CreateVelmorPassword = ({ navigation, route }: ScreenProps<CreatePassword>) => (
  <FullScreen route={Route.Authentication_CreateVelmorPassword}>
    <CreatePasswordContent
      {...route.params}
      goToVelmorSignup={({
        email,
        firstName,
        lastName,
        linkToken,
      }: Names & Email & { linkToken: string }) =>
        navigation.navigate(Route.Authentication_CreateVelmorAccountAndLink, {
          email,
          names: { firstName, lastName },
          token: linkToken,
        })
      }
    />
  </FullScreen>
);

type CreateAndLink = Email & { names: Names; token: string };

export function CreateVelmorAccountAndLink({ navigation, route }: ScreenProps<CreateAndLink>) {
  const { linkAccountsAndLogin, showGenericSSOError } = useAuthUtils();
  const { email, names, token } = route.params;
  const link = async () => {
    try {
      await linkAccountsAndLogin(token);
    } catch (error) {
      logger.error('Error linking Velmor Money account to Velmor', { error });
      showGenericSSOError({ screen: route.name, goToWelcome: true });
    }
  };
  return (
    <FullScreen route={Route.Authentication_CreateVelmorAccountAndLink}>
      <HostedSignUpContent
        email={email}
        names={names}
        navigation={navigation}
        onSignupComplete={link}
      />
    </FullScreen>
  );
}

export const VerifyEmailThenLinkSSO = ({ route }: ScreenProps<Verification>) => (
  <FullScreen route={Route.Authentication_VerifyEmailThenLinkSSO}>
    <VerifyAndLinkContent {...route.params} />
  </FullScreen>
);
