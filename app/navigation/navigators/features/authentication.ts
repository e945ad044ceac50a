import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

const loadHostedSignUp = async () =>
  (await import('~/screens/Authentication/hostedPages/VelmorSignup')).VelmorSignup;

const loadSegmentQuestion = async () =>
  (await import('~/screens/Authentication/welcome/UserSegmentsQuestion')).UserSegmentsQuestion;

export const authentication: ScreenLoaders = {
  [Route.Authentication_Welcome]: async () =>
    (await import('~/screens/Authentication/welcome/WelcomeScreen')).WelcomeScreen,
  [Route.AuthenticationModal_HowWeCalculatedSavings]: async () =>
    (await import('~/screens/Authentication/welcome/HowWeCalculatedSavingsSheet'))
      .HowWeCalculatedSavingsSheet,
  [Route.Authentication_FeelingsAboutFinance]: async () =>
    (await import('~/screens/Authentication/welcome/FeelingsAboutFinance')).FeelingsAboutFinance,
  [Route.Authentication_FeelingsAboutFinanceContinued]: async () =>
    (await import('~/screens/Authentication/welcome/FeelingsAboutFinanceContinued'))
      .FeelingsAboutFinanceContinued,
  [Route.Authentication_ChooseSignupIntent]: async () =>
    (await import('~/screens/Authentication/welcome/ChooseSignupIntent')).ChooseSignupIntent,
  [Route.Authentication_ChooseGoals]: async () =>
    (await import('~/screens/Authentication/welcome/OnboardingGoalsScreen')).OnboardingGoalsScreen,
  [Route.Authentication_ChooseSavingsGoal]: async () =>
    (await import('~/screens/Authentication/welcome/SavingsGoal')).SavingsGoal,
  [Route.Authentication_UserSegmentsFirstQuestion]: loadSegmentQuestion,
  [Route.Authentication_UserSegmentsSecondQuestion]: loadSegmentQuestion,

  [Route.Authentication_LogIn]: async () =>
    (await import('~/screens/Authentication/logIn/LoginEmailScreen')).LoginEmailScreen,
  [Route.Authentication_Password]: async () =>
    (await import('~/screens/Authentication/logIn/PasswordScreen')).PasswordScreen,

  [Route.Authentication_SignUp]: async () =>
    (await import('~/screens/Authentication/signUp/GetStartedScreen')).GetStartedScreen,
  [Route.Authentication_TellUsAboutYourself]: async () =>
    (await import('~/screens/Authentication/signUp/TellUsAboutYourselfScreen'))
      .TellUsAboutYourselfScreen,
  [Route.Authentication_SignupEmail]: async () =>
    (await import('~/screens/Authentication/signUp/SignupVelmorEmailScreen'))
      .SignupVelmorEmailScreen,
  [Route.Authentication_SignInWithVelmor]: async () =>
    (await import('~/screens/Authentication/signUp/SignInWithVelmorScreen')).SignInWithVelmorScreen,
  [Route.Authentication_VelmorSignup]: loadHostedSignUp,
  [Route.AuthenticationModal_CreateAccountSSO]: async () =>
    (await import('~/screens/Authentication/signUp/CreateSSOAccountScreen')).CreateSSOAccountScreen,
  [Route.Authentication_TermsAndPolicies]: async () =>
    (await import('~/screens/Authentication/signUp/TermsAndPoliciesScreen')).TermsAndPoliciesScreen,

  [Route.Authentication_PoweredByVelmor]: async () =>
    (await import('~/screens/Authentication/family/PoweredByVelmorScreen')).PoweredByVelmorScreen,
  [Route.Authentication_WelcomeToVelmor]: async () =>
    (await import('~/screens/Authentication/family/WelcomeToVelmorScreen')).WelcomeToVelmorScreen,
  [Route.Authentication_CreateVelmorPassword]: async () =>
    (await import('~/screens/Authentication/family/CreateVelmorPasswordScreen'))
      .CreateVelmorPasswordScreen,
  [Route.Authentication_CreateVelmorAccountAndLink]: loadHostedSignUp,
  [Route.AuthenticationModal_LinkAccountSSO]: async () =>
    (await import('~/screens/Authentication/family/LinkAccountSSO')).LinkAccountSSO,
  [Route.AuthenticationModal_LoginSSO]: async () =>
    (await import('~/screens/Authentication/family/LoginSSO')).LoginSSO,

  [Route.Authentication_VerifyEmailSSO]: async () =>
    (await import('~/screens/Authentication/code/VerifyEmailSSOScreen')).VerifyEmailSSOScreen,
  [Route.Authentication_VerifyEmailThenLinkSSO]: async () =>
    (await import('~/screens/Authentication/code/VerifyEmailThenLinkSSOScreen'))
      .VerifyEmailThenLinkSSOScreen,

  [Route.Authentication_EnableBiometrics]: async () =>
    (await import('~/screens/Authentication/offers/EnableBiometricsScreen')).EnableBiometricsScreen,
  [Route.Authentication_EnableRememberMe]: async () =>
    (await import('~/screens/Authentication/offers/EnableRememberMeScreen')).EnableRememberMeScreen,

  [Route.Authentication_ForgotPassword]: async () =>
    (await import('~/screens/Authentication/recovery/ForgetPasswordScreen')).ForgetPasswordScreen,
  [Route.AuthenticationModal_SSOSessionInitFailure]: async () =>
    (await import('~/screens/Authentication/recovery/SSOSessionInitFailureSheet'))
      .SSOSessionInitFailureSheet,
  [Route.AuthenticationModal_NoVelmorMoneyAccount]: async () =>
    (await import('~/screens/Authentication/recovery/NoVelmorMoneyAccountSheet'))
      .NoVelmorMoneyAccountSheet,

  [Route.AppModal_SSOSuccess]: async () =>
    (await import('~/screens/Authentication/SSOSuccessModal')).SSOSuccessModal,
};
