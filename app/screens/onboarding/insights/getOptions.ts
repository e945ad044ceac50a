/*
 * Builds the ordered list of savings options for onboarding, with the card text, picture and press
 * handler of each. Building it starts nothing; a flow begins only when a handler is called. The
 * handlers differ in how they lead back to onboarding: some pass on the onComplete callback, one
 * passes the conversionScreen route, and the budget one passes both.
 */
import type { ComponentType } from 'react';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { SavePiggyBankPictogram } from '~/components/pictures/savingsPictograms';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { BudgetEntryPoint } from '~/models/budget/BudgetEntryPoint';
import { navigateToManageBudget } from '~/navigation/helpers/budget/navigateToManageBudget';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import {
  BudgetingPictogram,
  CancelForMePictogram,
  LowerBillPictogram,
} from '../onboardingPictograms';

const entryPoint = 'DynamicExtendedOnboarding';

interface Option {
  /**
   * Doubles as the React list key and as the name by which the onboarding screen leaves an option
   * out, so it must be unique and a rename has to be made there too.
   */
  key: string;
  label: string;
  pictogram: ComponentType;
  accessibilityLabel: string;
  onPress: (onComplete: () => void) => void;
}

export const getOptions = (conversionScreen: Route): Option[] => [
  {
    key: 'reviewSubscriptions',
    label: 'Review subscriptions',
    pictogram: CancelForMePictogram,
    accessibilityLabel:
      'Illustration of a subscription with a red circle in the bottom right with scissors inside it',
    onPress(onComplete) {
      trackFunnelStart({ entryPoint, feature: 'ReviewSubscriptions' });
      // Set before the modal opens, so that the entry point is not left until after the flow has
      // started.
      setEntryPoint({ cancelSubscription: entryPoint });
      void openModal(Route.AppModal_ReviewSubscriptionsOnboarding, {
        onComplete,
        isOnboarding: true,
      });
    },
  },
  {
    key: 'budget',
    label: 'Create a budget',
    pictogram: BudgetingPictogram,
    accessibilityLabel:
      'Illustration of a calculator with a red circle in the bottom right with a dollar sign inside it',
    // Unlike the other handlers, this one does not call trackFunnelStart itself, and its entry
    // point comes from BudgetEntryPoint instead of the shared string.
    onPress: (onComplete) =>
      navigateToManageBudget({
        entryPoint: BudgetEntryPoint.onboarding,
        isBudgetSetUp: false,
        onCompleteBudgetOnboarding: onComplete,
        conversionScreen,
      }),
  },
  {
    key: 'goals',
    label: 'Save for a goal',
    pictogram: SavePiggyBankPictogram,
    accessibilityLabel: 'Illustration of a piggy bank with coins going into it',
    onPress(onComplete) {
      trackFunnelStart({ entryPoint, feature: 'FinancialGoals' });
      void openModal(Route.AppModal_FinancialGoalsGoalSetup, {
        mode: 'dynamicExtendedOnboarding',
        entryPoint,
        onContinueOnboarding: onComplete,
      });
    },
  },
  {
    key: 'billNegotiation',
    label: 'Lower a bill',
    pictogram: LowerBillPictogram,
    accessibilityLabel:
      'Illustration of a bill with a red circle in the upper right with a down arrow inside it',
    // Takes no onComplete, so this flow learns about onboarding only through conversionScreen. The
    // card stands for no particular subscription, hence the null.
    onPress() {
      trackFunnelStart({ entryPoint, feature: 'BillNegotiation' });
      void openBillNegotiationIntro({ subscription: null, conversionScreen });
    },
  },
];
