/*
 * Covers the routes for welcome questions, login, sign-up, single sign-on, email verification and
 * recovery, giving each its parameter type and a loader for its screen. What one step has learned,
 * such as the email, travels to another as route parameters, and the types make it required where
 * the target can't be opened without it. Two loaders are shared, because some pairs of routes show
 * the same component. The screens are imported inside the loaders, so opening the welcome screen
 * doesn't evaluate the rest of them through this map.
 */
import type { ProfileUpdateConfig } from '~/api/verifySSOEmail';
import type { Names } from '~/components/authentication/AuthUtils';
import { Route } from '~/navigation/helpers/Route';
import type { LinkAccountSSO } from '~/screens/authentication/family/LinkAccountSSO';
import type { LoginSSO } from '~/screens/authentication/family/LoginSSO';
import type { VerifyEmailParams } from '~/screens/authentication/logIn/findWayToSignIn';
import type { EnableBiometricsScreen } from '~/screens/authentication/offers/EnableBiometricsScreen';
import type { EnableRememberMeScreen } from '~/screens/authentication/offers/EnableRememberMeScreen';
import type { SSOSuccessModal } from '~/screens/authentication/SSOSuccessModal';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

/**
 * The base for routes that carry an email. It is used as it stands where the email is required and
 * through Partial where it is a convenience, so a field added here reaches both kinds.
 */
interface WithEmail {
  email: string;
}

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Authentication_Welcome]: undefined;
    [Route.AuthenticationModal_HowWeCalculatedSavings]: undefined;
    [Route.Authentication_FeelingsAboutFinance]: undefined;
    [Route.Authentication_FeelingsAboutFinanceContinued]: undefined;
    [Route.Authentication_ChooseSignupIntent]: undefined;
    [Route.Authentication_ChooseGoals]: undefined;
    [Route.Authentication_ChooseSavingsGoal]: undefined;
    [Route.Authentication_UserSegmentsFirstQuestion]: undefined;
    [Route.Authentication_UserSegmentsSecondQuestion]: undefined;
    [Route.Authentication_LogIn]: Partial<WithEmail> | undefined;
    /**
     * Unlike the login route, this one can't be opened without an email, so the caller must have
     * collected it first.
     */
    [Route.Authentication_Password]: WithEmail;
    [Route.Authentication_SignUp]: undefined;
    [Route.Authentication_TellUsAboutYourself]: undefined;
    [Route.Authentication_SignupEmail]: undefined;
    [Route.Authentication_SignInWithVelmor]: undefined;
    [Route.Authentication_VelmorSignup]: undefined;
    [Route.AuthenticationModal_CreateAccountSSO]: undefined;
    [Route.Authentication_TermsAndPolicies]: undefined;
    [Route.Authentication_PoweredByVelmor]: WithEmail;
    [Route.Authentication_WelcomeToVelmor]: WithEmail;
    /**
     * The key profileUpdateConfig must be present even when there is nothing to pass: leaving it
     * out is a type error, while profileUpdateConfig: undefined is accepted. This makes each
     * caller state its choice, which an optional field would not.
     */
    [Route.Authentication_CreateVelmorPassword]: VerifyEmailParams & {
      profileUpdateConfig: ProfileUpdateConfig | undefined;
    };
    /**
     * All three values are required together: the email, the names and the token. The route shares
     * its component with Authentication_VelmorSignup, which takes no params, so that component has
     * to work both with this object and with undefined.
     */
    [Route.Authentication_CreateVelmorAccountAndLink]: WithEmail & { names: Names; token: string };
    [Route.AuthenticationModal_LinkAccountSSO]: ParamsFrom<
      typeof LinkAccountSSO,
      'navigateToVerifyEmailThenLinkSSO'
    >;
    [Route.AuthenticationModal_LoginSSO]: ParamsFrom<typeof LoginSSO>;
    /**
     * This route and the next take the same params but load different screens. The route name
     * alone therefore decides which one opens, and mixing the two up would not be a type error.
     */
    [Route.Authentication_VerifyEmailSSO]: VerifyEmailParams;
    [Route.Authentication_VerifyEmailThenLinkSSO]: VerifyEmailParams;
    [Route.Authentication_EnableBiometrics]: ParamsFrom<typeof EnableBiometricsScreen>;
    [Route.Authentication_EnableRememberMe]: ParamsFrom<typeof EnableRememberMeScreen>;
    /**
     * Follows the same rule as the login route, so an email already typed there can be handed
     * over, but opening this screen without one is also valid.
     */
    [Route.Authentication_ForgotPassword]: Partial<WithEmail> | undefined;
    [Route.AuthenticationModal_SSOSessionInitFailure]: undefined;
    [Route.AuthenticationModal_NoVelmorMoneyAccount]: undefined;
    [Route.AppModal_SSOSuccess]: ParamsFrom<typeof SSOSuccessModal>;
  }
}

