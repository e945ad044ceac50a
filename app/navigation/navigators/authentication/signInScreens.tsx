/*
 * Connects the sign-in pages to their contents. Each component hands its route's params to the
 * content from `screenFor` and, where the path goes on, adds callbacks that navigate, so the order
 * of the pages can be read here. From the email page the user reaches the password page or a
 * longer path: verify the email, create a password, then sign up on the hosted page and link the
 * accounts.
 */
import { useAuthUtils } from '~/components/authentication/useAuthUtils';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsArgument } from '~/navigation/helpers/RouteParams';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { logger } from '~/utilities/logger/logger';
import { screenFor } from '../screenFor';
import { FullScreen } from './FullScreen';

const EmailContent = screenFor(Route.Authentication_LogIn);
const PasswordContent = screenFor(Route.Authentication_Password);
const PoweredByVelmorContent = screenFor(Route.Authentication_PoweredByVelmor);
const WelcomeToVelmorContent = screenFor(Route.Authentication_WelcomeToVelmor);
const VerifyEmailContent = screenFor(Route.Authentication_VerifyEmailSSO);
const CreatePasswordContent = screenFor(Route.Authentication_CreateVelmorPassword);
const HostedSignUpContent = screenFor(Route.Authentication_CreateVelmorAccountAndLink);
const VerifyAndLinkContent = screenFor(Route.Authentication_VerifyEmailThenLinkSSO);

export function LoginEmail({ navigation, route }: ScreenProps<Route.Authentication_LogIn>) {
  // Makes a typed callback for one route. `goTo(Route.Authentication_Password)` called with `{
  // email }` runs `navigation.navigate(Route.Authentication_Password, { email })`.
  // `ParamsArgument<R>` ties the arguments to the route, so params meant for another page do not
  // compile.
  const goTo =
    <R extends Route>(next: R) =>
    (...params: ParamsArgument<R>) =>
      navigation.navigate(next, ...params);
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

/**
 * Passes its whole params on to the page for a forgotten password, which uses `email` as the
 * default in its form.
 */
export const Password = ({ navigation, route }: ScreenProps<Route.Authentication_Password>) => (
  <FullScreen route={Route.Authentication_Password}>
    <PasswordContent
      email={route.params.email}
      navigateToForgotPassword={() =>
        navigation.navigate(Route.Authentication_ForgotPassword, route.params)
      }
    />
  </FullScreen>
);

export const PoweredByVelmor = ({ route }: ScreenProps<Route.Authentication_PoweredByVelmor>) => (
  <FullScreen route={Route.Authentication_PoweredByVelmor}>
    <PoweredByVelmorContent email={route.params.email} />
  </FullScreen>
);

export const WelcomeToVelmor = ({
  navigation,
  route,
}: ScreenProps<Route.Authentication_WelcomeToVelmor>) => (
  <FullScreen route={Route.Authentication_WelcomeToVelmor}>
    <WelcomeToVelmorContent
      email={route.params.email}
      navigateToVerifyEmailSSO={(params) =>
        navigation.navigate(Route.Authentication_VerifyEmailSSO, params)
      }
    />
  </FullScreen>
);

/**
 * The spread hands over all params, so a new one reaches the content without a change here. The
 * callback comes after the spread and wins over a param of the same name.
 */
export const VerifyEmailSSO = ({
  navigation,
  route,
}: ScreenProps<Route.Authentication_VerifyEmailSSO>) => (
  <FullScreen route={Route.Authentication_VerifyEmailSSO}>
    <VerifyEmailContent
      {...route.params}
      navigateToCreateVelmorPassword={(params) =>
        navigation.navigate(Route.Authentication_CreateVelmorPassword, params)
      }
    />
  </FullScreen>
);

/**
 * Reshapes the content's result for the next route: `linkToken` becomes `token`, and the first and
 * last name move into one object, `names`. The next page needs the token to link the accounts.
 */
export const CreateVelmorPassword = ({
  navigation,
  route,
}: ScreenProps<Route.Authentication_CreateVelmorPassword>) => (
  <FullScreen route={Route.Authentication_CreateVelmorPassword}>
    <CreatePasswordContent
      {...route.params}
      goToVelmorSignup={({ email, firstName, lastName, linkToken }) =>
        navigation.navigate(Route.Authentication_CreateVelmorAccountAndLink, {
          email,
          names: { firstName, lastName },
          token: linkToken,
        })
      }
    />
  </FullScreen>
);

export function CreateVelmorAccountAndLink({
  navigation,
  route,
}: ScreenProps<Route.Authentication_CreateVelmorAccountAndLink>) {
  const { linkAccountsAndLogin, showGenericSSOError } = useAuthUtils();
  const { email, names, token } = route.params;
  // Runs when the hosted page reports that the sign-up is complete, so only the linking is left to
  // do. It catches its own errors, because the content gets it as a plain callback.
  const link = async () => {
    try {
      // The `await` is needed for the `catch`. Without it, a rejected promise would leave this
      // function unhandled, and the user would see no error.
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

/**
 * Opened from the sheet `AuthenticationModal_LinkAccountSSO`, which passes its verification data
 * as the params. It gets no callback that leads to a further page.
 */
export const VerifyEmailThenLinkSSO = ({
  route,
}: ScreenProps<Route.Authentication_VerifyEmailThenLinkSSO>) => (
  <FullScreen route={Route.Authentication_VerifyEmailThenLinkSSO}>
    <VerifyAndLinkContent {...route.params} />
  </FullScreen>
);
