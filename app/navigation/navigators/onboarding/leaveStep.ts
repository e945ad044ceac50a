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
 * Runs `go` only for the topmost step, and only once. Earlier steps stay mounted and also react to
 * new data. `isFocused` can't be used instead, because a step that ends from within a modal does
 * not have the focus.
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
 * Ends a step, and settles once the next one is open. Repeated presses are ignored, so `before`
 * runs only once.
 */
export const finishStep = (screen: StepScreen, currentStep: OnboardingStep, before?: () => void) =>
  leave(screen, () => {
    before?.();
    return handleNextStep({ navigate: navigateOf(screen), currentStep });
  });

/** Like `finishStep`, for screens that show no progress while the next step opens. */
export const endStep = (...step: Parameters<typeof finishStep>) => void finishStep(...step);
