/*
 * Mounts a single screen in its own stack navigator, inside the app's providers, with a real
 * GraphQL client but no network. `renderScreen` replaces the modal navigator and `fetch` before it
 * renders, because a screen may open a modal or send a request as soon as it mounts. The returned
 * `opened` and `service` stay live, so a test can act on the view first and then read what was
 * recorded.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configure, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider as StoreProvider } from 'react-redux';
import { OverlayHost, ThemeProvider } from '~/component-library';
import { PlaidLinkProvider } from '~/components/linking/PlaidLinkProvider';
import { BulkEditAnimationProvider } from '~/components/transactions/bulkEdit/BulkEditAnimationProvider';
import { SwipeRowManagerProvider } from '~/components/transactions/swipeList/SwipeRowManagerProvider';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import { GraphQLProvider } from '~/graphql/GraphQLProvider';
import { navigationRefs, type AppNavigation } from '~/navigation/helpers/navigationRefs';
import type { Route } from '~/navigation/helpers/Route';
import { ModalContext } from '~/navigation/helpers/useCloseModal';
import { FlowScope } from '~/state/atoms/FlowScope';
import { getStore } from '~/state/store/getStore';
import { RenderWatcher } from '~/utilities/react/runAfterRender';
import { scriptApi, type ApiAnswers } from './scriptApi';

interface Options {
  /**
   * The name under which the screen is registered in the navigator.
   */
  route: Route;
  params?: object;
  /**
   * Without any answers, each request of the screen is rejected. A test can still add answers
   * later through `service.answer`.
   */
  api?: ApiAnswers;
  colorScheme?: 'light' | 'dark';
}

interface Opened {
  name: string;
  params?: unknown;
}

// Waits longer than by default, because tests are slow on a busy computer.
configure({ asyncUtilTimeout: 10_000 });

/**
 * Gives each call its own cache key, `test-1`, `test-2` and so on, so that no two renders in a
 * test file ask for a client with the same key.
 */
let sessions = 0;

/** Replaces the navigator for modals and records the routes that the screen opens. */
function watchModals(): Opened[] {
  const opened: Opened[] = [];
  // This state never changes, even after a dispatch: modals are recorded but not shown, so code
  // that reads the state keeps finding the main route alone.
  const state = { index: 0, routes: [{ key: 'main', name: 'AppModal_Main' }], key: 'appModal' };
  // The ref is shared, so modals go to the list of the latest `renderScreen` call. The list of an
  // earlier call stops growing.
  navigationRefs.appModal.current = {
    getState: () => state,
    // Records only actions whose payload names a route. Others, such as going back, have no
    // effect.
    dispatch: ({ payload }: { payload?: Opened }) => payload?.name && opened.push(payload),
  } as unknown as AppNavigation;
  return opened;
}

/**
 * Renders a screen with its real providers, but with simulated API responses. `opened` lists the
 * modal routes that the screen has opened.
 */
export async function renderScreen(
  // oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own props
  Screen: ComponentType<any>,
  { route, params, api = {}, colorScheme = 'light' }: Options,
) {
  const { Navigator, Screen: StackScreen } = createNativeStackNavigator<ParamListBase>();
  const opened = watchModals();
  const service = scriptApi(api);
  sessions += 1;
  // The client comes after `scriptApi`, which has replaced `globalThis.fetch` by then. In the
  // opposite order, a client that picks up `fetch` when it is created would miss the simulated
  // API.
  const client = createClientForSessionCacheKey(`test-${sessions}`, false);
  const theme = { colorScheme };

  const view = await render(
    <StoreProvider store={getStore()}>
      <GraphQLProvider client={client}>
        <ThemeProvider theme={theme}>
          <GestureHandlerRootView style={{ flex: 1 }}>
            <OverlayHost>
              <PlaidLinkProvider>
                <BulkEditAnimationProvider>
                  <SwipeRowManagerProvider>
                    <NavigationContainer>
                      <Navigator screenOptions={{ headerShown: false }}>
                        <StackScreen
                          name={route}
                          initialParams={params}
                          component={Screen}
                          layout={({ children, route: modal }) => (
                            <ModalContext value={modal}>
                              <FlowScope id={modal.key}>{children}</FlowScope>
                            </ModalContext>
                          )}
                        />
                      </Navigator>
                    </NavigationContainer>
                  </SwipeRowManagerProvider>
                </BulkEditAnimationProvider>
              </PlaidLinkProvider>
            </OverlayHost>
          </GestureHandlerRootView>
        </ThemeProvider>
      </GraphQLProvider>
      <RenderWatcher />
    </StoreProvider>,
  );
  // `opened` and `service` are returned by reference and not as snapshots, so a test can keep them
  // from the start and see later entries.
  return { ...view, opened, service };
}
