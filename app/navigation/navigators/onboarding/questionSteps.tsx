import { BackButton_Deprecated, HeaderButton_Deprecated } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { OnboardingWelcomeBackScreen } from '~/screens/Onboarding/finish/OnboardingWelcomeBackScreen';
import { AboutTheUserScreen } from '~/screens/Onboarding/questions/AboutTheUserScreen';
import { OnboardingNotificationFork } from '~/screens/Onboarding/questions/push/OnboardingNotificationFork';
import { SharedFinancesScreen } from '~/screens/Onboarding/questions/SharedFinancesScreen';
import { SignatureCardOnboardingTermsOfService } from '~/screens/Onboarding/questions/SignatureCardOnboardingTermsOfService';
import { AttributionSurveyScreen } from '~/screens/Onboarding/questions/survey/AttributionSurveyScreen';
import { DetailedAttributionSurveyScreen } from '~/screens/Onboarding/questions/survey/DetailedAttributionSurveyScreen';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { setPushNotificationStatus } from '~/state/slices/session/setPushNotificationStatus';
import { endStep, leave, type StepScreen } from './leaveStep';
import { NO_HEADER, step } from './stepFrame';

const handleCompleteSurvey = (screen: StepScreen, skipped: boolean) =>
  endStep(screen, OnboardingStep.survey, () =>
    markDismissible({
      stepName: 'onboarding_survey_completed',
      outcome: skipped ? 'skipped' : 'completed',
    }),
  );

export const backArrow = ({ navigation }: StepScreen) =>
  function BackArrow() {
    return <BackButton_Deprecated onPress={() => navigation.goBack()} />;
  };

export const questionSteps = [
  step(Route.Onboarding_ActivateVelmorMoneyProduct, (screen) => (
    <SignatureCardOnboardingTermsOfService
      onContinue={() => endStep(screen, OnboardingStep.activateVelmorMoneyProduct)}
    />
  )),
  step(Route.Onboarding_WelcomeBack, (screen) => (
    <OnboardingWelcomeBackScreen onContinue={() => endStep(screen, OnboardingStep.welcomeBack)} />
  )),
  step(Route.Onboarding_AboutTheUser, (screen) => (
    <AboutTheUserScreen onContinue={(save) => endStep(screen, OnboardingStep.aboutTheUser, save)} />
  )),
  step(Route.Onboarding_SharedFinances, (screen) => (
    <SharedFinancesScreen
      onContinue={(report) => endStep(screen, OnboardingStep.sharedFinances, report)}
    />
  )),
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
  step(
    Route.Onboarding_DetailedAttributionSurvey,
    (screen) => (
      <DetailedAttributionSurveyScreen
        adChannel={screen.route.params.adChannel}
        onContinue={() => handleCompleteSurvey(screen, false)}
        setHeader={(onPress) =>
          screen.navigation.setOptions({
            headerRight: () => <HeaderButton_Deprecated label="Skip" onPress={onPress} />,
          })
        }
      />
    ),
    { canGoBack: true, options: (screen) => ({ headerLeft: backArrow(screen) }) },
  ),
];
