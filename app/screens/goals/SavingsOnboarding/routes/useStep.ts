import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { continueFinancialGoalSetUp, type StepRequest } from '../continueFinancialGoalSetUp';
import { useFinancialGoalsSetupContext } from '../FinancialGoalsSetupContext';
import type { StateUpdates, StepParams } from '../setupState';

export type StepScreen = ScreenWith<StepParams>;

export function useStepControls(navigation: AppNavigation) {
  const { onCloseButtonPress } = useFinancialGoalsSetupContext();
  return { onBackButtonPress: () => navigation.goBack(), onCloseButtonPress };
}

/** Returns the props that every step's component needs, and a function that opens the next step. */
export function useStep(
  { route, navigation }: StepScreen,
  currentStep: StepRequest['currentStep'],
) {
  const { currentState } = route.params;
  const next = (stateUpdates: StateUpdates | null = null) => {
    // Ignores calls after the user has left this step, for example because of a second tap or a
    // late response.
    if (navigation.isFocused())
      continueFinancialGoalSetUp(navigation, { currentStep, currentState, stateUpdates });
  };
  return [{ currentState, ...useStepControls(navigation) }, next] as const;
}
