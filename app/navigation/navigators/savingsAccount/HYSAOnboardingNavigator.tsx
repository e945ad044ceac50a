/*
 * Builds the stack of pages for opening a savings account. `QUESTIONS` sets the order of the
 * questions, and both the progress and the next page are worked out from it, while `STEPS` says
 * how each page is framed and which callbacks it gets. The question pages receive no answers
 * through their props here; the provider surrounds the whole stack and so outlives each single
 * page. The way back is cut after the social security number, after a rejection and once the
 * account exists.
 */
import { OverlayHost } from '~/component-library';
import { navigateToCreateNewGoal } from '~/navigation/helpers/goals/goalNavigation';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { HYSAOnboardingProvider } from '~/screens/savingsAccount/Opening/HYSAOnboardingProvider';
import { createStackNavigator } from '../createStackNavigator';
import { framed, type InModal } from '../screenEntry';
import { INTRO_FRAME } from './INTRO_FRAME';

const { Navigator, Screen } = createStackNavigator();

/**
 * To add or move a question, change this list. Each page's progress and the target of its
 * “continue” follow from the position, but a new question also needs an entry in `STEPS`.
 */
const QUESTIONS = [
  Route.HYSAOnboarding_LegalName,
  Route.HYSAOnboarding_PhoneNumber,
  Route.HYSAOnboarding_VerifyPhoneNumber,
  Route.HYSAOnboarding_Address,
  Route.HYSAOnboarding_DateOfBirth,
  Route.HYSAOnboarding_SSN,
  Route.HYSAOnboarding_EmploymentStatus,
  Route.HYSAOnboarding_Occupation,
  Route.HYSAOnboarding_SourceAccount,
  Route.HYSAOnboarding_InitialFunding,
  Route.HYSAOnboarding_Disclosures,
] as const;

type Question = (typeof QUESTIONS)[number];

/**
 * Counts the current question as reached: with 11 questions, the first gives 1 / 11, or 9, the
 * seventh gives 64 and the last gives 100.
 */
const getScreenProgress = (route: Question) =>
  Math.round(((QUESTIONS.indexOf(route) + 1) / QUESTIONS.length) * 100);

/** Opens a step and removes all others, so that the user can't go back. */
const restart = (navigation: AppNavigation, name: Route, params?: object) =>
  navigation.reset({ index: 0, routes: [{ name, params }] });

type Step = InModal & { navigation: AppNavigation };

/**
 * Callers that need other props spread this result first and then add or replace single entries.
 */
const getStepProps = (route: Question, { navigation, closeModal }: Step) => ({
  progress: getScreenProgress(route),
  onBackButtonPress: () => navigation.goBack(),
  onCloseButtonPress: closeModal,
  // The last question has no successor in the list, so the index points past the end and `??`
  // leads to the page that creates the account.
  onContinue() {
    // Does not open the next question if the user went back before the service responded.
    if (navigation.isFocused())
      navigation.navigate(
        QUESTIONS[QUESTIONS.indexOf(route) + 1] ?? Route.HYSAOnboarding_CreatingSavingsPlan,
      );
  },
});

/**
 * The two excluded routes need one more callback than `getStepProps` returns, so they are framed
 * one by one in `STEPS`.
 */
const question = (
  route: Exclude<Question, Route.HYSAOnboarding_PhoneNumber | Route.HYSAOnboarding_Occupation>,
) => framed(route, { props: (screen) => getStepProps(route, screen) });

/**
 * Given as a page's frame, this replaces the standard frame and is not merged with it. It covers
 * Android's back button; the navigator turns off the swipe gesture for all pages.
 */
const noBack = { disableAndroidBackButton: true };

/**
 * The intro must stay first, because a stack opens its first screen by default. The order of the
 * other entries does not affect the path.
 */
