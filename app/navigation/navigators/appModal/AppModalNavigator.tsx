import { useIdentifyUser } from '~/analytics/useIdentifyUser';
import { FocusContainer } from '~/navigation/frames/FocusContainer';
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { HomeStackNavigator } from '../homeStack/HomeStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import { alertScreens } from './alertScreens';
import { ChangeTransactionCategoryDrawer } from './ChangeTransactionCategoryDrawer';
import { featureNavigators } from './featureNavigators';
import { useFullModalScreens } from './fullModalScreens';
import {
  ALERT_OVERLAY_MODAL_SCREEN_OPTIONS,
  SCREEN_OPTIONS,
  SHEET_OVERLAY_MODAL_SCREEN_OPTIONS,
} from './overlayOptions';
import { sheetScreens } from './sheetScreens';
import { useCreditWarmUp } from './useCreditWarmUp';

const { Navigator, Screen } = createStackNavigator();

/** The signed-in app: the home stack, and above it every modal screen by its route. */
export function AppModalNavigator() {
  useIdentifyUser();
  useCreditWarmUp();
  const { headerTitleDefault } = useHeaderStyles();
  const pages = useFullModalScreens();

  return (
    <Navigator
      screenOptions={{
        headerTitleAlign: 'center',
        headerTitleStyle: headerTitleDefault,
        presentation: 'transparentModal',
      }}
    >
      <Screen
        name={Route.AppModal_Main}
        component={HomeStackNavigator}
        options={SCREEN_OPTIONS}
        layout={({ children }) => <FocusContainer>{children}</FocusContainer>}
      />
      {sheetScreens.map(({ route, component }) => (
        <Screen
          key={route}
          name={route}
          component={component}
          options={SHEET_OVERLAY_MODAL_SCREEN_OPTIONS}
        />
      ))}
      {alertScreens.map(({ route, component }) => (
        <Screen
          key={route}
          name={route}
          component={component}
          options={ALERT_OVERLAY_MODAL_SCREEN_OPTIONS}
        />
      ))}
      <Screen
        name={Route.AppModal_ChangeTransactionCategory}
        component={ChangeTransactionCategoryDrawer}
        options={{
          presentation: 'transparentModal',
          animation: 'none',
          headerShown: false,
          animationDuration: 0,
        }}
      />
      {pages.map(({ route, component, options }) => (
        <Screen key={route} name={route} component={component} options={options} />
      ))}
      {featureNavigators.map(({ route, component }) => (
        <Screen key={route} name={route} component={component} options={SCREEN_OPTIONS} />
      ))}
    </Navigator>
  );
}
