import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import type { OnboardingStep } from '~/state/slices/onboarding/OnboardingStep';
import { handleNextStep } from './handleNextStep';
import type { StepRoute } from './OnboardingSequenceStepToRoute';

export interface StepScreen {
  navigation: AppNavigation;
  route: { key: string };
}

const leaving = new Set<string>();

/**
 * Calls the function `go` only if the step is the topmost one, because earlier steps also react to
 * new data. Does not use `isFocused`, which is false while a modal is open over the step.
 */
export async function leave({ navigation, route }: StepScreen, go: () => unknown): Promise<void> {
  const { routes, index } = navigation.getState();
  if (routes[index]?.key !== route.key || leaving.has(route.key)) return;
  leaving.add(route.key);
  try {
    await go();
  } finally {
    leaving.delete(route.key);
  }
}

export const navigateOf = (screen: StepScreen) => (route: StepRoute) =>
  screen.navigation.navigate(route);

/**
 * Ends a step and opens the next one. Ignores further presses until the next step is open, so
 * `before` runs only once.
 */
export const finishStep = (screen: StepScreen, currentStep: OnboardingStep, before?: () => void) =>
  leave(screen, () => {
    before?.();
    return handleNextStep({ navigate: navigateOf(screen), currentStep });
  });

/** Calls `finishStep` for screens that do not wait until the next step is open. */
export const endStep = (...step: Parameters<typeof finishStep>) => void finishStep(...step);
