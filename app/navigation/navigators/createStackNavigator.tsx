import type { NavigationState, ScreenListeners } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationEventMap,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType, ReactElement, ReactNode } from 'react';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { HeaderExitContext } from '~/navigation/frames/errors/HeaderExitContext';
import type { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { FrameScreen } from './frameTypes';
import type { ScreenComponent } from './screenTypes';

/**
 * Android keeps header buttons off the edges by itself; only browsers read these. There a title is
 * kept clear of a back button's label too, unless that is said to be missing.
 */
const BROWSER_HEADER = {
  headerBackButtonDisplayMode: 'minimal' as const,
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 12 },
};

const DEFAULTS: NativeStackNavigationOptions = { headerShadowVisible: false, ...BROWSER_HEADER };

/** A stack's row: its component and its first parameters have to suit its route. */
type CheckedScreen = <R extends Route>(props: {
  name: R;
  component?: Route extends R ? ScreenComponent : ComponentType<FrameScreen<NoInfer<R>>>;
  children?: (screen: FrameScreen<NoInfer<R>>) => ReactNode;
  initialParams?: Route extends R ? object : ParamsOf<NoInfer<R>>;
  options?:
    | NativeStackNavigationOptions
    | ((
        screen: Route extends R ? ScreenProps : FrameScreen<NoInfer<R>>,
      ) => NativeStackNavigationOptions);
  getId?: (page: { params: object | undefined }) => string | undefined;
  layout?: (page: {
    children: ReactElement;
    route: ScreenProps['route'];
    navigation: ScreenProps['navigation'];
    options: NativeStackNavigationOptions;
  }) => ReactElement;
  listeners?: ScreenListeners<NavigationState, NativeStackNavigationEventMap>;
}) => null;

interface Layout {
  options: NativeStackNavigationOptions;
  children: ReactNode;
}

/**
 * A screen that fails before its frame is drawn, as when its code doesn't come, fails alone. It offers
 * its own way back only where the header has none. A screen with a layout of its own calls this there:
 * one takes the place of the other.
 */
export const screenLayout = ({ options, children }: Layout) => (
  <HeaderExitContext
    value={() =>
      options.headerShown !== false &&
      [options.headerLeft, options.headerRight].some((side) => side?.({ canGoBack: true }) != null)
    }
  >
    <ErrorBoundary>{children}</ErrorBoundary>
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

  return { Navigator, Screen: Screen as CheckedScreen };
}