const STEPS = [
  framed(Route.HYSAOnboarding_Intro, {
    frame: INTRO_FRAME,
    props: ({ route, navigation, closeModal }) => ({
      cohort: route.params.cohort,
      onCloseButtonPress: closeModal,
      onContinue: () => navigation.navigate(Route.HYSAOnboarding_LegalName),
    }),
  }),
  question(Route.HYSAOnboarding_LegalName),
  framed(Route.HYSAOnboarding_PhoneNumber, {
    props: (screen) => ({
      ...getStepProps(Route.HYSAOnboarding_PhoneNumber, screen),
      // Jumps over the page for the code, so the progress goes from 18 to 36.
      onSkipVerification: () => screen.navigation.navigate(Route.HYSAOnboarding_Address),
    }),
  }),
  question(Route.HYSAOnboarding_VerifyPhoneNumber),
  question(Route.HYSAOnboarding_Address),
  question(Route.HYSAOnboarding_DateOfBirth),
  question(Route.HYSAOnboarding_SSN),
  // The previous step has sent all answers so far, so the user can't go back and change them.
  framed(Route.HYSAOnboarding_EmploymentStatus, {
    frame: noBack,
    // `onBackButtonPress` must come after the spread, or the callback from `getStepProps` would
    // stay in place.
    props: (screen) => ({
      ...getStepProps(Route.HYSAOnboarding_EmploymentStatus, screen),
      onBackButtonPress: undefined,
    }),
  }),
  framed(Route.HYSAOnboarding_Occupation, {
    props: (screen) => ({
      ...getStepProps(Route.HYSAOnboarding_Occupation, screen),
      // A rejection ends the questions, so the stack is replaced by a single page.
      onRejected: () => restart(screen.navigation, Route.HYSAOnboarding_ApplicationRejected),
    }),
  }),
  question(Route.HYSAOnboarding_SourceAccount),
  question(Route.HYSAOnboarding_InitialFunding),
  question(Route.HYSAOnboarding_Disclosures),
  framed(Route.HYSAOnboarding_CreatingSavingsPlan, {
    frame: noBack,
    props: ({ navigation, closeModal }) => ({
      onError: closeModal,
      // Removes the page that creates the account, so going back can't show it again. The new
      // account's id travels on as a route parameter.
      onComplete: (savingsPlanId) =>
        restart(navigation, Route.HYSAOnboarding_Confirmation, { savingsPlanId }),
    }),
  }),
  framed(Route.HYSAOnboarding_Confirmation, {
    props: ({ route, navigation }) => ({
      ...route.params,
      // Swaps this page for the next one. The confirmation was the only page in the stack, so
      // there is still nothing to go back to.
      onComplete: (savingsPlanId) =>
        navigation.replace(Route.HYSAOnboarding_SmartSavingsOptIn, { savingsPlanId }),
    }),
  }),
  framed(Route.HYSAOnboarding_SmartSavingsOptIn, {
    props: ({ route, closeModal }) => ({
      ...route.params,
      onOptIn: closeModal,
      onDecline: closeModal,
      onCloseButtonPress: closeModal,
    }),
  }),
  framed(Route.HYSAOnboarding_ApplicationRejected, {
    props: ({ closeModal }) => ({
      onDecline: closeModal,
      onCloseButtonPress: closeModal,
      // Waits until the modal has closed before it opens the flow for a new goal. If closing
      // fails, that flow does not open.
      onContinue: () => void closeModal().then(() => navigateToCreateNewGoal('Debug')),
    }),
  }),
];

/** Lets the user open a high-yield savings account. */
export const HYSAOnboardingNavigator = ({
  route: { params },
}: ScreenProps<Route.AppModal_HYSAOnboarding>) => (
  <HYSAOnboardingProvider>
    <OverlayHost>
      <Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        {STEPS.map(({ route, component }) => (
          <Screen
            key={route}
            name={route}
            component={component}
            initialParams={route === Route.HYSAOnboarding_Intro ? params : undefined}
          />
        ))}
      </Navigator>
    </OverlayHost>
  </HYSAOnboardingProvider>
);
