/*
 * Runs a flow of two pages, in which the user takes control and then relinks accounts. The first
 * page opens the second, where both the continue button and 'Skip' call `endFlow`. That function
 * makes no navigation call: it records the step and turns off the flag in the store.
 */
import { HeaderButton_Deprecated, SettingsDrawerButton_Deprecated } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { LegacyCvTakeControlScreen } from '~/screens/onboarding/linking/legacy/LegacyCvTakeControlScreen';
import { RelinkYourAccountsUnlinkedScreen } from '~/screens/onboarding/linking/legacy/RelinkYourAccountsUnlinkedScreen';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { setLegacyCvReonboarding } from '~/state/stores/legacyCvReonboarding/useLegacyCvReonboardingStore';
import { createStackNavigator } from '../createStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import { step } from './stepFrame';

const { Navigator, Screen } = createStackNavigator();

/**
 * Skipping and continuing both end here, so the recorded outcome is 'completed' in either case.
 */
function endFlow(): void {
  markDismissible({ stepName: 'legacy_cv_reonboarding', outcome: 'completed' });
  setLegacyCvReonboarding(false);
}

/**
 * `step` returns the route together with its component, and the navigator below takes both from
 * the same object, so a name can't be paired with the wrong page.
 */
const takeControl = step(
  Route.LegacyCv_TakeControl,
  ({ navigation }) => (
    <LegacyCvTakeControlScreen
      onRelinkAccountsPress={() => navigation.navigate(Route.LegacyCv_RelinkYourAccounts)}
    />
  ),
  { canGoBack: true },
);

const relink = step(
  Route.LegacyCv_RelinkYourAccounts,
  () => <RelinkYourAccountsUnlinkedScreen onContinuePress={endFlow} />,
  { canGoBack: true },
);

export function LegacyCvReonboardingNavigator() {
  const { headerPrimary } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={{
        headerTitle: '',
        headerStyle: headerPrimary,
        headerBackVisible: false,
        // No control on the left by default; the relink page puts the settings button there.
        headerLeft: () => null,
      }}
    >
      <Screen name={takeControl.route} component={takeControl.component} />
      <Screen
        name={relink.route}
        component={relink.component}
        options={{
          headerLeft: () => <SettingsDrawerButton_Deprecated color="qz-color-icon-default" />,
          headerRight: () => <HeaderButton_Deprecated label="Skip" onPress={endFlow} />,
        }}
      />
    </Navigator>
  );
}
