/*
 * Runs the goal setup as a stack of steps, inside a modal or as part of another stack. The entry
 * points differ in what closing means: they hand their params and close callbacks to one shared
 * navigator, which picks the first step and publishes everything to the steps through
 * FinancialGoalsSetupContext. Modes with an intro must load the user's cohorts before the stack
 * mounts, because the cohorts decide where it starts. The error message of a failed goal creation
 * lives in the shared navigator, so it survives moving from one step to another.
 */
import { StackActions } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Keyboard } from 'react-native';
import { OverlayHost } from '~/component-library';
import { PageLoader } from '~/components/pageLoader/PageLoader';
import { useQuery } from '~/graphql/useQuery';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { BONUSES_COHORT } from '~/screens/goals/BONUSES_COHORT';
import { askToAbandonSetup } from '~/screens/goals/SavingsOnboarding/alerts';
import {
  FinancialGoalsSetupContext,
  type FinancialGoalsSetup,
  type SetupParams,
} from '~/screens/goals/SavingsOnboarding/FinancialGoalsSetupContext';
import { getInitialRoute } from '~/screens/goals/SavingsOnboarding/getInitialRoute';
import { GoalSetupCohortsDocument } from '~/screens/goals/SavingsOnboarding/GoalSetupCohorts.generated';
import { matchOpenGoalsInOnboardingExperimentSlug } from '~/screens/goals/SavingsOnboarding/openGoalsExperiment';
import { createStackNavigator } from '../createStackNavigator';
import { framed } from '../screenEntry';

const { Navigator, Screen } = createStackNavigator();

/**
 * Disables the back button while a goal is being saved, so that the user can't go back and save the
 * goal twice.
 */
const saving = { frame: { disableAndroidBackButton: true } };

/**
 * The order here doesn't decide where the setup starts or which step follows which: the start
 * comes from getInitialRoute. A route must be listed here before a step can navigate to it. The
 * list is built once at module level, so the component of a step stays the same between renders
 * and React keeps the step's state.
 */
const STEPS = [
  framed(Route.FinancialGoalsOnboarding_ChooseGoalTemplate),
  framed(Route.FinancialGoalsOnboarding_ChooseCustomName),
  framed(Route.FinancialGoalsOnboarding_ChooseHowMuchToSave),
  framed(Route.FinancialGoalsOnboarding_MoneySelector),
  framed(Route.FinancialGoalsOnboarding_SavingsValueProps),
  framed(Route.FinancialGoalsOnboarding_ChooseYourJourney),
  framed(Route.FinancialGoalsOnboarding_SavingsMethodSelection),
  framed(Route.FinancialGoalsOnboarding_AutomaticSavingsPlanGoalCalculator),
  framed(Route.FinancialGoalsOnboarding_CustomSavingsPlanGoalCalculator),
  framed(Route.FinancialGoalsOnboarding_SavingsPlanTOS),
  framed(Route.FinancialGoalsOnboarding_SavingsNameConfirmation),
  framed(Route.FinancialGoalsOnboarding_LegalAddressVapor),
  framed(Route.FinancialGoalsOnboarding_DateOfBirthVapor),
  framed(Route.FinancialGoalsOnboarding_SocialSecurityNumberVapor),
  framed(Route.FinancialGoalsOnboarding_ReviewPlan),
  framed(Route.FinancialGoalsOnboarding_FirstMilestoneUnlocked, saving),
  framed(Route.FinancialGoalsOnboarding_FixSourceAccountConnection),
  framed(Route.FinancialGoalsOnboarding_SettingUpFinancialGoal, saving),
  framed(Route.FinancialGoalsOnboarding_PersonalizeFinancialGoalPrompt),
  framed(Route.FinancialGoalsOnboarding_LearnMore),
  framed(Route.FinancialGoalsOnboarding_FeatureActivation),
  framed(Route.FinancialGoalsOnboarding_OpenGoalsNewIntro),
  framed(Route.FinancialGoalsOnboarding_BonusesIntro),
  framed(Route.FinancialGoalsOnboarding_SimplifiedIntro),
];

/**
 * The part of the setup context that differs between a modal and a stack. The navigator below adds
 * the cohort and the error state itself.
 */
type Host = Pick<
  FinancialGoalsSetup,
  'params' | 'navigationContext' | 'onCloseButtonPress' | 'closeSetupModal'
>;

