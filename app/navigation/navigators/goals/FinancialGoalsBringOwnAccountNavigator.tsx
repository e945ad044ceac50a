/*
 * Runs the steps of the offer in one stack without headers. The parameters reach the steps through
 * a context, not through each route, and `skipFirstScreen` starts the flow at the explainer, with
 * no choice page beneath it to go back to.
 */
import { OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import {
  BringOwnAccountContext,
  type BringOwnAccountParams,
} from '~/screens/goals/BringOwnAccount/BringOwnAccountContext';
import { createStackNavigator } from '../createStackNavigator';
import { framed } from '../screenEntry';

const { Navigator, Screen } = createStackNavigator();

/**
 * Built once, outside the component, because new component types on each render would make React
 * remount the pages and lose their state. The order here doesn't decide where the flow starts;
 * `initialRouteName` does.
 */
const STEPS = [
  framed(Route.FinancialGoalsBringOwnAccount_Choice),
  framed(Route.FinancialGoalsBringOwnAccount_Explainer),
  framed(Route.FinancialGoalsBringOwnAccount_BalanceSelection),
  framed(Route.FinancialGoalsBringOwnAccount_Waitlist),
];

/**
 * Asks whether the user wants to save in their own bank account. This feature does not exist yet,
 * so the flow ends on a waitlist.
 */
export const FinancialGoalsBringOwnAccountNavigator = ({
  route: { params },
}: ScreenWith<BringOwnAccountParams>) => (
  <BringOwnAccountContext value={params}>
    <OverlayHost>
      <Navigator
        initialRouteName={
          params.skipFirstScreen
            ? Route.FinancialGoalsBringOwnAccount_Explainer
            : Route.FinancialGoalsBringOwnAccount_Choice
        }
        screenOptions={{ headerShown: false }}
      >
        {STEPS.map(({ route, component }) => (
          <Screen key={route} name={route} component={component} />
        ))}
      </Navigator>
    </OverlayHost>
  </BringOwnAccountContext>
);
