/*
 * Builds the stack of full pages for a signed-out user from the table `SCREENS`, which pairs a
 * route with its page and, where needed, its own header options. The navigator gives the pages a
 * bare header with a back button by default, and the options in the table replace only the parts
 * they name. The surrounding modal stack passes in its navigation object, which is shared through
 * a global ref.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BackButton_Deprecated, HeaderButton_Deprecated } from '~/component-library';
import { SIGN_UP } from '~/components/authentication/SIGN_UP';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { resetUserSegment } from '~/state/stores/userSegment/resetUserSegment';
import { setUserSegmentAnswer } from '~/state/stores/userSegment/setUserSegmentAnswer';
import { createStackNavigator } from '../createStackNavigator';
import type { ScreenComponent } from '../screenTypes';
import { useBareHeader } from '../useBareHeader';
import * as afterSignIn from './afterSignInScreens';
import * as signIn from './signInScreens';
import * as signUp from './signUpScreens';
import * as welcome from './welcomeScreens';

const { Navigator, Screen } = createStackNavigator();

/**
 * Functions instead of plain objects, because some headers need the `navigation` of the page they
 * belong to.
 */
type Options = (screen: { navigation: AppNavigation }) => NativeStackNavigationOptions;

const withoutHeader: Options = () => ({ headerShown: false });
/**
 * With the header goes the back button, and `gestureEnabled` turns off the swipe back on iOS. The
 * pages that use this also set `disableAndroidBackButton`, and both halves are needed to keep the
 * user on the page.
 */
const withoutWayBack: Options = () => ({ headerShown: false, gestureEnabled: false });

/** Shows a "Skip" button that removes the user's answer and continues with the sign-up. */
const withSkip =
  (takeBack: () => void): Options =>
  ({ navigation }) => ({
    headerRight: () => (
      <HeaderButton_Deprecated
        label="Skip"
        onPress={() => {
          // The user can return to a question answered earlier, so the old answer has to go before
          // the sign-up opens.
          takeBack();
          navigation.navigate(SIGN_UP);
        }}
      />
    ),
  });

/**
 * The null replaces the default back button, which would otherwise remain beside "Skip".
 */
const feelingsHeader: Options = ({ navigation }) => ({
  headerLeft: () => null,
  headerRight: () => (
    <HeaderButton_Deprecated
      label="Skip"
      color="qz-color-text-default"
      onPress={() => navigation.navigate(Route.Authentication_ChooseSignupIntent)}
    />
  ),
});

/**
 * A page without a third element keeps the default header. The order here does not decide which
 * page opens first, because `initialRouteName` does.
 */
const SCREENS: [Route, ScreenComponent, Options?][] = [
  [Route.Authentication_Welcome, welcome.Welcome, withoutHeader],
  [Route.Authentication_FeelingsAboutFinance, welcome.FeelingsAboutFinanceScreen, feelingsHeader],
  [Route.Authentication_FeelingsAboutFinanceContinued, welcome.FeelingsAboutFinanceScreenContinued],
  [Route.Authentication_ChooseSignupIntent, welcome.ChooseSignupIntentScreen],
  [Route.Authentication_ChooseGoals, welcome.ChooseGoals],
  [Route.Authentication_ChooseSavingsGoal, welcome.ChooseSavingsGoal],
  [
    Route.Authentication_UserSegmentsFirstQuestion,
    welcome.UserSegmentsFirstQuestion,
    withSkip(resetUserSegment),
  ],
  [
    Route.Authentication_UserSegmentsSecondQuestion,
    welcome.UserSegmentsSecondQuestion,
    withSkip(() => setUserSegmentAnswer('savingsObstacle', null)),
  ],

  [Route.Authentication_SignUp, signUp.SignUp],
  [Route.Authentication_TellUsAboutYourself, signUp.TellUsAboutYourself],
  [Route.Authentication_SignupEmail, signUp.SignupEmail],
  [Route.Authentication_SignInWithVelmor, signUp.SignInWithVelmor],
  [Route.Authentication_VelmorSignup, signUp.VelmorSignupSSO],
  [Route.Authentication_TermsAndPolicies, signUp.TermsAndPolicies],

  [Route.Authentication_LogIn, signIn.LoginEmail, withoutHeader],
  [Route.Authentication_Password, signIn.Password],
  [Route.Authentication_PoweredByVelmor, signIn.PoweredByVelmor],
  [Route.Authentication_WelcomeToVelmor, signIn.WelcomeToVelmor],
  [Route.Authentication_VerifyEmailSSO, signIn.VerifyEmailSSO],
  [Route.Authentication_CreateVelmorPassword, signIn.CreateVelmorPassword],
  [Route.Authentication_CreateVelmorAccountAndLink, signIn.CreateVelmorAccountAndLink],
  [Route.Authentication_VerifyEmailThenLinkSSO, signIn.VerifyEmailThenLinkSSO],

  [Route.Authentication_EnableBiometrics, afterSignIn.EnableBiometrics, withoutWayBack],
  [Route.Authentication_EnableRememberMe, afterSignIn.EnableRememberMe, withoutWayBack],
  [Route.Authentication_ForgotPassword, afterSignIn.ForgotPassword],
];

/**
 * The pages of the signed-out app. `AuthenticationModalNavigator` opens sheets and alerts above
 * them.
 */
export function AuthenticationNavigator({ navigation }: ScreenProps) {
  // This `navigation` belongs to the modal stack around the pages, not to the stack created below.
  useNavigationPropSyncedToGlobalRef('authenticationModal', navigation);
  const header = useBareHeader();
  return (
    <Navigator
      initialRouteName={Route.Authentication_Welcome}
      screenOptions={({ navigation: inner }) => ({
        ...header,
        // `inner` is the page's own navigation object, so the button goes back within the page
        // stack. The line follows the spread and therefore wins over a `headerLeft` in `header`.
        headerLeft: () => <BackButton_Deprecated onPress={() => inner.goBack()} />,
      })}
    >
      {SCREENS.map(([route, component, options]) => (
        <Screen key={route} name={route} component={component} options={options} />
      ))}
    </Navigator>
  );
}
