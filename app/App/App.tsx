/*
 * Draws the startup navigator inside the app's providers and starts the work that belongs to the
 * whole app. Importing the module already sends the user traits for updates; the rest starts in
 * effects, after the first render.
 */
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { dragRowsWithMouse } from '~/component-library';
import { StartupNavigator } from '~/navigation/navigators/startup/StartupNavigator';
import { bankLink } from '~/platform/bankLink/bankLink';
import { localFiles } from '~/platform/localFiles/localFiles';
import { setOtaUserTraits } from '~/startup/otaUpdates';
import { startupLog } from '~/startup/startupLog';
import { endFirstRender } from '~/utilities/timing/firstRender';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { AppProvider } from './AppProvider';
import { handleAppStateChange, type AppStateName } from './handleAppStateChange';
import { handlePlaidLinkEvent } from './handlePlaidLinkEvent';
import { useBiometricCheckAtLaunch } from './useBiometricCheckAtLaunch';

startupLog.startTimespan('App_moduleSideEffects');
void setOtaUserTraits();
startupLog.stopTimespan('App_moduleSideEffects');

/**
 * Narrows React Native's states to three. Anything else, such as `null` or `unknown`, counts as
 * `active`.
 */
const known = (state: string | null | undefined): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';

function useAppStateHandler(): void {
  useEffect(() => {
    // The listener reports only later changes, so the state at mount must be handled here.
    handleAppStateChange(known(AppState.currentState));
    const subscription = AppState.addEventListener('change', (state) =>
      handleAppStateChange(known(state)),
    );
    return () => subscription.remove();
  }, []);
}

export function App() {
  useAppStateHandler();
  useBiometricCheckAtLaunch();
  useEffect(endFirstRender, []);
  useEffect(dragRowsWithMouse, []);
  useEffect(() => whenIdle(() => void localFiles.removeOld()), []);
  // The effect returns the result of `subscribe`, which React calls as the cleanup on unmount.
  useEffect(() => bankLink.subscribe((event) => void handlePlaidLinkEvent(event)), []);
  return (
    <AppProvider>
      <StartupNavigator />
    </AppProvider>
  );
}