function FinancialGoalsSetupNavigator({
  params,
  navigationContext,
  onCloseButtonPress,
  closeSetupModal,
}: Host) {
  // Only the modes with an intro send this query, because it adds the user to an experiment about
  // the intro.
  const startsWithIntro =
    params.mode === 'extendedOnboarding' || params.mode === 'dynamicExtendedOnboarding';
  // In the other modes the query stays paused, so `data` is undefined and the first route is
  // chosen without any cohort.
  const [{ data }] = useQuery({
    query: GoalSetupCohortsDocument,
    pause: !startsWithIntro,
    isEssential: true,
  });
  const cohort = matchOpenGoalsInOnboardingExperimentSlug(data?.viewer?.openGoals?.slug);
  const [goalCreationErrorMessage, setGoalCreationErrorMessage] = useState<string | null>(null);
  // Memoized so that a render of the navigator alone doesn't render every consumer of the context
  // again. The error setter is missing from the dependencies because React keeps a state setter
  // the same between renders.
  const setup = useMemo(
    () => ({
      params,
      navigationContext,
      onCloseButtonPress,
      closeSetupModal,
      openGoalsInOnboardingExperimentCohort: cohort,
      goalCreationErrorMessage,
      setGoalCreationErrorMessage,
    }),
    [
      params,
      navigationContext,
      onCloseButtonPress,
      closeSetupModal,
      cohort,
      goalCreationErrorMessage,
    ],
  );
  // React Navigation reads the initial route when the navigator mounts. If the stack were mounted
  // before the answer came, a cohort that arrived later could no longer change the first step.
  if (startsWithIntro && !data) return <PageLoader />;

  // The optional chain turns a missing bonuses experiment into false. The params returned here go
  // to the first route alone; the other steps get theirs when they are navigated to.
  const first = getInitialRoute(params, data?.viewer?.bonuses?.slug === BONUSES_COHORT, cohort);
  return (
    <FinancialGoalsSetupContext value={setup}>
      <OverlayHost>
        <Navigator
          initialRouteName={first.route}
          screenOptions={{ headerShown: false, gestureEnabled: false }}
        >
          {STEPS.map(({ route, component }) => (
            <Screen
              key={route}
              name={route}
              component={component}
              initialParams={route === first.route ? first.params : undefined}
            />
          ))}
        </Navigator>
      </OverlayHost>
    </FinancialGoalsSetupContext>
  );
}

/**
 * The modal has two ways out. The close button can ask first and lets onboarding go on, while
 * `closeSetupModal` just closes the modal and leaves it to the caller to continue onboarding.
 */
export function ModalFinancialGoalsSetupNavigator({ route: { params } }: ScreenWith<SetupParams>) {
  const closeModal = useCloseModal();
  // Doesn't wait for the modal to close before onboarding continues. The callback is optional
  // because a setup that is opened outside onboarding has nothing to continue.
  const leave = () => {
    void closeModal();
    params.onContinueOnboarding?.();
  };
  // Any truthy argument skips the question, as when a step has already told the user that they
  // can't go on. Without an argument, nothing happens until the user agrees in the alert.
  const close = (withoutAsking?: unknown) => {
    Keyboard.dismiss();
    if (withoutAsking) leave();
    else askToAbandonSetup(leave);
  };
  return (
    <FinancialGoalsSetupNavigator
      params={params}
      navigationContext="modal"
      onCloseButtonPress={close}
      closeSetupModal={closeModal}
    />
  );
}

/**
 * Lets a step call `closeSetupModal` without checking where it runs. As a constant it also keeps
 * the memoized context value unchanged.
 */
const hasNoModal = () => {};

/**
 * Here the close button leaves at once, without the alert that the modal shows.
 */
const InStack = ({ params, onClose }: { params: SetupParams; onClose: () => void }) => (
  <FinancialGoalsSetupNavigator
    params={params}
    navigationContext="stack"
    onCloseButtonPress={onClose}
    closeSetupModal={hasNoModal}
  />
);

/**
 * Closing goes back to the first screen of the surrounding stack, however many screens were opened
 * before the setup.
 */
export const StackFinancialGoalsSetupNavigator = ({
  navigation,
  route,
}: ScreenWith<SetupParams>) => (
  <InStack params={route.params} onClose={() => navigation.dispatch(StackActions.popToTop())} />
);

/**
 * Runs the goal setup as a step of onboarding. If the user closes the setup, onboarding continues
 * with the next step.
 */
export const FinancialGoalsSetupExtendedOnboardingEntryPoint = ({
  onContinueOnboarding,
}: {
  /**
   * Used twice: as the close handler, and inside the params, where a step can call it once the
   * setup is done.
   */
  onContinueOnboarding: () => void;
}) => (
  <InStack
    onClose={onContinueOnboarding}
    params={{ mode: 'extendedOnboarding', entryPoint: 'ExtendedOnboarding', onContinueOnboarding }}
  />
);
