/*
 * Runs the modal in which a user enrols for a credit score, from an intro through a form and
 * security questions to a success page. `getFirstStep` picks the opening page from the modal's
 * parameters. The form exists as two routes, and the first replaces itself with the second once
 * `onEnroll` runs. Finishing leads to the credit report through `jumpToCreditReport`, straight
 * from a form or by way of the success page.
 */
import { StackActions } from '@react-navigation/native';
import { AppModalCloseButton_Deprecated, HeaderArrow } from '~/component-library';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { refetchBasicCreditScoreData } from '~/state/credit/historySync';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen, type InModal } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const DEFAULT_PATH = 'Dashboard';

const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  disableAndroidBackButton: true,
} as const;

type Step = InModal & { navigation: AppNavigation };

/**
 * Starts the refetch without waiting for it, then closes the modal, and opens the report only when
 * the closing has finished.
 */
async function jumpToCreditReport({ closeModal }: InModal): Promise<void> {
  refetchBasicCreditScoreData();
  await closeModal();
  await navigateHomeStack(Route.HomeStack_CreditReport);
}

/**
 * Replaces the security questions with the form for the user's personal data. If the user has
 * already filled in the form, goes back to it.
 */
function returnToForm(navigation: AppNavigation): void {
  // Looks for the second form in the stack. The template string turns the enum value into a plain
  // string, so that it can be compared with the route's name.
  const isOpen = navigation
    .getState()
    .routes.some(({ name }) => name === `${Route.CreditScoreEnroll_InfoNoQuery}`);
  const form = isOpen ? Route.CreditScoreEnroll_InfoNoQuery : Route.CreditScoreEnroll_Info;
  // `popTo` goes back to the form if it is in the stack, and otherwise puts it in place of the
  // questions. For example, intro, second form, questions becomes intro, second form, while intro,
  // questions becomes intro, first form. `merge` keeps the parameters of a form that is already
  // open.
  navigation.dispatch(StackActions.popTo(form, undefined, { merge: true }));
}

/**
 * Shared by both forms. The default path applies only if the route has no `enrollmentPath`.
 */
const formProps = (screen: Step, enrollmentPath = DEFAULT_PATH) => ({
  enrollmentPath,
  onQuestions: () => screen.navigation.navigate(Route.CreditScoreEnroll_Questions),
  onSuccess: () => void jumpToCreditReport(screen),
});

/**
 * Shared by the first form and the questions. `bind` keeps `setOptions` tied to its navigation
 * object when the page calls it as a plain function.
 */
const questionProps = ({ navigation, closeModal }: Step) => ({
  onRequestClose: closeModal,
  setNavigationOptions: navigation.setOptions.bind(navigation),
});

const IntroFork = fullScreen(Route.CreditScoreEnroll_IntroFork, {
  frame,
  props: ({ navigation }) => ({
    onContinue: (given) => navigation.navigate(Route.CreditScoreEnroll_Info, given),
    onQuestions: () => navigation.navigate(Route.CreditScoreEnroll_Questions),
    onSuccess: () => navigation.navigate(Route.CreditScoreEnroll_Success),
  }),
});

const InfoPage = fullScreen(Route.CreditScoreEnroll_Info, {
  frame,
  // Passes on the support phone number only if the modal's caller has stated the user's standing.
  // Otherwise the page gets null.
  props: ({ route: { params }, ...screen }) => ({
    ...formProps(screen, params?.enrollmentPath),
    ...questionProps(screen),
    supportPhoneNumber: (params?.isStandingKnown && params.supportPhoneNumber) || null,
    // Replaces this form, so that going back doesn't show it again. `returnToForm` relies on this
    // to tell which form the user has reached. The new route still gets `enrollmentPath` from its
    // initial parameters.
    onEnroll: (supportPhoneNum) =>
      screen.navigation.replace(Route.CreditScoreEnroll_InfoNoQuery, { supportPhoneNum }),
  }),
});

