/*
 * Builds the home stack from a table. The drawer navigator is registered first without a header,
 * and each entry of homeStackScreens then becomes one screen. An entry's own options win over the
 * header that the hook gives for its route, and the stack's defaults fill in what neither sets.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';
import { createStackNavigator } from '../createStackNavigator';
import { HomeDrawerNavigator } from '../home/HomeDrawerNavigator';
import { homeStackScreens } from './homeStackScreens';
import { useHomeStackHeaders } from './useHomeStackHeaders';

const { Navigator, Screen } = createStackNavigator();

/** The home tabs, and the pages that open above them. */
export function HomeStackNavigator({ navigation }: ScreenProps) {
  useNavigationPropSyncedToGlobalRef('appModal', navigation);
  // An entry's options replace headers[route] as a whole. The two are not merged, so an entry with
  // options must repeat what it needs.
  const { headers, defaults } = useHomeStackHeaders();
  return (
    <Navigator screenOptions={defaults}>
      <Screen
        name={Route.HomeStack_Main}
        component={HomeDrawerNavigator}
        options={{ headerShown: false }}
      />
      {homeStackScreens.map(({ route, component, options, getId }) => (
        <Screen
          key={route}
          name={route}
          component={component}
          options={options ?? headers[route]}
          getId={getId}
        />
      ))}
    </Navigator>
  );
}
