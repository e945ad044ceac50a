/*
 * Maps the routes for signing up, logging in and linking accounts to their visits. Screens that
 * stand alone are opened directly with sample params, while those that depend on earlier answers
 * are reached by filling in the forms before them. Variants pin which questions and messages
 * appear, since these decide what screen follows a press. One visit first sets an answer of the
 * service, because the same form can lead to different screens.
 */
import { fill, nothing, open, press, see, type Tour } from '../steps.ts';

/**
 * Null is a value of its own here, for visits without a signed-in user. Leaving the field out, as
 * the last entry of the table does, is not the same.
 */
const user = null;
const email = 'sam@example.com';
/**
 * Shared by the screens for verifying an email. The password screen spreads it too and adds its
 * own field.
 */
const verification = { email, token: 'sample', isLegacyOnboarding: false };
const names = { firstName: 'Ann', lastName: 'O’Neil' };

/**
 * Keeps the short messages between two sign-up questions open, so that the tour can check them. The
 * app restarts afterwards, because an open message would cover the next screen.
 */
const still = {
  user,
  variants: { 'onboarding-interstitials-override': 'static' },
  leavesTraces: true,
};
/**
 * Waits for the question before the next step, so that presses after it do not land on the screen
 * before.
 */
const toIntents = [open('Authentication_ChooseSignupIntent'), see('How can we help?')];

/**
 * Ends on the email question, so it serves as the whole visit to that screen and as the first part
 * of `signUpAs`.
 */
const toEmail = [
  open('Authentication_TellUsAboutYourself'),
  fill('First Name', names.firstName),
  fill('Last Name', names.lastName),
  press('Continue'),
];

const signUpAs = (address: string) => [
  ...toEmail,
  fill('Email Address', address),
  press(/^I agree to the Velmor Money Terms/),
  press('Continue'),
];

export const tour: Tour = {
  AuthenticationModal_Main: { hosts: 'the signed-out pages' },
  Authentication_Welcome: { user },
  AuthenticationModal_HowWeCalculatedSavings: { user },
  Authentication_FeelingsAboutFinance: [
    { user },
    {
      name: 'greeting before it',
      ...still,
      steps: [press('Create account'), see(/^You’ve started your journey/)],
    },
  ],
  Authentication_FeelingsAboutFinanceContinued: ['faces', 'chart', 'ui', 'positive'].map(
    (name) => ({
      name,
      user,
      variants: { 'onboarding-feelings-about-finances': name },
      steps: [open('Authentication_FeelingsAboutFinance'), press('Fearful'), press('Continue')],
    }),
  ),
  Authentication_ChooseSignupIntent: [
    {
      name: 'first question',
      user,
      variants: {
        'onboarding-feelings-about-finances': 'off',
        'onboarding-interstitials-override': 'disabled',
      },
      steps: [press('Create account')],
    },
    {
      name: 'what a member saved',
      ...still,
      steps: [...toIntents, press('Continue'), see(/^- Dorian Pelt/)],
    },
    {
      name: 'promise of a refund',
      ...still,
      steps: [
        ...toIntents,
        press('Cancel my subscriptions'),
        press('Continue'),
        see('We can help!'),
      ],
    },
  ],
  Authentication_ChooseGoals: { user },
  Authentication_ChooseSavingsGoal: {
    user,
    steps: [open('Authentication_ChooseGoals'), press('Grow my savings'), press('Continue')],
  },
  Authentication_UserSegmentsFirstQuestion: { user },
  Authentication_UserSegmentsSecondQuestion: { user },
  Authentication_LogIn: { user },
  Authentication_Password: { user, params: { email } },
  Authentication_ForgotPassword: { user, params: { email } },
  Authentication_SignUp: { user },
  Authentication_TellUsAboutYourself: {
    name: 'right after the goals',
    user,
    variants: { 'user-segments-onboarding': 'off' },
    steps: [open('Authentication_ChooseGoals'), press('Pay off debt'), press('Continue')],
  },
  Authentication_SignupEmail: { user, steps: toEmail },
  Authentication_VelmorSignup: { user, steps: signUpAs('ann@example.com') },
  Authentication_SignInWithVelmor: {
    user,
    // A function, because the service has to be prepared before the app submits the address.
    // `stepsTo` awaits it, so the control is set before the first step runs.
    async steps({ service }) {
      await service('POST', '/test/controls', {
        path: '/check-signup-email',
        status: 200,
        body: { status: 'velmor-account' },
      });
      // Takes the same path as `Authentication_VelmorSignup`. The status `velmor-account` set
      // above is meant for this form's email check and leads to signing in instead of signing up.
      return signUpAs('family@example.com');
    },
  },
  AuthenticationModal_CreateAccountSSO: { user },
  Authentication_TermsAndPolicies: { user },
  Authentication_PoweredByVelmor: { user, params: { email } },
  Authentication_WelcomeToVelmor: { user, params: { email } },
  Authentication_VerifyEmailSSO: { user, params: verification },
  Authentication_VerifyEmailThenLinkSSO: { user, params: verification },
  Authentication_CreateVelmorPassword: {
    user,
    params: { ...verification, profileUpdateConfig: undefined },
  },
  Authentication_CreateVelmorAccountAndLink: { user, params: { email, names, token: 'sample' } },
  AuthenticationModal_LinkAccountSSO: { user, params: { email, isLegacyOnboarding: false } },
  AuthenticationModal_LoginSSO: { user, params: { email, bypassKeepSession: false } },
  AuthenticationModal_SSOSessionInitFailure: { user },
  AuthenticationModal_NoVelmorMoneyAccount: { user },
  AuthenticationModal_Alert: {
    user,
    params: { title: 'Something went wrong', message: 'Please try again.', uniqueId: 'sample' },
  },
  Authentication_EnableBiometrics: {
    user,
    params: { onContinue: nothing, supportedAuthenticationType: 'Fingerprint' },
  },
  Authentication_EnableRememberMe: { user, params: { onContinue: nothing } },
  AppModal_SSOSuccess: { params: { name: 'Samira' } },
};