/**
 * Used by the plain sign-up route and by the one that creates an account and links it. Sharing the
 * function keeps both on the same component, so a change to that component affects both flows.
 */
const loadHostedSignUp = async () =>
  (await import('~/screens/authentication/hostedPages/VelmorSignup')).VelmorSignup;

/**
 * Serves the first and the second question. Neither route takes params, so the component can't
 * learn from them which question to show and needs another source, such as the name of the current
 * route.
 */
const loadSegmentQuestion = async () =>
  (await import('~/screens/authentication/welcome/UserSegmentsQuestion')).UserSegmentsQuestion;

/**
 * Each value is a function, not a promise, so building this map starts no import. A loader
 * resolves to the named component rather than to the module object, and if the import fails, its
 * promise rejects and the caller has to deal with it. Calling a loader again after a successful
 * import gives the same component, since a module is evaluated once.
 */
export const authentication = {
  [Route.Authentication_Welcome]: async () =>
    (await import('~/screens/authentication/welcome/WelcomeScreen')).WelcomeScreen,
  [Route.AuthenticationModal_HowWeCalculatedSavings]: async () =>
    (await import('~/screens/authentication/welcome/HowWeCalculatedSavingsSheet'))
      .HowWeCalculatedSavingsSheet,
  [Route.Authentication_FeelingsAboutFinance]: async () =>
    (await import('~/screens/authentication/welcome/FeelingsAboutFinance')).FeelingsAboutFinance,
  [Route.Authentication_FeelingsAboutFinanceContinued]: async () =>
    (await import('~/screens/authentication/welcome/FeelingsAboutFinanceContinued'))
      .FeelingsAboutFinanceContinued,
  [Route.Authentication_ChooseSignupIntent]: async () =>
    (await import('~/screens/authentication/welcome/ChooseSignupIntent')).ChooseSignupIntent,
  [Route.Authentication_ChooseGoals]: async () =>
    (await import('~/screens/authentication/welcome/OnboardingGoalsScreen')).OnboardingGoalsScreen,
  [Route.Authentication_ChooseSavingsGoal]: async () =>
    (await import('~/screens/authentication/welcome/SavingsGoal')).SavingsGoal,
  [Route.Authentication_UserSegmentsFirstQuestion]: loadSegmentQuestion,
  [Route.Authentication_UserSegmentsSecondQuestion]: loadSegmentQuestion,

  // The login steps use two routes: the email is entered on this screen, and the password screen
  // then takes it as a required parameter.
  [Route.Authentication_LogIn]: async () =>
    (await import('~/screens/authentication/logIn/LoginEmailScreen')).LoginEmailScreen,
  [Route.Authentication_Password]: async () =>
    (await import('~/screens/authentication/logIn/PasswordScreen')).PasswordScreen,

  [Route.Authentication_SignUp]: async () =>
    (await import('~/screens/authentication/signUp/GetStartedScreen')).GetStartedScreen,
  [Route.Authentication_TellUsAboutYourself]: async () =>
    (await import('~/screens/authentication/signUp/TellUsAboutYourselfScreen'))
      .TellUsAboutYourselfScreen,
  [Route.Authentication_SignupEmail]: async () =>
    (await import('~/screens/authentication/signUp/SignupVelmorEmailScreen'))
      .SignupVelmorEmailScreen,
  [Route.Authentication_SignInWithVelmor]: async () =>
    (await import('~/screens/authentication/signUp/SignInWithVelmorScreen')).SignInWithVelmorScreen,
  [Route.Authentication_VelmorSignup]: loadHostedSignUp,
  [Route.AuthenticationModal_CreateAccountSSO]: async () =>
    (await import('~/screens/authentication/signUp/CreateSSOAccountScreen')).CreateSSOAccountScreen,
  [Route.Authentication_TermsAndPolicies]: async () =>
    (await import('~/screens/authentication/signUp/TermsAndPoliciesScreen')).TermsAndPoliciesScreen,

  [Route.Authentication_PoweredByVelmor]: async () =>
    (await import('~/screens/authentication/family/PoweredByVelmorScreen')).PoweredByVelmorScreen,
  [Route.Authentication_WelcomeToVelmor]: async () =>
    (await import('~/screens/authentication/family/WelcomeToVelmorScreen')).WelcomeToVelmorScreen,
  [Route.Authentication_CreateVelmorPassword]: async () =>
    (await import('~/screens/authentication/family/CreateVelmorPasswordScreen'))
      .CreateVelmorPasswordScreen,
  [Route.Authentication_CreateVelmorAccountAndLink]: loadHostedSignUp,
  // The type import of LinkAccountSSO at the top serves the params, and this import fetches the
  // code. Turning the type import into an ordinary one that is used as a value would load the
  // screen together with the map.
  [Route.AuthenticationModal_LinkAccountSSO]: async () =>
    (await import('~/screens/authentication/family/LinkAccountSSO')).LinkAccountSSO,
  [Route.AuthenticationModal_LoginSSO]: async () =>
    (await import('~/screens/authentication/family/LoginSSO')).LoginSSO,

  [Route.Authentication_VerifyEmailSSO]: async () =>
    (await import('~/screens/authentication/code/VerifyEmailSSOScreen')).VerifyEmailSSOScreen,
  [Route.Authentication_VerifyEmailThenLinkSSO]: async () =>
    (await import('~/screens/authentication/code/VerifyEmailThenLinkSSOScreen'))
      .VerifyEmailThenLinkSSOScreen,

  [Route.Authentication_EnableBiometrics]: async () =>
    (await import('~/screens/authentication/offers/EnableBiometricsScreen')).EnableBiometricsScreen,
  [Route.Authentication_EnableRememberMe]: async () =>
    (await import('~/screens/authentication/offers/EnableRememberMeScreen')).EnableRememberMeScreen,

  // The module and its export are spelled ForgetPassword, while the route says ForgotPassword, so
  // a search for one spelling won't find the other.
  [Route.Authentication_ForgotPassword]: async () =>
    (await import('~/screens/authentication/recovery/ForgetPasswordScreen')).ForgetPasswordScreen,
  [Route.AuthenticationModal_SSOSessionInitFailure]: async () =>
    (await import('~/screens/authentication/recovery/SSOSessionInitFailureSheet'))
      .SSOSessionInitFailureSheet,
  [Route.AuthenticationModal_NoVelmorMoneyAccount]: async () =>
    (await import('~/screens/authentication/recovery/NoVelmorMoneyAccountSheet'))
      .NoVelmorMoneyAccountSheet,

  [Route.AppModal_SSOSuccess]: async () =>
    (await import('~/screens/authentication/SSOSuccessModal')).SSOSuccessModal,
} satisfies ScreenLoaders;
