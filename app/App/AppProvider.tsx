import type { ReactNode, Ref } from 'react';
import type { HostInstance } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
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
import { AnimationProvider } from './AnimationProvider';
import { ConfiguredGraphQLProvider } from './ConfiguredGraphQLProvider';
import { ConfiguredStripeProvider } from './ConfiguredStripeProvider';
import { GlobalMaxFontScaleProvider } from './fontScale';
import { GlobalStateThemeProvider } from './GlobalStateThemeProvider';
import { IntercomThemeProvider } from './IntercomThemeProvider';
import { NavigationContainerProvider } from './NavigationContainerProvider';
import { OrientationProvider } from './orientation';

const keepFocusView: Ref<HostInstance> = (view) => {
  if (view) navigationRefs.rootFocusView.current = view;
};

/** The order is fixed: each provider may use those above it. */
export function AppProvider({ children }: { children: ReactNode }) {
  return (
    <ReduxProvider store={getStore()}>
      <InitialDeeplinkListener />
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
                          <GestureHandlerRootView style={{ flex: 1 }}>
                            <SafeAreaProvider>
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
                          </GestureHandlerRootView>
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
    </ReduxProvider>
  );
}
