/*
 * Builds the outer stack of the signed-out app. All pages share one screen of it, which holds a
 * stack of its own, so a sheet or alert pushed here lies above the current page and leaves it
 * visible. The sheets come from `authenticationSheets`, and a new entry there needs no change
 * here.
 */
import { Alert } from '~/navigation/frames/alert/Alert';
import { Route } from '~/navigation/helpers/Route';
import {
  ALERT_OVERLAY_MODAL_SCREEN_OPTIONS,
  SCREEN_OPTIONS,
  SHEET_OVERLAY_MODAL_SCREEN_OPTIONS,
} from '../appModal/overlayOptions';
import { createStackNavigator } from '../createStackNavigator';
import type { ScreenComponent } from '../screenTypes';
import { useHeaderStyles } from '../useHeaderStyles';
import { AuthenticationNavigator } from './AuthenticationNavigator';
import { authenticationSheets } from './authenticationSheets';

/**
 * Created once, outside the component. New component types at each render would make React remount
 * every page.
 */
const { Navigator, Screen } = createStackNavigator();

/** The signed-out app: its pages, and above them its sheets and alerts. */
export function AuthenticationModalNavigator() {
  const { headerTitleDefault } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={{ presentation: 'transparentModal', headerTitleStyle: headerTitleDefault }}
    >
      <Screen
        name={Route.AuthenticationModal_Main}
        component={AuthenticationNavigator}
        options={SCREEN_OPTIONS}
      />
      <Screen
        name={Route.AuthenticationModal_Alert}
        component={Alert as ScreenComponent}
        options={ALERT_OVERLAY_MODAL_SCREEN_OPTIONS}
      />
      {authenticationSheets.map(({ route, component }) => (
        <Screen
          key={route}
          name={route}
          component={component}
          options={SHEET_OVERLAY_MODAL_SCREEN_OPTIONS}
        />
      ))}
    </Navigator>
  );
}