/**
 * Wraps the page because the hook has to run inside a component. The hook gets this screen's own
 * navigation object.
 */
function Info(screen: ScreenProps<Route.CreditScoreEnroll_Info>) {
  useNavigationPropSyncedToGlobalRef('creditScoresEnrollTab', screen.navigation);
  return <InfoPage {...screen} />;
}

const InfoNoQuery = fullScreen(Route.CreditScoreEnroll_InfoNoQuery, {
  frame,
  props: ({ route: { params }, ...screen }) => ({
    ...formProps(screen, params?.enrollmentPath),
    supportPhoneNumber: params?.supportPhoneNum ?? null,
  }),
});

const Questions = fullScreen(Route.CreditScoreEnroll_Questions, {
  frame,
  props: (screen) => ({
    ...questionProps(screen),
    // Goes back to a form instead of opening one on top, so that the questions don't stay in the
    // stack.
    onEnroll: () => returnToForm(screen.navigation),
    onSuccess: () => screen.navigation.navigate(Route.CreditScoreEnroll_Success),
  }),
});

const Success = fullScreen(Route.CreditScoreEnroll_Success, {
  frame: { ...frame, statusBarColor: 'transparent' },
  props: (screen) => ({ onContinue: () => jumpToCreditReport(screen) }),
});

/**
 * An explicit initial route wins over everything else. After that, an enrolled user starts with
 * the questions, whatever the path. Of the others, those with the path `MigrationFailedReEnroll`
 * skip the intro and start with the form.
 */
function getFirstStep({
  initialRoute,
  isEnrolled,
  enrollmentPath,
}: NonNullable<ParamsOf<Route.AppModal_CreditScoreEnroll>>) {
  if (initialRoute) return initialRoute.initialRouteName;
  if (isEnrolled) return Route.CreditScoreEnroll_Questions;
  return enrollmentPath === 'MigrationFailedReEnroll'
    ? Route.CreditScoreEnroll_Info
    : Route.CreditScoreEnroll_IntroFork;
}

/**
 * Only the two forms use these options. The other pages get no back arrow from here.
 */
const withBackArrow = ({ navigation }: { navigation: AppNavigation }) => ({
  headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
});

const HEADER = {
  headerRight: () => (
    <AppModalCloseButton_Deprecated routeName={Route.AppModal_CreditScoreEnroll} />
  ),
};

export function CreditScoreEnrollNavigator({
  route: { params = {} },
}: ScreenProps<Route.AppModal_CreditScoreEnroll>) {
  const header = useBareHeader();
  const { enrollmentPath = DEFAULT_PATH, supportPhoneNumber, initialRoute } = params;
  // Tests whether the keys are present, not what they hold. `{ isEnrolled: false,
  // supportPhoneNumber: null }` counts as known, while parameters without one of the keys do not.
  // The form's initial parameters are built from this, and those in `initialRoute` override them.
  const isStandingKnown = 'isEnrolled' in params && 'supportPhoneNumber' in params;
  return (
    <Navigator initialRouteName={getFirstStep(params)} screenOptions={{ ...header, ...HEADER }}>
      <Screen name={Route.CreditScoreEnroll_IntroFork} component={IntroFork} />
      <Screen
        name={Route.CreditScoreEnroll_Info}
        component={Info}
        options={withBackArrow}
        initialParams={{
          enrollmentPath,
          supportPhoneNumber,
          isStandingKnown,
          ...initialRoute?.params,
        }}
      />
      <Screen
        name={Route.CreditScoreEnroll_InfoNoQuery}
        component={InfoNoQuery}
        options={withBackArrow}
        initialParams={{ enrollmentPath }}
      />
      <Screen name={Route.CreditScoreEnroll_Questions} component={Questions} />
      <Screen
        name={Route.CreditScoreEnroll_Success}
        component={Success}
        options={{ headerShown: false }}
      />
    </Navigator>
  );
}
