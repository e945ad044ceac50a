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
 * In browsers, moves the header's buttons away from the edges, and hides the back button's label to
 * leave room for the title. Android ignores these options.
 */
const BROWSER_HEADER = {
  headerBackButtonDisplayMode: 'minimal' as const,
  headerLeftContainerStyle: { paddingStart: 16 },
  headerRightContainerStyle: { paddingEnd: 12 },
};

const DEFAULTS: NativeStackNavigationOptions = { headerShadowVisible: false, ...BROWSER_HEADER };

/**
 * The type of a stack's `Screen`. Rejects a component or initial parameters that do not fit the
 * route.
 */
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
 * Shows an error page if a screen fails. React Navigation does not call this function for a screen
 * with its own `layout`. Such a `layout` has to call it.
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

/**
 * Creates a stack navigator with the app's default options and error page. Use this function
 * instead of React Navigation's own.
 */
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
