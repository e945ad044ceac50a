/*
 * Connects the own-account screens to navigation: each wrapper takes the user's answer from a
 * presentational screen and either goes to the next route or leaves the flow. The order is choice,
 * explainer, balance selection, waitlist. What happens on leaving comes from the context, which
 * the shared hook reads for each step.
 */
import { use } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { navigateToCreateNewGoal } from '~/navigation/helpers/goals/goalNavigation';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { BringOwnAccountContext } from './BringOwnAccountContext';
import {
  BringOwnAccountBalanceSelection,
  BringOwnAccountChoice,
  BringOwnAccountExplainer,
  BringOwnAccountWaitlist,
} from './screens';

/**
 * Must be called during render, because it uses hooks; the callbacks it returns can run later.
 */
function useFlow(navigation: AppNavigation) {
  const closeModal = useCloseModal();
  const params = use(BringOwnAccountContext);
  if (!params) throw new Error('A step of the own-account flow is shown outside its navigator');
  // The next action waits until the modal has closed, so that it doesn't navigate beneath it.
  // Without an action, this just closes.
  const closeThen = (next?: () => unknown) => void closeModal().then(next);
  const exit = () => closeThen(params.onExitFlow);
  return {
    isExtendedOnboarding: params.isExtendedOnboarding,
    exit,
    // The caller's own handler replaces the usual goal setup, which would otherwise receive the
    // entry point.
    createGoal: () =>
      closeThen(params.onFinancialGoalCreate ?? (() => navigateToCreateNewGoal(params.entryPoint))),
    controls: { onBackButtonPress: () => navigation.goBack(), onCloseButtonPress: exit },
  };
}

/**
 * "automatic" leaves the flow for goal creation; "existing" is the answer that continues to the
 * explainer.
 */
export function ChoiceScreen({ navigation }: ScreenProps) {
  const { controls, createGoal, isExtendedOnboarding } = useFlow(navigation);
  return (
    <BringOwnAccountChoice
      {...controls}
      closeLabel={isExtendedOnboarding ? 'Skip' : undefined}
      onContinue={(choice) =>
        choice === 'automatic'
          ? createGoal()
          : navigation.navigate(Route.FinancialGoalsBringOwnAccount_Explainer)
      }
    />
  );
}

export function ExplainerScreen({ navigation }: ScreenProps) {
  return (
    <BringOwnAccountExplainer
      {...useFlow(navigation).controls}
      onContinue={() => navigation.navigate(Route.FinancialGoalsBringOwnAccount_BalanceSelection)}
    />
  );
}

export function BalanceSelectionScreen({ navigation }: ScreenProps) {
  // The answer is recorded in analytics alone; the waitlist route doesn't receive it.
  const proceed = (share: 'entire' | 'portion') => {
    trackEvent('Financial Goals BYOA Vapor Selection', {
      account_selection: share === 'entire' ? 'Full account balance' : 'Partial account balance',
    });
    navigation.navigate(Route.FinancialGoalsBringOwnAccount_Waitlist);
  };
  return <BringOwnAccountBalanceSelection {...useFlow(navigation).controls} onContinue={proceed} />;
}

/**
 * Both answers close the flow, and differ in what runs afterwards.
 */
export function WaitlistScreen({ navigation }: ScreenProps) {
  const { controls, createGoal, exit } = useFlow(navigation);
  return (
    <BringOwnAccountWaitlist
      {...controls}
      onContinue={(shouldCreateGoal) => (shouldCreateGoal ? createGoal() : exit())}
    />
  );
}
