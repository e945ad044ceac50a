import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';
import { GoBackButton } from './GoBackButton';

const { Navigator, Screen } = createStackNavigator();

const Main = fullScreen(Route.SettingsProfile_Main, {
  props: ({ route, navigation }) => ({
    initiateDelete: route.params?.action === 'delete',
    navigateToSettingsProfileVelmorPassword: (params) =>
      navigation.navigate(Route.SettingsProfile_VelmorPassword, params),
    navigateToAddIncome: () => void openModal(Route.AppModal_ManualIncome),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const Password = fullScreen(Route.SettingsProfile_VelmorPassword, {
  props: ({ route, navigation }) => ({
    route,
    popToTop: () => navigation.popTo(Route.SettingsProfile_Main),
  }),
});

export function SettingsProfileNavigator({ route }: ScreenProps<Route.HomeStack_SettingsProfile>) {
  const header = useBareHeader();
  const { headerPrimary, headerSecondary, headerTertiary } = useHeaderStyles();
  return (
    <Navigator
      // A link that asks for the deletion may arrive while the profile is open.
      key={route.params?.action}
      screenOptions={({ navigation }) => ({
        ...header,
        headerTitleAlign: 'center',
        headerStyle: headerSecondary,
        headerLeft: () => <GoBackButton onPress={() => navigation.goBack()} />,
      })}
    >
      <Screen
        name={Route.SettingsProfile_Main}
        component={Main}
        initialParams={route.params}
        options={{ headerTitle: 'Profile', headerStyle: headerTertiary, headerShadowVisible: true }}
      />
      <Screen
        name={Route.SettingsProfile_VelmorPassword}
        component={Password}
        options={{ headerStyle: headerPrimary }}
      />
    </Navigator>
  );
}
