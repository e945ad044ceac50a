/*
 * Runs three screens as a stack, from the goal's name to its target and then to the step that
 * confirms the changes. The first screen starts with the modal's own route params, while the other
 * two depend on the params that the navigation to them carries.
 */
import { OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';

const { Navigator, Screen } = createStackNavigator();

const EditName = fullScreen(Route.FinancialGoalsGuidedEdit_EditName);
const ChooseAmount = fullScreen(Route.FinancialGoalsGuidedEdit_ChooseAmount);
/**
 * The stack also turns gestures off, so neither a swipe nor the Android back button can take the
 * user away from this step.
 */
const ConfirmChanges = fullScreen(Route.FinancialGoalsGuidedEdit_ConfirmChanges, {
  frame: { disableAndroidBackButton: true },
});

/**
 * Lets the user name the goal that they have just created, and choose its target. Shows the same
 * screens as the goal setup.
 */
export const FinancialGoalsGuidedEditNavigator = ({
  route,
}: ScreenProps<Route.AppModal_FinancialGoalsGuidedEdit>) => (
  <OverlayHost>
    <Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
      <Screen
        name={Route.FinancialGoalsGuidedEdit_EditName}
        component={EditName}
        initialParams={route.params}
      />
      <Screen name={Route.FinancialGoalsGuidedEdit_ChooseAmount} component={ChooseAmount} />
      <Screen name={Route.FinancialGoalsGuidedEdit_ConfirmChanges} component={ConfirmChanges} />
    </Navigator>
  </OverlayHost>
);
