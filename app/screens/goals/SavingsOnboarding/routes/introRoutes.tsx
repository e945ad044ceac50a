/*
 * Connects the intro components to the setup context and the navigator. The intros that begin a
 * goal do so through `useOnboardingStart`, which decides where the setup opens, while the feature
 * activation screen goes straight to the choice of a template. Where an intro can be skipped, the
 * caller's own callback comes first and closing the setup modal is the last resort.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  CloseButton_Deprecated,
  SettingsDrawerButton_Deprecated,
  SkipButton_Deprecated,
} from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps, ScreenWith } from '~/navigation/helpers/ScreenProps';
import { selectSubGoal } from '~/state/slices/goals/goalSelectors';
import { useRedux } from '~/state/store/useRedux';
import { useBusy } from '~/utilities/react/useBusy';
import { ChooseYourJourney, type JourneyPaths } from '../../Intros/ChooseYourJourney';
import { getSimplifiedIntroTitle } from '../../Intros/getSimplifiedIntroTitle';
import {
  OnboardingFinancialGoalsBonusIntro,
  OnboardingFinancialGoalsSimplifiedIntro,
  OpenGoalsNewIntro,
} from '../../Intros/intros';
import { GoalsFeatureActivation } from '../../Overview/GoalsFeatureActivation';
import { useFinancialGoalsSetupContext } from '../FinancialGoalsSetupContext';
import { OpenGoalsInOnboardingExperiment } from '../openGoalsExperiment';
import { FinancialGoalsBringOwnAccountVaporScreenExperimentDocument as bringOwnAccountQuery } from './FinancialGoalsBringOwnAccountVaporScreenExperiment.generated';
import { useOnboardingStart } from './useOnboardingStart';
import { useStepControls } from './useStep';

export function LearnMoreScreen() {
  const { onCloseButtonPress } = useFinancialGoalsSetupContext();
  return (
    <GoalsFeatureActivation
      headerLeft={<SettingsDrawerButton_Deprecated color="qz-color-icon-default" />}
      onContinue={onCloseButtonPress}
    />
  );
}

export function FeatureActivationScreen({ navigation }: ScreenProps) {
  const { closeSetupModal } = useFinancialGoalsSetupContext();
  const proceed = (screen: string) => {
    trackEvent('Goals Feature Activation Continue', { screen });
    navigation.navigate(Route.FinancialGoalsOnboarding_ChooseGoalTemplate);
  };
  return (
    <GoalsFeatureActivation
      headerRight={<CloseButton_Deprecated onPress={closeSetupModal} />}
      onContinue={proceed}
    />
  );
}

/**
 * Skipping tries three callbacks in order: the caller's skip handler, then the one that continues
 * onboarding, then closing the modal. Starting calls `startWithoutTarget` directly with a fixed
 * cohort, so the checks and the tracking in `start` do not run.
 */
export function OpenGoalsNewIntroScreen({ navigation }: ScreenProps) {
  const { params, closeSetupModal } = useFinancialGoalsSetupContext();
  const { startWithoutTarget } = useOnboardingStart(navigation);
  return (
    <OpenGoalsNewIntro
      onSkipPress={params.onSkipPress ?? params.onContinueOnboarding ?? closeSetupModal}
      onStartSavingPress={() => startWithoutTarget(OpenGoalsInOnboardingExperiment.newIntro)}
    />
  );
}

export function BonusesIntroScreen({ navigation }: ScreenProps) {
  const { closeSetupModal } = useFinancialGoalsSetupContext();
  // `start` gets no cohort here, so only `unifiedGoalSetupEligible` can lead to the setup without
  // a target.
  const { isExtendedOnboarding, start } = useOnboardingStart(navigation);
  return (
    <OnboardingFinancialGoalsBonusIntro
      headerRight={!isExtendedOnboarding && <CloseButton_Deprecated onPress={closeSetupModal} />}
      onContinue={() => start()}
    />
  );
}

export function SimplifiedIntroScreen({ navigation }: ScreenProps) {
  const {
    params,
    closeSetupModal,
    openGoalsInOnboardingExperimentCohort: cohort,
  } = useFinancialGoalsSetupContext();
  const { goalName, isExtendedOnboarding, start } = useOnboardingStart(navigation);
  const subGoal = useRedux(selectSubGoal);
  const [isLoading, runAlone] = useBusy();
  // Extended onboarding has further steps after the goals part, so leaving should resume them when
  // the caller gave a callback for that.
  const continueOnboarding = params.onContinueOnboarding ?? closeSetupModal;

  // Asks for the experiment when the user presses the button, not when the screen opens. If the
  // answer has no data, no viewer or another slug, the normal setup starts, so a missing answer
  // does not block the user.
  const proceed = async () => {
    const { data } = await executeGraphQLQuery(bringOwnAccountQuery);
    if (
      data?.viewer?.bringOwnAccount?.slug !==
      'financial-goals-onboarding-bring-your-own-account-vapor_on'
    )
      return start(cohort);
    // Users in the experiment first choose between creating a goal and using their own account.
    // The setup does not start until the modal calls back.
    await openModal(Route.AppModal_FinancialGoalsBringOwnAccountChoice, {
      entryPoint: isExtendedOnboarding ? 'ExtendedOnboarding' : 'DynamicExtendedOnboarding',
      isExtendedOnboarding,
      // Creating a goal from the modal takes the same path, with the same cohort, as for users
      // outside the experiment. Leaving continues onboarding only in the extended flow; otherwise
      // it just closes the setup.
      onFinancialGoalCreate: () => start(cohort),
      onExitFlow: isExtendedOnboarding ? continueOnboarding : closeSetupModal,
    });
  };
  const skip = () => {
    trackEvent('Onboarding Financial Goals Skipped');
    continueOnboarding();
  };

  return (
    <OnboardingFinancialGoalsSimplifiedIntro
      title={getSimplifiedIntroTitle({ isExtendedOnboarding, goalName, subGoal })}
      isLoading={isLoading}
      headerRight={<SkipButton_Deprecated onPress={skip} />}
      onContinue={() => void runAlone(proceed)}
    />
  );
}

export function ChooseYourJourneyScreen({ route, navigation }: ScreenWith<JourneyPaths>) {
  // The step controls are spread last, so they win over route params of the same name.
  return <ChooseYourJourney {...route.params} {...useStepControls(navigation)} />;
}
