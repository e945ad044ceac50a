/*
 * Pairs the onboarding screens that ask the user something, such as terms, personal details, push
 * notifications and the survey, with their routes. Simple screens finish through `endStep`, while
 * those built on `useEndStep` take the sequence from a hook and treat a step missing from it
 * differently. The survey can span two screens that complete one step, and its outcome is stored
 * before the step is marked as completed.
 */
import { BackButton_Deprecated, HeaderButton_Deprecated } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { OnboardingWelcomeBackScreen } from '~/screens/onboarding/finish/OnboardingWelcomeBackScreen';
import { AboutTheUserScreen } from '~/screens/onboarding/questions/AboutTheUserScreen';
import { OnboardingNotificationFork } from '~/screens/onboarding/questions/push/OnboardingNotificationFork';
import { SharedFinancesScreen } from '~/screens/onboarding/questions/SharedFinancesScreen';
import { SignatureCardOnboardingTermsOfService } from '~/screens/onboarding/questions/SignatureCardOnboardingTermsOfService';
import { AttributionSurveyScreen } from '~/screens/onboarding/questions/survey/AttributionSurveyScreen';
import { DetailedAttributionSurveyScreen } from '~/screens/onboarding/questions/survey/DetailedAttributionSurveyScreen';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import type { FrameScreen } from '../frameTypes';
import { endStep, leave, type StepScreen } from './leaveStep';
import { NO_HEADER, step } from './stepFrame';
import { useOnboardingHandleNextStep } from './useOnboardingHandleNextStep';

/**
 * Both outcomes are stored under the same step name, so a skipped survey is marked as well as a
 * completed one.
 */
const markSurvey = (outcome: 'skipped' | 'completed') =>
  markDismissible({ stepName: 'onboarding_survey_completed', outcome });

const handleCompleteSurvey = (screen: StepScreen, skipped: boolean) =>
  endStep(screen, OnboardingStep.survey, () => markSurvey(skipped ? 'skipped' : 'completed'));

/**
 * Returns a function that works like `endStep`, with one difference. If `currentStep` is not in the
 * onboarding sequence, the sequence's first step opens instead of home.
 */
function useEndStep(screen: StepScreen, currentStep: OnboardingStep) {
  // A hook, so `useEndStep` may only be called while a component renders. That is why its callers
  // are handed to `step` as components, which `step` renders as `Content`, and why the call stands
  // outside the event handlers.
  const walk = useOnboardingHandleNextStep(screen);
  return (before: () => void) =>
    void leave(screen, () => {
      // Runs inside `leave`, so a repeated press neither saves twice nor walks on twice. If it
      // throws, the step is not completed.
      before();
      // For a missing step `indexOf` gives -1, so the hook slices from 0 and offers the full
      // sequence; for the step at position 2 it slices from 3.
      return walk({ currentStep });
    });
}

const AboutTheUser = (screen: StepScreen) => (
  <AboutTheUserScreen onContinue={useEndStep(screen, OnboardingStep.aboutTheUser)} />
);

const SharedFinances = (screen: StepScreen) => (
  <SharedFinancesScreen onContinue={useEndStep(screen, OnboardingStep.sharedFinances)} />
);

/**
 * The second page of the survey, opened with the chosen `adChannel` as a route param. It completes
 * `OnboardingStep.survey` just like the first page, which completes nothing when it opens this
 * one.
 */
function DetailedSurvey(screen: FrameScreen<Route.Onboarding_DetailedAttributionSurvey>) {
  const end = useEndStep(screen, OnboardingStep.survey);
  return (
    <DetailedAttributionSurveyScreen
      adChannel={screen.route.params.adChannel}
      onContinue={() => end(() => markSurvey('completed'))}
      setHeader={(onPress) =>
        screen.navigation.setOptions({
          // The screen supplies the press handler itself, so the button is set from inside through
          // `setOptions`. That merges with the options given to `step`, so the back arrow stays.
          headerRight: () => <HeaderButton_Deprecated label="Skip" onPress={onPress} />,
        })
      }
    />
  );
}

/**
 * Returns a component, as `headerLeft` expects, that keeps hold of the screen's `navigation`.
 */
export const backArrow = ({ navigation }: StepScreen) =>
  function BackArrow() {
    return <BackButton_Deprecated onPress={() => navigation.goBack()} />;
  };

/**
 * Refusing push notifications completes `enablePush` too, but first stores the status `skipped`.
 * Choosing an ad channel only opens the detailed page, through `leave`, so a double tap opens it
 * once.
 */
export const questionSteps = [
  step(Route.Onboarding_ActivateVelmorMoneyProduct, (screen) => (
    <SignatureCardOnboardingTermsOfService
      onContinue={() => endStep(screen, OnboardingStep.activateVelmorMoneyProduct)}
    />
  )),
  step(Route.Onboarding_WelcomeBack, (screen) => (
    <OnboardingWelcomeBackScreen onContinue={() => endStep(screen, OnboardingStep.welcomeBack)} />
  )),
  step(Route.Onboarding_AboutTheUser, AboutTheUser),
  step(Route.Onboarding_SharedFinances, SharedFinances),
  step(
    Route.Onboarding_RequestPushNotifications,
    (screen) => (
      <OnboardingNotificationFork
        onComplete={() => endStep(screen, OnboardingStep.enablePush)}
        onSkip={() =>
          endStep(screen, OnboardingStep.enablePush, () => setPushNotificationStatus('skipped'))
        }
      />
    ),
    NO_HEADER,
  ),
  step(
    Route.Onboarding_AttributionSurvey,
    (screen) => (
      <AttributionSurveyScreen
        onAdChannelSelection={(adChannel) =>
          void leave(screen, () =>
            screen.navigation.navigate(Route.Onboarding_DetailedAttributionSurvey, { adChannel }),
          )
        }
        onContinue={() => handleCompleteSurvey(screen, false)}
      />
    ),
    {
      // The arrow appears only if another screen lies below in this stack. If the survey is the
      // first route, the keys are equal, the condition is false, and spreading `false` adds no
      // option.
      options: (screen) => ({
        ...(screen.navigation.getState().routes[0]?.key !== screen.route.key && {
          headerLeft: backArrow(screen),
        }),
        headerRight: () => (
          <HeaderButton_Deprecated
            label="Skip"
            onPress={() => handleCompleteSurvey(screen, true)}
          />
        ),
      }),
    },
  ),
  step(Route.Onboarding_DetailedAttributionSurvey, DetailedSurvey, {
    canGoBack: true,
    // Going back from here returns to the first survey page within the same unfinished step, so
    // the Android back button is left enabled too.
    options: (screen) => ({ headerLeft: backArrow(screen) }),
  }),
];
