/*
 * Wraps the app in the providers that its screens share, from the Redux store on the outside to
 * the row and animation helpers around the children. The store comes first because the GraphQL
 * provider and `InterruptedLink` read the session from it. The theme stands above the navigation
 * container, which takes its background color from it. Some of the wrappers, such as those for
 * Stripe and Intercom, provide no context and only run an effect before they return their
 * children.
 */
import type { ReactNode, Ref } from 'react';
import { Dimensions, type HostInstance, Platform, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import {
  initialWindowMetrics,
  type Metrics,
  SafeAreaProvider,
} from 'react-native-safe-area-context';
import { Provider as ReduxProvider } from 'react-redux';
import { DatadogProvider } from '~/analytics/monitoring/DatadogProvider';
import {
  ActionSheetProvider,
  OverlayHost,
  RootFocusViewProvider,
  ScreenReaderEnabledProvider,
} from '~/component-library';
import { InitializeContentCards } from '~/components/contentCards/InitializeContentCards';
import { DevMenuProvider } from '~/components/debug/DevMenuProvider';
import { PlaidLinkProvider } from '~/components/linking/PlaidLinkProvider';
import { BulkEditAnimationProvider } from '~/components/transactions/bulkEdit/BulkEditAnimationProvider';
import { SwipeRowManagerProvider } from '~/components/transactions/swipeList/SwipeRowManagerProvider';
import { MaintenanceBoundary } from '~/navigation/frames/maintenance/MaintenanceBoundary';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { InitialDeeplinkListener } from '~/navigation/links/InitialDeeplinkListener';
import { getStore } from '~/state/store/getStore';
import { RenderWatcher } from '~/utilities/react/runAfterRender';
import { AnimationProvider } from './AnimationProvider';
import { ConfiguredGraphQLProvider } from './ConfiguredGraphQLProvider';
import { ConfiguredStripeProvider } from './ConfiguredStripeProvider';
import { GlobalMaxFontScaleProvider } from './fontScale';
import { GlobalStateThemeProvider } from './GlobalStateThemeProvider';
import { IntercomThemeProvider } from './IntercomThemeProvider';
import { InterruptedLink } from './InterruptedLink';
import { NavigationContainerProvider } from './NavigationContainerProvider';
import { OrientationProvider } from './orientation';

/**
 * Declared outside the component, so that React gets the same function in each render. It would
 * otherwise detach and attach the ref again whenever `AppProvider` renders.
 */
const keepFocusView: Ref<HostInstance> = (view) => {
  // React passes `null` when the view unmounts. Ignoring it keeps the last view in
  // `navigationRefs`, so code that reads the ref may get a view that is no longer mounted.
  if (view) navigationRefs.rootFocusView.current = view;
};

/**
 * Browsers do not need `GestureHandlerRootView` for gestures, and the app starts faster without it.
 */
const GestureRoot = Platform.OS === 'web' ? View : GestureHandlerRootView;

/**
 * Returns the safe area for the first render, because `SafeAreaProvider` shows nothing until it
 * knows the safe area. Browsers measure it later, so the app uses the whole window until then.
 */
function getFirstMetrics(): Metrics {
  // These metrics are null where the native side supplies none, as in browsers. Only then does the
  // estimate below apply.
  if (initialWindowMetrics) return initialWindowMetrics;
  // A window of 1280 by 800, for example, gives a frame of that size at 0, 0 and insets of 0, so
  // nothing is kept clear of the edges.
  const { width, height } = Dimensions.get('window');
  return {
    frame: { x: 0, y: 0, width, height },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };
}

/** The order matters, because each provider may use those above it. */
export function AppProvider({ children }: { children: ReactNode }) {
  // The listeners for links stand beside the main tree, above `MaintenanceBoundary`, so they stay
  // mounted whatever the boundary shows, but they cannot use the theme or the navigation context.
  // `GlobalMaxFontScaleProvider` mounts everything below it again when the text limit changes,
  // including the navigation container and the overlays. State that must survive such a change
  // belongs above it. `RenderWatcher` is the last sibling, so in a shared commit its effects run
  // after those of the tree before it.
  return (
    <ReduxProvider store={getStore()}>
      <InitialDeeplinkListener />
      <InterruptedLink />
      <InitializeContentCards>
        <ConfiguredStripeProvider>
          <DatadogProvider>
            <DevMenuProvider>
              <ConfiguredGraphQLProvider>
                <MaintenanceBoundary>
                  <ScreenReaderEnabledProvider>
                    <RootFocusViewProvider viewRef={keepFocusView}>
                      <GlobalStateThemeProvider>
                        <IntercomThemeProvider>
                          <GestureRoot style={{ flex: 1 }}>
                            <SafeAreaProvider initialMetrics={getFirstMetrics()}>
                              <ActionSheetProvider>
                                <GlobalMaxFontScaleProvider>
                                  <OrientationProvider>
                                    <OverlayHost>
                                      <NavigationContainerProvider>
                                        <PlaidLinkProvider>
                                          <AnimationProvider>
                                            <BulkEditAnimationProvider>
                                              <SwipeRowManagerProvider>
                                                {children}
                                              </SwipeRowManagerProvider>
                                            </BulkEditAnimationProvider>
                                          </AnimationProvider>
                                        </PlaidLinkProvider>
                                      </NavigationContainerProvider>
                                    </OverlayHost>
                                  </OrientationProvider>
                                </GlobalMaxFontScaleProvider>
                              </ActionSheetProvider>
                            </SafeAreaProvider>
                          </GestureRoot>
                        </IntercomThemeProvider>
                      </GlobalStateThemeProvider>
                    </RootFocusViewProvider>
                  </ScreenReaderEnabledProvider>
                </MaintenanceBoundary>
              </ConfiguredGraphQLProvider>
            </DevMenuProvider>
          </DatadogProvider>
        </ConfiguredStripeProvider>
      </InitializeContentCards>
      <RenderWatcher />
    </ReduxProvider>
  );
}
