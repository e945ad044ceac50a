/*
 * Shows the widget splash page alone in a stack without a header, so the page itself has to offer
 * any way out.
 */
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';

const { Navigator, Screen } = createStackNavigator();

const Main = fullScreen(Route.WidgetSplash_Main, { frame: { statusBarColor: 'transparent' } });

export const WidgetSplashNavigator = () => (
  <Navigator screenOptions={{ headerShown: false }}>
    <Screen name={Route.WidgetSplash_Main} component={Main} />
  </Navigator>
);
