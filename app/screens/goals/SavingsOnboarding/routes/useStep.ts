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

/** What every step's body takes, and the way on from it. */
export function useStep(
  { route, navigation }: StepScreen,
  currentStep: StepRequest['currentStep'],
) {
  const { currentState } = route.params;
  const next = (stateUpdates: StateUpdates | null = null) => {
    // A second press, or an answer that arrives after going back, must not open a step twice.
    if (navigation.isFocused())
      continueFinancialGoalSetUp(navigation, { currentStep, currentState, stateUpdates });
  };
  return [{ currentState, ...useStepControls(navigation) }, next] as const;
}
