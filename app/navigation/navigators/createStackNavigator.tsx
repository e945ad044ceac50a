import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ReactNode } from 'react';
import { HeaderExitContext } from '~/navigation/frames/errors/HeaderExitContext';

/** Android keeps header buttons off the edges by itself; only browsers read these. */
const BROWSER_HEADER = {
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 12 },
};

const DEFAULTS: NativeStackNavigationOptions = { headerShadowVisible: false, ...BROWSER_HEADER };

interface Layout {
  options: NativeStackNavigationOptions;
  children: ReactNode;
}

/** A page that failed to load offers its own way back only where the header has none. */
const screenLayout = ({ options, children }: Layout) => (
  <HeaderExitContext
    value={() =>
      options.headerShown !== false &&
      [options.headerLeft, options.headerRight].some((side) => side?.({ canGoBack: true }) != null)
    }
  >
    {children}
  </HeaderExitContext>
);

/** The stack that every part of the app is built on. */
export function createStackNavigator() {
  const { Navigator: NativeNavigator, Screen } = createNativeStackNavigator();

  function Navigator({ screenOptions, ...rest }: ComponentProps<typeof NativeNavigator>) {
    const withDefaults: typeof screenOptions =
      typeof screenOptions === 'function'
        ? (props) => ({ ...DEFAULTS, ...screenOptions(props) })
        : { ...DEFAULTS, ...screenOptions };
    return <NativeNavigator {...rest} screenOptions={withDefaults} screenLayout={screenLayout} />;
  }

  return { Navigator, Screen };
}
