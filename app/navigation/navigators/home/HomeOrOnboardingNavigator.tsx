import type { DrawerNavigationProp } from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { useCompleteSetupValueProp } from '~/components/completeSetup/useCompleteSetupValueProp';
import { Route } from '~/navigation/helpers/Route';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { useLegacyCvReonboardingStore } from '~/state/stores/legacyCvReonboarding/useLegacyCvReonboardingStore';
import { setIntents } from '~/state/stores/signupIntent/setIntents';
import { useRedux } from '~/state/store/useRedux';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { createStackNavigator } from '../createStackNavigator';
import { screenFor } from '../screenFor';
import { HomeNavigator } from './tabs/HomeNavigator';
import { useEnterOnboardingIfNeeded } from './useEnterOnboardingIfNeeded';

const { Navigator, Screen } = createStackNavigator();

interface Props {
  navigation: DrawerNavigationProp<ParamListBase>;
}

/** Shows the home tabs, or the onboarding that a new or returning user has to finish first. */
export function HomeOrOnboardingNavigator({ navigation }: Props) {
  useNavigationPropSyncedToGlobalRef('homeDrawer', navigation);
  const isOnboarding = useRedux((state) => state.onboarding.isOnboarding);
  const isReonboarding = useLegacyCvReonboardingStore((state) => state.legacyCvReonboarding);

  // Deletes the user's reasons for signing up if home opens without onboarding, because only
  // sign-up and onboarding use them.
  useEffectOnce(() => {
    if (isOnboarding === false) setIntents([]);
  });
  useEnterOnboardingIfNeeded(isOnboarding);
  // Requests the type of the dashboard's setup card early. Otherwise, the default card would be
  // visible for a moment.
  useCompleteSetupValueProp();

  const before = isOnboarding
    ? Route.HomeOrOnboarding_Onboarding
    : isReonboarding && Route.HomeOrOnboarding_LegacyCvReonboarding;
  return (
    <Navigator screenOptions={{ gestureEnabled: false, presentation: 'modal', headerShown: false }}>
      {before ? (
        <Screen key={before} name={before} component={screenFor(before)} />
      ) : (
        <Screen name={Route.HomeOrOnboarding_Main} component={HomeNavigator} />
      )}
    </Navigator>
  );
}
