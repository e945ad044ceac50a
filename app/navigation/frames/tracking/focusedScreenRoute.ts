import type { Route } from '~/navigation/helpers/Route';
import { createStore } from '~/state/stores/createStore';

interface FocusedScreen {
  focusedScreenRoute: Route | null;
}

const useNavigationStore = createStore(
  { id: 'navigation', persistToDeviceStorage: false },
  (): FocusedScreen => ({ focusedScreenRoute: null }),
);

/**
 * Returns the route of the screen that got focus last. The value stays when that screen closes,
 * until another screen gets focus.
 */
export const useFocusedScreenRoute = (): Route | null =>
  useNavigationStore((state) => state.focusedScreenRoute);

export const useIsFocusedScreenRoute = (route: Route): boolean =>
  useNavigationStore((state) => state.focusedScreenRoute === route);

export const setFocusedScreenRoute = (focusedScreenRoute: Route): void =>
  useNavigationStore.setState({ focusedScreenRoute });
