/*
 * Hosts the navigation container and keeps it in `navigationRefs` for code outside React. Each
 * change of the navigation state goes to analytics and updates the focus, and monitoring starts to
 * track views once the container is ready.
 */
import {
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { useMemo, type ReactNode } from 'react';
import { captureNavigationAnalytics } from '~/analytics/monitoring/captureNavigationAnalytics';
import {
  blockAccidentalPresses,
  requestUpdateFocusWhenNavigationStateChanged,
  useTheme,
} from '~/component-library';
import { getActiveRoute } from '~/navigation/helpers/getActiveRoute';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { monitoring } from '~/platform/monitoring/monitoring';

const keepRef = (container: NavigationContainerRef<ParamListBase> | null): void => {
  if (container) navigationRefs.root.current = container;
};

/**
 * Lives outside the component because `onStateChange` does too, so it outlasts a new mount of the
 * container.
 */
let shownPage: string | undefined;

function onStateChange(state: NavigationState | undefined): void {
  const page = state && getActiveRoute(state)?.key;
  // Compares route keys, so new parameters or other changes on the same page do not block presses.
  // Only a different page does, where a second tap could hit something the user has not seen yet.
  if (page !== shownPage) blockAccidentalPresses();
  shownPage = page;
  captureNavigationAnalytics(state);
  if (state) requestUpdateFocusWhenNavigationStateChanged(state);
}

export function NavigationContainerProvider({ children }: { children: ReactNode }) {
  const background = useTheme().color('gray50');
  const theme = useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }),
    [background],
  );
  return (
    <NavigationContainer
      ref={keepRef}
      theme={theme}
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      onStateChange={onStateChange}
      onReady={() => monitoring.startViewTracking(navigationRefs.root.current)}
    >
      {children}
    </NavigationContainer>
  );
}
