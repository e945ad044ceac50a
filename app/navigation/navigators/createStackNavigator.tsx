import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';

const DEFAULTS: NativeStackNavigationOptions = { headerShadowVisible: false };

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
