import { CommonActions, StackActions } from '@react-navigation/native';
import { getRefValue } from './getRefValue';
import { removeAnyRoutesFromStack } from './removeAnyRoutesFromStack';
import { Route } from './Route';

export async function showSplash(show: boolean): Promise<void> {
  const navigation = await getRefValue('startup');
  if (!navigation) return;
  const { index, routes } = navigation.getState();
  const has = (route: Route) => routes.some(({ name }) => name === route);
  if (show) {
    // Does nothing if a splash screen is already open, such as the one on which the app starts.
    if (routes[index]?.name === Route.Startup_Splash) return;
    navigation.dispatch(StackActions.push(Route.Startup_Splash));
  } else if (has(Route.Startup_App)) {
    if (has(Route.Startup_Splash)) removeAnyRoutesFromStack(navigation, Route.Startup_Splash);
  } else {
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: Route.Startup_App }] }));
  }
}
