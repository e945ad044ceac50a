/*
 * Moves the user forward, back and out of the setup. Going forward or back changes two things that
 * must agree: the `currentStep` atom and the navigation stack. Leaving resets the setup state
 * before it navigates. Where Back leads depends on the edit mode, which travels in the route
 * params, and on the number of selected cards.
 */
import { StackActions } from '@react-navigation/native';
import { useSetAtom, useStore } from 'jotai';
import {
  DebtPaydownEditMode as Mode,
  DebtPaydownPlanOnboardingStep as Step,
  type SetUpParams,
} from '~/models/debtPaydown/setUpNames';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { showAlert } from '~/navigation/helpers/showAlert';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { debtPaydownPlanOnboarding, resetSetUp } from '../shared/debtPaydownPlanOnboarding';

export type StepProps = ScreenWith<SetUpParams | undefined>;

/**
 * Builds the route name from the step's value, so each step needs a route named with this prefix,
 * and renaming either one breaks the link.
 */
export const routeOfStep = (step: Step) => Route[`DebtManager_PaydownPlan_Onboarding${step}`];

export function useGoToStep({ navigation, route }: StepProps) {
  const setStep = useSetAtom(debtPaydownPlanOnboarding.currentStep);
  // Passes the current params on by default, so the edit mode reaches the next screen.
  return (step: Step, params: SetUpParams | undefined = route.params): void => {
    // Ignores the second of two quick presses, because the first one has already opened the next
    // screen.
    if (!navigation.isFocused()) return;
    setStep(step);
    navigation.push(routeOfStep(step), params);
  };
}

/**
 * Returns a function that cancels the setup. `back` returns to the first screen, and `close` closes
 * the setup. If the plan is new, the user must confirm first.
 */
export function useConfirmedExit(navigation: AppNavigation) {
  // Reads the atoms through the store at the time of the press, so the calling component doesn't
  // re-render when they change.
  const store = useStore();
  const closeModal = useCloseModal();
  return (action: 'back' | 'close'): void => {
    const exit = () => {
      store.set(resetSetUp);
      if (action === 'back') navigation.dispatch(StackActions.popToTop());
      else void closeModal();
    };
    // When no new plan is being set up, it exits at once without asking.
    if (!store.get(debtPaydownPlanOnboarding.onboardingActive)) return exit();
    void showAlert({
      title: 'Are you sure you want to exit your debt pay down plan set up?',
      message: "Any progress you've made will be lost.",
      buttons: [
        { text: 'Exit pay down plan set up', variant: 'warning', onPress: exit },
        { text: 'Go back', variant: 'secondary' },
      ],
    });
  };
}

/**
 * The order in which `Step` declares its members decides where Back leads.
 */
const STEPS = Object.values(Step);

/**
 * Must not be called with the first entry of `STEPS`: its index minus 1 is -1, which gives
 * undefined despite the `!`.
 */
function stepBefore(step: Step, cardCount: number): Step {
  if (step === Step.AnimatedExplainTextIntro) return Step.ReviewPlan;
  // A single card has no order to choose, so Back skips the sequence step. With two or more cards,
  // the list order applies.
  if (step === Step.CollectCardData && cardCount === 1) return Step.ConfirmCards;
  return STEPS[STEPS.indexOf(step) - 1]!;
}

/**
 * The step at which each mode enters the setup, and so the one where Back closes it.
 */
export function getFirstStep(mode: Mode | undefined): Step {
  if (mode === Mode.UPDATE_PLAN) return Step.ConfirmCards;
  return mode === Mode.UPDATE_CARD ? Step.CollectCardData : Step.Start;
}

/** Returns the action for the header's arrow and for Android's Back button. */
export function useStepBack(step: Step, { navigation, route }: StepProps): () => void {
  const store = useStore();
  const exit = useConfirmedExit(navigation);
  return () => {
    if (!navigation.isFocused()) return;
    // Must come before the check for `ConfirmCards`. That step is the first one in `UPDATE_PLAN`
    // mode, where Back closes the setup, but in a new plan it returns to the first screen.
    if (step === getFirstStep(route.params?.mode)) return exit('close');
    if (step === Step.ConfirmCards) return exit('back');
    const { currentStep, userAccountList } = debtPaydownPlanOnboarding;
    store.set(currentStep, stepBefore(step, store.get(userAccountList).length));
    navigation.goBack();
  };
}
