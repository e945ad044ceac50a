import { StackActions } from '@react-navigation/native';
import { getRefValue } from './getRefValue';
import { Route } from './Route';

type ExitOnboarding = () => unknown;

let exitOnboarding: ExitOnboarding = () => undefined;

/**
 * Registers the function that leaves onboarding. This file can't import it, because onboarding
 * imports this file.
 */
export function setExitOnboarding(exit: ExitOnboarding): void {
  exitOnboarding = exit;
}

/** Closes every modal and page above the home tabs. Also leaves onboarding if it is open. */
export async function returnToHome(): Promise<void> {
  const appModal = await getRefValue('appModal');
  if (appModal && appModal.getState().index > 0) {
    appModal.dispatch({ ...StackActions.popToTop(), target: appModal.getState().key });
  }
  const homeStack = await getRefValue('homeStack');
  if (homeStack && homeStack.getState().routes.length > 1) {
    homeStack.dispatch({ ...StackActions.popToTop(), target: homeStack.getState().key });
  }
  const state = (await getRefValue('homeOrOnboarding'))?.getState();
  if (state?.routes[state.index]?.name === Route.HomeOrOnboarding_Onboarding) {
    await exitOnboarding();
  }
}
