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
 * Earlier steps stay mounted and see every refresh, so only the uppermost may move on, and once.
 * Focus would not do: a modal that ends a step still lies above it when it does so.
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

/** Settles once what follows has opened. `before` runs only for the press that counts. */
export const finishStep = (screen: StepScreen, currentStep: OnboardingStep, before?: () => void) =>
  leave(screen, () => {
    before?.();
    return handleNextStep({ navigate: navigateOf(screen), currentStep });
  });

/** For screens that show nothing meanwhile. */
export const endStep = (...step: Parameters<typeof finishStep>) => void finishStep(...step);
