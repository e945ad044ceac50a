import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

/** Android keeps header buttons off the edges by itself; only browsers read these. */
const BROWSER_HEADER = {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 12 },
};

const DEFAULTS: NativeStackNavigationOptions = { headerShadowVisible: false, ...BROWSER_HEADER };

/** The stack that every part of the app is built on. */
export function createStackNavigator() {
  const { Navigator: NativeNavigator, Screen } = createNativeStackNavigator();

  function Navigator({ screenOptions, ...rest }: ComponentProps<typeof NativeNavigator>) {
    const withDefaults: typeof screenOptions =
      typeof screenOptions === 'function'
        ? (props) => ({ ...DEFAULTS, ...screenOptions(props) })
        : { ...DEFAULTS, ...screenOptions };
    return <NativeNavigator {...rest} screenOptions={withDefaults} />;
  }

  return { Navigator, Screen };
}
